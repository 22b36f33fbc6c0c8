import dayjs from 'dayjs'
import {DTO_DATE_FORMAT} from '@/api'
import type {DoctorInfo, UserInfo} from '@/api/schema'
import type {Translate} from '@/i18n'

export type AgeGroup = 'Any' | 'Child' | 'Adult'

const MAJORITY = 18

/** The server knows more groups than those that matter for a booking. */
export const toAgeGroup = (group?: string): AgeGroup =>
  group === 'Child' || group === 'Adult' ? group : 'Any'

/** Whether a patient of that birth date fits the group; without a date everybody does. */
export function validateBirthdayAgainstAgeGroup(group: string, birthDate?: string | Date) {
  if (!birthDate || group === 'Any') return true
  const birthday =
    typeof birthDate === 'string'
      ? dayjs(birthDate.slice(0, DTO_DATE_FORMAT.length), DTO_DATE_FORMAT)
      : dayjs(birthDate)
  const age = birthday.isValid() ? dayjs().diff(birthday, 'year') : Number.NaN
  return (group === 'Child' && age < MAJORITY) || (group === 'Adult' && age >= MAJORITY)
}

/** Gives the refusal for a patient whom the doctor doesn't see because of the age. */
export const createAgeCustomCheck =
  (t: Translate) =>
  (patient: UserInfo | undefined, {doctor}: {doctor: DoctorInfo}) =>
    validateBirthdayAgainstAgeGroup(toAgeGroup(doctor.ageGroup), patient?.birthDate)
      ? undefined
      : t('CustomCheckDialog.ageMismatch')

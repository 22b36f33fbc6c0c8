import {DTO_DATE_FORMAT} from '@/api'
import type {Gender, OwnerQuery, UserInfo, UserInfoPatch} from '@/api/schema'
import {isFioValid} from '@/hooks'
import {parseDate} from '@/utils/parseDate'

/** What the editor shows and changes. Days are "YYYYMMDD", in the phone's own time zone. */
export interface ProfileForm {
  lastName: string
  firstName: string
  middleName: string
  gender?: Gender
  birthDate: string
  dmsName: string
  dmsNumber: string
  dmsEndDate: string
}

const toDay = (moment?: string | null) => parseDate(moment)?.format(DTO_DATE_FORMAT) ?? ''

export const toProfileForm = (record: UserInfo): ProfileForm => ({
  lastName: record.lastName ?? '',
  firstName: record.firstName ?? '',
  middleName: record.middleName ?? '',
  gender: record.gender,
  birthDate: toDay(record.birthDate),
  dmsName: record.dmsName ?? '',
  dmsNumber: record.dmsNumber ?? '',
  dmsEndDate: toDay(record.dmsEndDate),
})

const NAMES = ['lastName', 'firstName', 'middleName'] as const

/** What was empty from the beginning needn't be filled: many accounts have only a phone or an e-mail. */
export const isProfileFormValid = (form: ProfileForm, original: ProfileForm) =>
  NAMES.every(name =>
    form[name] ? isFioValid(form[name]) : name === 'middleName' || !original[name],
  )

/** The changed fields alone: whatever else has changed at the clinic meanwhile stays. */
export function getProfileChanges(
  form: ProfileForm,
  original: ProfileForm,
): Omit<UserInfoPatch, keyof OwnerQuery> {
  // Saving doesn't wait until a field is left, which is when the blanks around its text go.
  const changes = Object.entries(form)
    .map(([field, value]) => [field, value?.trim()] as const)
    .filter(([field, value]) => value !== original[field as keyof ProfileForm]?.trim())
  return Object.fromEntries(
    changes.map(([field, value]) => [field, field.endsWith('Date') ? value || null : value]),
  )
}

import {DTO_DATE_FORMAT, isOwnerParent} from '@/api'
import type {Gender, UserInfo, UserInfoPatch} from '@/api/schema'
import {isFioValid} from '@/hooks'
import {parseDate} from '@/utils/parseDate'
import {isEmailValid, isPhoneValid} from '@/utils/validators'

/** What the editor shows and changes. Days are "YYYYMMDD", in the phone's own time zone. */
export interface ProfileForm {
  lastName: string
  firstName: string
  middleName: string
  gender?: Gender
  birthDate: string
  phone: string
  email: string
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
  phone: record.phone ?? '',
  email: record.email ?? '',
  dmsName: record.dmsName ?? '',
  dmsNumber: record.dmsNumber ?? '',
  dmsEndDate: toDay(record.dmsEndDate),
})

const RULES: {
  field: 'lastName' | 'firstName' | 'middleName' | 'phone' | 'email'
  isRequired: boolean
  isValid: (text: string) => boolean
}[] = [
  {field: 'lastName', isRequired: true, isValid: isFioValid},
  {field: 'firstName', isRequired: true, isValid: isFioValid},
  {field: 'middleName', isRequired: false, isValid: isFioValid},
  {field: 'phone', isRequired: true, isValid: phone => isPhoneValid(phone)},
  {field: 'email', isRequired: false, isValid: isEmailValid},
]

/** What was empty from the beginning needn't be filled: many accounts have only a phone or an e-mail. */
export const isProfileFormValid = (form: ProfileForm, original: ProfileForm, mmkId?: string) =>
  RULES.every(({field, isRequired, isValid}) => {
    if (!form[field]) return !original[field] || !(isRequired && isOwnerParent(mmkId))
    return isValid(form[field])
  })

/** The changed fields alone: whatever else has changed at the clinic meanwhile stays. */
export function getProfileChanges(form: ProfileForm, original: ProfileForm): UserInfoPatch {
  // Saving doesn't wait until a field is left, which is when the blanks around its text go.
  const changes = Object.entries(form)
    .map(([field, value]) => [field, value?.trim()] as const)
    .filter(([field, value]) => value !== original[field as keyof ProfileForm])
  return Object.fromEntries(
    changes.map(([field, value]) => [field, field.endsWith('Date') ? value || null : value]),
  )
}

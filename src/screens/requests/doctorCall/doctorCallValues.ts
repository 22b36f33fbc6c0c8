import {formatInputDateToApiFormat} from '@/api'
import type {DoctorCallRequest, Gender, UserInfo} from '@/api/schema'
import type {PlainTranslationKey, Translate} from '@/i18n'
import {parseDate} from '@/utils/parseDate'
import {formatPhoneString} from '@/utils/phone'

/** What the four steps ask for. Dates as typed, "DD.MM.YYYY". */
export interface DoctorCallValues {
  lastName: string
  firstName: string
  middleName: string
  birthDate: string
  phoneNumber: string
  /**
   * An empty text means that nothing is chosen yet.
   */
  gender: Gender | ''
  ageGroup: 'Adult' | 'Child'
  reason: string
  comment: string
  covid: 'yes' | 'no' | ''
  city: string
  street: string
  house: string
  /**
   * These four start out undefined, as `getInitialValues` doesn't set them.
   */
  apartment?: string
  floor?: string
  entrance?: string
  intercom?: string
  dmsName: string
  dmsNumber: string
  dmsEndDate: string
}

/** The server's dates begin with the day: "YYYYMMDD". */
const toTypedDate = (date?: string) =>
  parseDate(date?.replace(/^(\d{4})(\d\d)(\d\d).*/, '$1-$2-$3'))?.format('DD.MM.YYYY') ?? ''

/**
 * Null or undefined parts of the record become empty texts. For dates, "19900305000000" is first
 * cut to "1990-03-05" and then shown as "05.03.1990"; a missing date gives ''.
 */
export const getInitialValues = (record: UserInfo = {}): DoctorCallValues => ({
  lastName: record.lastName ?? '',
  firstName: record.firstName ?? '',
  middleName: record.middleName ?? '',
  birthDate: toTypedDate(record.birthDate ?? undefined),
  phoneNumber: formatPhoneString(record.phone ?? '').phone,
  gender: record.gender ?? '',
  ageGroup: 'Adult',
  reason: '',
  comment: '',
  covid: '',
  city: '',
  street: '',
  house: '',
  dmsName: record.dmsName ?? '',
  dmsNumber: record.dmsNumber ?? '',
  dmsEndDate: toTypedDate(record.dmsEndDate ?? undefined),
})

/**
 * The order here is the order within the address. A field that is undefined is written as "-", as
 * in "Apartment: -".
 */
const ADDRESS_FIELDS = [
  'city',
  'street',
  'house',
  'apartment',
  'floor',
  'entrance',
  'intercom',
] as const

/** One line that the clinic's staff reads to the driver. */
const composeAddress = (values: DoctorCallValues, t: Translate<PlainTranslationKey>) =>
  ADDRESS_FIELDS.map(
    field => `${t(`CallDoctorHome.field.${field}`)}: ${values[field] ?? '-'}`,
  ).join(', ')

/**
 * Maps the answer to the translation key of its mark.
 */
const SPECIAL_MARKS = {yes: 'covidPositive', no: 'covidNegative'} as const

/**
 * Optional texts left empty are sent as undefined. The answer about covid becomes a translated
 * mark: 'no' gives the one text for `covidNegative`, and no answer gives an empty list.
 */
export const toDoctorCallRequest = (
  values: DoctorCallValues,
  t: Translate<PlainTranslationKey>,
): DoctorCallRequest => ({
  ageGroup: values.ageGroup,
  lastName: values.lastName,
  firstName: values.firstName,
  middleName: values.middleName || undefined,
  phoneNumber: values.phoneNumber,
  gender: values.gender || 'M',
  birthDate: values.birthDate && formatInputDateToApiFormat(values.birthDate),
  insurance: {
    dmsName: values.dmsName || undefined,
    dmsNumber: values.dmsNumber || undefined,
    dmsEndDate: values.dmsEndDate ? formatInputDateToApiFormat(values.dmsEndDate) : undefined,
  },
  address: composeAddress(values, t),
  reason: values.reason,
  comment: values.comment || undefined,
  specialMarks: values.covid ? [t(`CallDoctorHome.field.${SPECIAL_MARKS[values.covid]}`)] : [],
})

import {
  type CountryCode,
  findPhoneNumbersInText,
  isValidPhoneNumber,
  parsePhoneNumberFromString,
} from 'libphonenumber-js/max'
import brandConfig from '@/config/brandConfig'

const RUSSIAN_CALLING_CODE = '7'

const defaultCountry = () => brandConfig.default_language.toUpperCase() as CountryCode

/** A valid number in the form that the app shows; any other text unchanged. */
export function formatPhoneString(text: string, country: string = defaultCountry()) {
  const number = parsePhoneNumberFromString(text, {
    defaultCountry: country as CountryCode,
    extract: false,
  })
  if (!number?.isValid()) return {phone: text, isValid: false}

  // "8 (999) 123-45-67" is how Russians write a number at home. A foreign number has no such form:
  // rewritten the same way it would lose its country.
  const isRussianForm = country === 'RU' && number.countryCallingCode === RUSSIAN_CALLING_CODE
  const phone = isRussianForm
    ? number.formatNational().replace('8', '+7')
    : number.formatInternational()
  return {phone, isValid: true}
}

/** A clinic's number as it is written for everybody, or nothing when the text holds none. */
export const formatClinicPhone = (text = '') =>
  parsePhoneNumberFromString(text, 'RU')?.formatInternational() ?? ''

export const isPhoneValid = (text: string, country: string = defaultCountry()): boolean =>
  isValidPhoneNumber(text, country as CountryCode)

export interface TextPart {
  text: string
  /** the number to call, when the part is one */
  phone?: string
}

const SHORTEST_NUMBER = 5

/** A text with its phone numbers apart, however they are written. */
export function splitByPhones(text: string, country: string = defaultCountry()): TextPart[] {
  // The search is slow for a list of messages, and most of them hold no number.
  if (text.replace(/\D/g, '').length < SHORTEST_NUMBER) return text ? [{text}] : []
  const parts: TextPart[] = []
  let end = 0
  for (const {startsAt, endsAt, number} of findPhoneNumbersInText(text, country as CountryCode)) {
    if (startsAt > end) parts.push({text: text.slice(end, startsAt)})
    parts.push({text: text.slice(startsAt, endsAt), phone: number.number})
    end = endsAt
  }
  if (end < text.length) parts.push({text: text.slice(end)})
  return parts
}

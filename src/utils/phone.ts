import {
  type CountryCode,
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

export const isPhoneValid = (text: string, country: string = defaultCountry()): boolean =>
  isValidPhoneNumber(text, country as CountryCode)

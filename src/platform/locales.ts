import {getLocales} from 'expo-localization'

/** The languages that the patient has set on the device, the preferred one first. */
export const getPreferredLanguages = (): string[] =>
  getLocales().flatMap(({languageCode}) => languageCode ?? [])

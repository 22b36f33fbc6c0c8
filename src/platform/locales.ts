import {getLocales} from 'expo-localization'
import {I18nManager} from 'react-native'

/** The languages that the patient has set on the device, the preferred one first. */
export const getPreferredLanguages = (): string[] =>
  getLocales().flatMap(({languageCode}) => languageCode ?? [])

/** Keeps the layout from turning over on a phone that is set to Arabic, say. */
export const forceLeftToRight = () => I18nManager.allowRTL(false)

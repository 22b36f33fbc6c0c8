import dayjs from 'dayjs'
import 'dayjs/locale/fr'
import 'dayjs/locale/ru'
import brandConfig from '@/config/brandConfig'
import {getPreferredLanguages} from '@/platform/locales'
import {setPageLanguage} from '@/platform/pageLanguage'
import {mapKit} from '@/primitives/mapKit'
import {getIsYandexMapsInitialized} from '@/storage/deviceFlags'
import {storage} from '@/storage/storage'
import {dictionaries} from './dictionaries'

export type Language = keyof typeof dictionaries

const LANGUAGE_KEY = 'app_language_code'

export const isLanguage = (code: string | undefined): code is Language =>
  code !== undefined && Object.hasOwn(dictionaries, code)

const getStoredLanguage = () => {
  const code = storage.getString(LANGUAGE_KEY)
  return isLanguage(code) ? code : undefined
}

/** The language to start in: the one last used, else the first of the device's that we speak. */
export const getInitialLanguage = (): Language =>
  getStoredLanguage() ?? getPreferredLanguages().find(isLanguage) ?? brandConfig.default_language

/** The stored language, for texts that are made outside screens. */
export const getCurrentLocale = (): Language => getStoredLanguage() ?? brandConfig.default_language

let currentLanguage = getInitialLanguage()

/** The language most recently applied. */
export const getCurrentLanguage = () => currentLanguage

const localesWithCountry: Record<string, string> = {en: 'en_US', ru: 'ru_RU', fr: 'fr_FR'}

export const getLocaleWithCountry = (language?: string) =>
  localesWithCountry[language ?? 'en'] ?? 'en_US'

/** Sets the language of everything outside the screens, such as dates and maps. */
export function applyLanguage(language: Language): Language {
  currentLanguage = language
  dayjs.locale(language)
  if (!getIsYandexMapsInitialized()) mapKit.setLocale(getLocaleWithCountry(language))
  setPageLanguage(language)
  storage.set(LANGUAGE_KEY, language)
  return language
}

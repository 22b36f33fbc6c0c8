export type {PlainTranslationKey, Translate, TranslationKey} from './keys'
export {LanguageProvider, useLanguage, useTranslation} from './LanguageProvider'
export {
  getCurrentLanguage,
  getCurrentLocale,
  getLocaleWithCountry,
  type Language,
} from './language'
export {toCurrency, translate} from './translate'

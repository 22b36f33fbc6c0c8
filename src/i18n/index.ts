export type {PlainTranslationKey, Translate, TranslateOptions, TranslationKey} from './keys'
export {
  type LanguageContextValue,
  LanguageProvider,
  type UiType,
  useLanguage,
  useTranslation,
} from './LanguageProvider'
export {
  getCurrentLanguage,
  getCurrentLocale,
  getLocaleWithCountry,
  type Language,
} from './language'
export {toCurrency, translate} from './translate'

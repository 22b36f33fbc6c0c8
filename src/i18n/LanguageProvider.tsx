import {createContext, type PropsWithChildren, useContext, useState} from 'react'
import brandConfig from '@/config/brandConfig'
import {useDevSettings} from '@/store/devSettingsRegistry'
import type {Translate} from './keys'
import {applyLanguage, getInitialLanguage, isLanguage, type Language} from './language'
import {createTranslateWithFallback, toCurrency} from './translate'

/** The clinic for animals words some texts its own way. */
export type UiType = 'pet' | undefined

export interface LanguageContextValue {
  /**
   * A date that spells a month or a day needs it: `dayjs(date).locale(locale).format('D MMMM')`.
   * The compiled screen keeps a text until something named in it changes.
   */
  locale: Language
  setLanguage: (code: string) => void
  t: Translate
  toCurrency: typeof toCurrency
  setUiType: (type: UiType) => void
}

const LanguageContext = createContext<LanguageContextValue | null>(null)

/** What a variant of a text may be named by, the most particular first. */
function getVariantSuffixes(appCode: string | undefined, uiType: UiType) {
  const appName = appCode?.toLowerCase().replace('com.kelvarodin.tavikonreact.', '')
  return [appName, brandConfig.appIdentifier, uiType].filter(suffix => suffix !== undefined)
}

export function LanguageProvider({children}: PropsWithChildren) {
  // Applied before the first screen is rendered, or its dates would speak English.
  const [locale, setLocale] = useState(() => applyLanguage(getInitialLanguage()))
  const [uiType, setUiType] = useState<UiType>()
  const {selectedDevSetting} = useDevSettings()

  const setLanguage = (code: string) => {
    if (isLanguage(code)) setLocale(applyLanguage(code))
  }

  // A new function for each language, so that the compiled screens see that their texts are old.
  const t = createTranslateWithFallback(
    locale,
    getVariantSuffixes(selectedDevSetting?.appCode.code, uiType),
  )

  return (
    <LanguageContext value={{locale, setLanguage, t, toCurrency, setUiType}}>
      {children}
    </LanguageContext>
  )
}

export function useLanguage(): LanguageContextValue {
  const language = useContext(LanguageContext)
  if (!language) throw new Error('useLanguage must be used within a LanguageProvider')
  return language
}

export function useTranslation(): Pick<LanguageContextValue, 't' | 'toCurrency' | 'locale'> {
  return useLanguage()
}

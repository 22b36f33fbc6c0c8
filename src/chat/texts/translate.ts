/*
 * Turns a text's key into the wording of a locale, choosing a plural form where the text has
 * several and filling in the values. `createChatTranslate` is bound to one locale, while
 * `chatTranslate` follows the module's current one.
 */
import {fillIn, getPlural, type Plural} from '@/utils/plural'
import {en} from './en'
import {fr} from './fr'
import {ru} from './ru'

/**
 * The Russian texts set the keys. What is a plain string there is one in each language; the others
 * need a form for every `Plural`.
 */
export type ChatTexts = {
  [Key in keyof typeof ru]: (typeof ru)[Key] extends string ? string : Record<Plural, string>
}
export type ChatLocale = 'ru' | 'en' | 'fr'
export type ChatTranslate = (key: keyof ChatTexts, values?: Record<string, unknown>) => string

const texts: Record<ChatLocale, ChatTexts> = {ru, en, fr}

export const createChatTranslate =
  (locale: ChatLocale): ChatTranslate =>
  (key, values = {}) => {
    const text = texts[locale][key]
    // A text with plural forms needs `values.count`; without it `getPlural` is given NaN.
    const form = typeof text === 'string' ? text : text[getPlural(locale, Number(values.count))]
    return fillIn(form, values)
  }

let currentLocale: ChatLocale = 'ru'
let translateNow = createChatTranslate(currentLocale)

/** For code outside screens. `ChatLanguageProvider` sets it. */
export function setChatLocale(locale: ChatLocale) {
  if (locale === currentLocale) return
  currentLocale = locale
  translateNow = createChatTranslate(locale)
}

/**
 * Reads `translateNow` at the time of the call, so a reference imported before a change of locale
 * still follows it.
 */
export const chatTranslate: ChatTranslate = (key, values) => translateNow(key, values)

import {fillIn, getPlural} from '@/utils/plural'
import {dictionaries} from './dictionaries'
import type {Dictionary, PlainTranslationKey, Translate, TranslateOptions} from './keys'
import {getCurrentLocale, type Language} from './language'

type Texts = Record<string, string | Record<string, string>>

/**
 * Every text under its whole key, because a variant may be named by an application identifier,
 * whose dots aren't steps. A plural group is kept whole, for the count to choose from.
 */
function listTexts(tree: object, path = '', texts: Texts = {}): Texts {
  for (const [name, branch] of Object.entries(tree)) {
    const key = path + name
    if (typeof branch === 'string' || 'many' in branch) texts[key] = branch
    if (typeof branch === 'object') listTexts(branch, `${key}.`, texts)
  }
  return texts
}

const listedTexts: Record<string, Texts> = {}

/** All texts whose keys begin as this one does. The first screen needs few of them. */
function getTextsNear(language: Language, key: string): Texts {
  const section = key.split('.', 1)[0] as keyof Dictionary
  listedTexts[`${language}.${section}`] ??= listTexts({
    [section]: dictionaries[language][section] ?? {},
  })
  return listedTexts[`${language}.${section}`] as Texts
}

/** The text of the first key that has one. */
function findText(language: Language, keys: string[], options: TranslateOptions = {}): string {
  for (const key of keys) {
    const entry = getTextsNear(language, key)[key]
    const text =
      typeof entry === 'object' && options.count !== undefined
        ? entry[getPlural(language, options.count)]
        : entry
    if (typeof text === 'string') return fillIn(text, options)
  }
  return options.defaultValue === undefined
    ? `[missing "${language}.${keys.at(-1)}" translation]`
    : fillIn(options.defaultValue, options)
}

/** A `t` for one language. Of a text with variants it gives that of the first suffix that has one. */
export const createTranslateWithFallback =
  (language: Language, variantSuffixes: string[]): Translate =>
  (key: string, options?: TranslateOptions) =>
    findText(
      language,
      [key, ...variantSuffixes.map(suffix => `${key}.${suffix}`), `${key}.default`],
      options,
    )

/** For code outside screens; it knows no variants. */
export const translate: Translate<PlainTranslationKey> = (
  key: string,
  options?: TranslateOptions,
) => findText(getCurrentLocale(), [key], options)

/** 1500 as "1 500.00", also where a clinic writes it as a text. The currency sign is the caller's. */
export const toCurrency = (amount: number, {precision = 2}: {precision?: number} = {}) =>
  Number(amount)
    .toFixed(precision)
    .replace(/\B(?=(\d{3})+(?!\d))/g, ' ')

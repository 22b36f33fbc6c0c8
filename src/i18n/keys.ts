import type {ru} from './dictionaries/ru'

/** A text in the forms that a count asks for. */
interface PluralGroup {
  many: string
}

/** A text that differs between brands, app codes or the pet clinic. */
interface VariantGroup {
  default: string
}

type Keys<Tree, Group> = {
  [Name in keyof Tree & string]: Tree[Name] extends string
    ? Name
    : (Tree[Name] extends Group ? Name : never) | `${Name}.${Keys<Tree[Name], Group>}`
}[keyof Tree & string]

export type Dictionary = typeof ru

/** What `t` can answer. */
export type TranslationKey = Keys<Dictionary, PluralGroup | VariantGroup>

/** What can be answered without knowing brand, app code and pet clinic. */
export type PlainTranslationKey = Keys<Dictionary, PluralGroup>

/** Lets a key pass that only the running app knows, such as one that ends in a server's value. */
type RuntimeKey<Key extends string> = Record<never, never> extends Record<Key, true> ? Key : never

export interface TranslateOptions {
  /** Chooses the plural form and fills "{{count}}". */
  count?: number
  /** Stands in for a text that the dictionary lacks. */
  defaultValue?: string
  /** The value of the placeholder of that name. */
  [placeholder: string]: string | number | undefined
}

export interface Translate<KnownKey extends string = TranslationKey> {
  (key: KnownKey, options?: TranslateOptions): string
  <Key extends string>(key: RuntimeKey<Key>, options?: TranslateOptions): string
}

export type Plural = 'one' | 'few' | 'many' | 'other'

function getRussianPlural(count: number): Plural {
  if (!Number.isInteger(count)) return 'other'
  if (count % 100 >= 11 && count % 100 <= 14) return 'many'
  if (count % 10 === 1) return 'one'
  return count % 10 >= 2 && count % 10 <= 4 ? 'few' : 'many'
}

/** Which form of a text goes with a number. */
export const getPlural = (language: string, count: number): Plural => {
  if (language === 'ru') return getRussianPlural(count)
  const isOne = language === 'fr' ? count < 2 : count === 1
  return isOne ? 'one' : 'other'
}

/** Puts values in the place of "{{name}}". */
export const fillIn = (text: string, values: Record<string, unknown>) =>
  text.replace(/{{(\w+)}}/g, (placeholder, name) => String(values[name] ?? placeholder))

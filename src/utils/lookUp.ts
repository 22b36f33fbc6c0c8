/**
 * What a table holds for a word from outside. Asked directly, it would also answer for "constructor" and
 * "toString", with what every object has.
 */
export const lookUp = <Value>(table: Readonly<Record<string, Value>>, word: string) =>
  Object.hasOwn(table, word) ? table[word] : undefined

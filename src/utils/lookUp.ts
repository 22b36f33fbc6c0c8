/**
 * The table's value for a word from outside. `table[word]` would also find "constructor" and "toString",
 * which every object has.
 */
export const lookUp = <Value>(table: Readonly<Record<string, Value>>, word: string) =>
  Object.hasOwn(table, word) ? table[word] : undefined

const isDigit = (character: string | undefined) => !!character && /\d/.test(character)

const countDigits = (text: string) => text.replace(/\D/g, '').length

/** "+7 (916) 123-45-67" gives "+[0] ([000]) [000]-[00]-[00]". */
export const toMask = (example: string): string =>
  example.replace(/\d+/g, digits => `[${digits.replace(/\d/g, '0')}]`)

/** "1." is the beginning of "01.": the typed separator says that no further digit comes. */
const fillShortGroup = (typed: string) => typed.replace(/(^|\D)(\d)(\D)$/, '$10$2$3')

/**
 * Writes the digits of a text into a mask such as "[00]{.}[00]{.}[9900]", which has a place for each
 * digit in its square brackets. What stands between them comes with the next digit, so that the last
 * character can always be deleted. A separator in curly braces may also be typed.
 */
export function fitToMask(typed: string, mask: string): string {
  const hasTypedSeparators = mask.includes('{')
  const digits = (hasTypedSeparators ? fillShortGroup(typed) : typed).replace(/\D/g, '')
  const places = mask.replace(/[[\]{}]/g, '')

  let used = 0
  let end = 0
  let result = ''
  while (end < places.length && used < digits.length) {
    const place = places[end++] as string
    result += isDigit(place) ? digits[used++] : place
  }
  const isSeparatorTyped = hasTypedSeparators && result !== '' && /\D$/.test(typed)
  return isSeparatorTyped && !isDigit(places[end]) ? result + (places[end] ?? '') : result
}

const countEqual = (one: string[], other: string[]) => {
  const difference = one.findIndex((character, index) => character !== other[index])
  return difference < 0 ? one.length : difference
}

/** Where the caret belongs after a typed text was written another way: behind the same digit. */
export function findCaret(before: string, typed: string, written: string): number {
  const start = countEqual([...before], [...typed])
  const caret =
    typed.length - countEqual([...before.slice(start)].reverse(), [...typed.slice(start)].reverse())
  if (caret === typed.length) return written.length

  // A country code may have been put in front.
  const added = Math.max(0, countDigits(written) - countDigits(typed))
  const digitsBefore = countDigits(typed.slice(0, caret)) + added
  let position = 0
  for (let seen = 0; seen < digitsBefore && position < written.length; position++) {
    if (isDigit(written[position])) seen++
  }
  return position
}

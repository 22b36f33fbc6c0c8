/** Breaks a text at blanks. Only a last word that is longer than `limit` by itself makes a longer line. */
export function divideTextOnLines(text: string, limit: number): string[] {
  if (!text) return []
  const end = text.lastIndexOf(' ', limit)
  if (text.length <= limit || end < 0) return [text]
  const rest = text.slice(end).trim()
  return [text.slice(0, end).trim(), ...divideTextOnLines(rest, limit)].filter(Boolean)
}

/** Whole, and never above 100: a server may tell the size of what it has packed. */
export const toPercent = (part: number, whole: number) =>
  Math.min(Math.floor((100 * part) / whole), 100)

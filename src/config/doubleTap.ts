/** The second tap of a double tap comes within so many milliseconds. */
export const DOUBLE_TAP = 400

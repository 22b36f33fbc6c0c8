/** Within so many milliseconds the second tap of a double one comes. */
export const DOUBLE_TAP = 400

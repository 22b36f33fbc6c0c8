/**
 * Builds tick markup in the caller's colour, which goes verbatim into the stroke attribute.
 */
export const makeCheckMark = (color: string) =>
  `<svg width="42" height="30" viewBox="0 0 42 30" fill="none" xmlns="http://www.w3.org/2000/svg"><path d="M4 14.5 15.5 26 38 4" stroke="${color}" stroke-width="8" stroke-linecap="round" stroke-linejoin="round"/></svg>`

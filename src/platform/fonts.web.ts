import type {LoadFonts} from './fonts.types'

/**
 * Expo's `loadAsync` adds a style sheet for each font, and each time the browser works out all styles of
 * the page anew: that took a tenth of the start.
 */
export const loadFonts: LoadFonts = files =>
  Promise.all(
    Object.entries(files).map(async ([family, address]) =>
      document.fonts.add(await new FontFace(family, `url("${address}")`).load()),
    ),
  )

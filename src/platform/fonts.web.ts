import type {LoadFonts} from './fonts.types'

/**
 * The toolkit writes a style sheet for each font, and the browser works out the styles of the page
 * anew for every one of them: that took a tenth of the start.
 */
export const loadFonts: LoadFonts = files =>
  Promise.all(
    Object.entries(files).map(async ([family, address]) =>
      document.fonts.add(await new FontFace(family, `url("${address}")`).load()),
    ),
  )

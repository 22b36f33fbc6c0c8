import {readFileSync} from 'node:fs'
import path from 'node:path'
import {type Font, parse} from 'opentype.js'
import {fonts as builtInFonts} from '../../../scripts/fonts'

const root = path.join(__dirname, '../../..')

export const fontFiles = builtInFonts.map(({fontFamily, fontDefinitions: [font]}) => ({
  family: fontFamily,
  file: path.join(root, font.path),
}))

const fonts = new Map<string, Font>()

/** A phone's own font isn't here: the brand's stands for it, which is a little wider. */
function fontOf(family = 'AvenirNextCyr-Regular'): Font {
  let font = fonts.get(family)
  if (!font) {
    const found = fontFiles.find(font => font.family === family)
    if (!found) return fontOf()
    const bytes = readFileSync(found.file)
    font = parse(bytes.buffer.slice(bytes.byteOffset, bytes.byteOffset + bytes.length))
    fonts.set(family, font)
  }
  return font
}

const widths = new Map<string, number>()

/** How wide a text is for each point of its size. */
export function widthOf(text: string, family?: string) {
  const key = `${family} ${text}`
  let width = widths.get(key)
  if (width === undefined) {
    width = fontOf(family).getAdvanceWidth(text, 1000) / 1000
    widths.set(key, width)
  }
  return width
}

/**
 * How high a line is for each point of its size. Above the first line and below the last one Android
 * leaves space for the highest letters that the font has.
 */
export function heightOf(family?: string) {
  const {ascender, descender, unitsPerEm, tables} = fontOf(family)
  return {
    line: (ascender - descender) / unitsPerEm,
    above: (tables.head?.yMax - ascender) / unitsPerEm,
    below: (descender - tables.head?.yMin) / unitsPerEm,
  }
}

import {readFileSync} from 'node:fs'
import path from 'node:path'
import {type Font, parse} from 'opentype.js'

const root = path.join(__dirname, '../../..')
const montserrat = 'node_modules/@expo-google-fonts/montserrat'
const icons = 'node_modules/@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts'

/** The fonts that the app loads, by the names that its styles use. */
const files: Record<string, string> = {
  'AvenirNextCyr-Regular': `${montserrat}/400Regular/Montserrat_400Regular.ttf`,
  'AvenirNextCyr-Medium': `${montserrat}/500Medium/Montserrat_500Medium.ttf`,
  'AvenirNextCyr-Demi': `${montserrat}/600SemiBold/Montserrat_600SemiBold.ttf`,
  'AvenirNextCyr-Bold': `${montserrat}/700Bold/Montserrat_700Bold.ttf`,
  icomoon: 'src/assets/fonts/icomoon.ttf',
  ionicons: `${icons}/Ionicons.ttf`,
  material: `${icons}/MaterialIcons.ttf`,
}

export const fontFiles = Object.entries(files).map(([family, file]) => ({
  family,
  file: path.join(root, file),
}))

const fonts = new Map<string, Font>()

/** A phone's own font isn't here: the brand's stands for it, which is a little wider. */
function fontOf(family = 'AvenirNextCyr-Regular'): Font {
  let font = fonts.get(family)
  if (!font) {
    const file = files[family]
    if (!file) return fontOf()
    const bytes = readFileSync(path.join(root, file))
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
 * leaves room for the highest letters that the font has.
 */
export function heightOf(family?: string) {
  const {ascender, descender, unitsPerEm, tables} = fontOf(family)
  return {
    line: (ascender - descender) / unitsPerEm,
    above: (tables.head?.yMax - ascender) / unitsPerEm,
    below: (descender - tables.head?.yMin) / unitsPerEm,
  }
}

import {Dimensions, PixelRatio, StyleSheet} from 'react-native'
import {useChatTheme} from './ChatThemeProvider'
import type {ChatColors} from './palettes'

const {width, height} = Dimensions.get('window')
const shorterSide = Math.min(width, height)
const scale = (shorterSide >= 375 ? 18 : shorterSide >= 320 ? 16 : 14) / 18

/** A size of the reference screen, scaled to this one. */
export const chatRem = (size: number, isRounded = true) =>
  isRounded ? PixelRatio.roundToNearestPixel(size * scale) : size * scale

type StylesFactory<Styles> = (
  colors: ChatColors,
  colorsLightTheme: ChatColors,
  colorsDarkTheme: ChatColors,
  colorScheme: 'light' | 'dark',
) => Styles

/** For tables that hold more than plain styles. */
export function createChatStylesHookRaw<Styles>(factory: StylesFactory<Styles>) {
  let made: {colors: ChatColors; styles: Styles} | undefined

  const getStyles = (theme: ReturnType<typeof useChatTheme>) => {
    const {colors, colorsLightTheme, colorsDarkTheme, colorScheme} = theme
    if (made?.colors !== colors) {
      made = {colors, styles: factory(colors, colorsLightTheme, colorsDarkTheme, colorScheme)}
    }
    return made.styles
  }

  return () => getStyles(useChatTheme())
}

/** Call it outside components: the sheet is made once for each set of colours. */
export const createChatStylesHook = <Styles extends StyleSheet.NamedStyles<Styles>>(
  factory: StylesFactory<Styles & StyleSheet.NamedStyles<Styles>>,
) => createChatStylesHookRaw<Styles>((...palettes) => StyleSheet.create(factory(...palettes)))

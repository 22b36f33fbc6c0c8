import {StyleSheet} from 'react-native'
import type {ColorPalette} from '@/config/colors'
import {type ColorScheme, type ThemeContextValue, useTheme} from './ThemeProvider'

type StylesFactory<Styles> = (
  colors: ColorPalette,
  colorsLightTheme: ColorPalette,
  colorsDarkTheme: ColorPalette,
) => Styles

/** For tables that hold more than plain styles, such as colours for other components. */
export function createStylesHookRaw<Styles>(factory: StylesFactory<Styles>) {
  const tables: Partial<Record<ColorScheme, Styles>> = {}

  const getTable = ({
    colorScheme,
    colors,
    colorsLightTheme,
    colorsDarkTheme,
  }: ThemeContextValue) => {
    tables[colorScheme] ??= factory(colors, colorsLightTheme, colorsDarkTheme)
    return tables[colorScheme]
  }

  return () => getTable(useTheme())
}

/**
 * A hook that gives a module's style sheet for the current colours. Call it outside components:
 * the sheet is made once for each colour scheme, however many components use it.
 */
export const createStylesHook = <Styles extends StyleSheet.NamedStyles<Styles>>(
  factory: StylesFactory<Styles & StyleSheet.NamedStyles<Styles>>,
) => createStylesHookRaw<Styles>((...palettes) => StyleSheet.create(factory(...palettes)))

/** For a sheet of which a screen uses little: each entry is made when it is first read. */
export function createStylesOnDemand<Styles extends StyleSheet.NamedStyles<Styles>>(
  styles: Styles & StyleSheet.NamedStyles<Styles>,
): Styles {
  const sheet = {} as Styles
  for (const name in styles) {
    const get = () => {
      const value = StyleSheet.create({entry: styles[name]}).entry
      Object.defineProperty(sheet, name, {value, enumerable: true})
      return value
    }
    Object.defineProperty(sheet, name, {get, enumerable: true, configurable: true})
  }
  return sheet
}

/** Takes the factory at each call, which must be the same function every time. */
export function useStyles<Styles>(factory: StylesFactory<Styles>): Styles {
  const {colors, colorsLightTheme, colorsDarkTheme} = useTheme()
  return factory(colors, colorsLightTheme, colorsDarkTheme)
}

import {createContext, type PropsWithChildren, useContext, useState} from 'react'
import {useColorScheme} from 'react-native'
import brandConfig from '@/config/brandConfig'
import type {ColorPalette} from '@/config/colors'
import {setColorScheme} from '@/platform/appearance'
import {storage} from '@/storage/storage'
import {colorsDarkTheme, colorsLightTheme} from './palettes'

export type ColorScheme = 'light' | 'dark'
export type ThemeMode = ColorScheme | 'system'

export interface ThemeContextValue {
  /** What the user chose. */
  theme: ThemeMode
  /** The scheme that is shown. */
  colorScheme: ColorScheme
  isDark: boolean
  colors: ColorPalette
  /** For the few colours that stay the same in both schemes. */
  colorsLightTheme: ColorPalette
  colorsDarkTheme: ColorPalette
  setTheme: (mode: ThemeMode) => void
}

const THEME_MODE_KEY = 'app_theme_mode'

const {is_dark_theme_available: isDarkThemeAvailable} = brandConfig.abilities

// The phone's own controls, such as the keyboard, follow the app.
setColorScheme(isDarkThemeAvailable ? 'unspecified' : 'light')

const isThemeMode = (mode: unknown): mode is ThemeMode =>
  mode === 'light' || mode === 'dark' || mode === 'system'

function getCurrentThemeMode(): ThemeMode {
  const mode = storage.getString(THEME_MODE_KEY)
  return isThemeMode(mode) ? mode : 'system'
}

function getColorScheme(mode: ThemeMode, systemScheme: unknown): ColorScheme {
  if (!isDarkThemeAvailable) return 'light'
  if (mode !== 'system') return mode
  return systemScheme === 'dark' ? 'dark' : 'light'
}

const ThemeContext = createContext<ThemeContextValue | null>(null)

export function ThemeProvider({children}: PropsWithChildren) {
  const [mode, setMode] = useState(getCurrentThemeMode)
  const colorScheme = getColorScheme(mode, useColorScheme())
  const isDark = colorScheme === 'dark'

  const setTheme = (newMode: ThemeMode) => {
    if (!isThemeMode(newMode)) return
    storage.set(THEME_MODE_KEY, newMode)
    setMode(newMode)
  }

  return (
    <ThemeContext
      value={{
        theme: mode,
        colorScheme,
        isDark,
        colors: isDark ? colorsDarkTheme : colorsLightTheme,
        colorsLightTheme,
        colorsDarkTheme,
        setTheme,
      }}
    >
      {children}
    </ThemeContext>
  )
}

export function useTheme(): ThemeContextValue {
  const value = useContext(ThemeContext)
  if (!value) throw new Error('useTheme must be used within a ThemeProvider')
  return value
}

/** The style entry of this name and, if there is one, what the current scheme adds to it. */
export function useThemedStyle<Styles extends object, Key extends string & keyof Styles>(
  styles: Styles,
  key: Key,
) {
  const {colorScheme} = useTheme()
  return [
    styles[key],
    styles[`${key}_${colorScheme}` as keyof Styles] as Styles[Key] | undefined,
  ] as const
}

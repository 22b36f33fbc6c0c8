/*
 * Picks the light or the dark palette, lays the brand's colours over it and passes the result down
 * by context. `useChatTheme` reads it and throws when there is no provider above.
 */
import {createContext, type PropsWithChildren, useContext} from 'react'
import {type ChatColors, darkColors, layBrandOver, lightColors} from './palettes'

type ColorScheme = 'light' | 'dark'

interface ChatTheme {
  colorScheme: ColorScheme
  isDark: boolean
  /** of the scheme, with the brand's laid over */
  colors: ChatColors
  /**
   * This and the dark one are the plain palettes, without the brand's colours, whichever scheme is
   * on.
   */
  colorsLightTheme: ChatColors
  colorsDarkTheme: ChatColors
}

const ChatThemeContext = createContext<ChatTheme | null>(null)

interface Host {
  colorScheme?: ColorScheme
  /** the app's colours by name */
  brandColors?: Partial<Record<string, string>>
}

export function ChatThemeProvider({
  colorScheme = 'light',
  brandColors,
  children,
}: PropsWithChildren<Host>) {
  const isDark = colorScheme === 'dark'
  // A brand's `blue` replaces '#007AFF' in the light scheme and '#0A84FF' in the dark one alike.
  // Names that the palette doesn't have are dropped.
  const colors = layBrandOver(isDark ? darkColors : lightColors, brandColors)
  const theme = {
    colorScheme,
    isDark,
    colors,
    colorsLightTheme: lightColors,
    colorsDarkTheme: darkColors,
  }
  return <ChatThemeContext value={theme}>{children}</ChatThemeContext>
}

export function useChatTheme(): ChatTheme {
  const theme = useContext(ChatThemeContext)
  if (!theme) throw new Error('useTheme must be used within ThemeProvider')
  return theme
}

/** The colour of a list's scroll indicator. */
export const useChatListIndicatorStyle = () => (useChatTheme().isDark ? 'white' : 'black')

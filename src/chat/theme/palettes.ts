/** The names are roles: `white` is what things stand on, and `black` what is written there. */
export const lightColors = {
  white: '#fff',
  black: '#000',
  extraLightBlue: '#f1f4fc',
  grey: '#B2B6C2',
  darkGrey: '#7C7D80',
  lightGrey: '#EBEBEB',
  greyMedium: '#9e9e9e',
  basedBlue: '#6157FF',
  blue: '#007AFF',
  red: '#F14336',
  green: '#52C419',
}
export type ChatColors = typeof lightColors

export const darkColors: ChatColors = {
  white: '#000000',
  black: '#FFFFFF',
  extraLightBlue: '#1C1C1E',
  grey: '#8E8E93',
  darkGrey: '#AEAEB2',
  lightGrey: '#2C2C2E',
  greyMedium: '#AEAEB2',
  basedBlue: '#6157FF',
  blue: '#0A84FF',
  red: '#FF453A',
  green: '#32D74B',
}

/** The brand's own colours in the place of those of the same name. */
export function layBrandOver(
  colors: ChatColors,
  brandColors: Partial<Record<string, string>> = {},
) {
  const known = Object.entries(brandColors).filter(([name]) => name in colors)
  return {...colors, ...Object.fromEntries(known)} as ChatColors
}

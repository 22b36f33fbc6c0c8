import {appColors, type ColorPalette} from '@/config/colors'
import {hexToHSL, hslToHex} from './colorMath'

type ColorTable = Record<string, string>

const DARK_SUFFIX = '_darkTheme'
const RGBA = /rgba\((\d+),\s*(\d+),\s*(\d+),\s*([\d.]+)\)/

const clamp = (value: number, min: number, max: number) => Math.min(Math.max(value, min), max)

function invertLightness(lightness: number) {
  if (lightness > 80) return 20 - (lightness - 80) / 2
  if (lightness < 20) return 90 + (20 - lightness) / 2
  return 100 - lightness
}

/** The dark counterpart of a light colour: light becomes dark, the hue stays. */
export function invertColorLightness(color: string): string {
  if (color === 'transparent') return color
  if (color.startsWith('rgba')) {
    const [, red, green, blue, alpha] = RGBA.exec(color) ?? []
    if (!alpha) return color
    return `rgba(${[red, green, blue].map(channel => 255 - Number(channel)).join(',')},${alpha})`
  }
  const [hue, saturation, lightness] = hexToHSL(color)
  const inverted = invertLightness(lightness)
  // A vivid colour must neither glare nor turn black.
  return hslToHex(hue, saturation, saturation > 50 ? clamp(inverted, 35, 70) : inverted)
}

/** The dark values that a colour table names itself, by token. */
export const extractDarkOverrides = (table: ColorTable): ColorTable =>
  Object.fromEntries(
    Object.entries(table)
      .filter(([key]) => key.endsWith(DARK_SUFFIX))
      .map(([key, color]) => [key.replace(DARK_SUFFIX, ''), color]),
  )

export const generateDarkColors = <Palette extends object>(
  lightPalette: Palette,
  darkOverrides: ColorTable = {},
) =>
  Object.fromEntries(
    Object.entries(lightPalette).map(([token, color]) => [
      token,
      darkOverrides[token] || invertColorLightness(color),
    ]),
  ) as Palette

export const colorsLightTheme = Object.fromEntries(
  Object.entries(appColors).filter(([key]) => !key.endsWith(DARK_SUFFIX)),
) as unknown as ColorPalette

export const colorsDarkTheme = generateDarkColors(colorsLightTheme, extractDarkOverrides(appColors))

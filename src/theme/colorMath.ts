/** "#abc" or "#aabbcc" as "aabbcc". */
const toSixDigits = (hex: string) => {
  const digits = hex.replace('#', '')
  return digits.length === 3 ? digits.replace(/./g, '$&$&') : digits
}

const toHexByte = (value: number) => Math.round(value).toString(16).padStart(2, '0')

/** The colour at an opacity from 0 to 100. */
export const withOpacity = (hex: string, percentage: number) =>
  `#${toSixDigits(hex)}${toHexByte((percentage / 100) * 255)}`

/** Hue in degrees, saturation and lightness in per cent. */
export function hexToHSL(hex: string): [hue: number, saturation: number, lightness: number] {
  const digits = toSixDigits(hex)
  const channel = (position: number) =>
    Number.parseInt(digits.slice(position, position + 2), 16) / 255
  const red = channel(0)
  const green = channel(2)
  const blue = channel(4)

  const max = Math.max(red, green, blue)
  const min = Math.min(red, green, blue)
  const range = max - min
  const lightness = (max + min) / 2
  if (range === 0) return [0, 0, lightness * 100]

  const saturation = range / (lightness > 0.5 ? 2 - max - min : max + min)
  const getSixths = () => {
    if (max === red) return (green - blue) / range + (green < blue ? 6 : 0)
    return max === green ? (blue - red) / range + 2 : (red - green) / range + 4
  }
  return [getSixths() * 60, saturation * 100, lightness * 100]
}

export function hslToHex(hue: number, saturation: number, lightness: number): string {
  const light = lightness / 100
  const amplitude = (saturation / 100) * Math.min(light, 1 - light)
  const channel = (offset: number) => {
    const position = (offset + hue / 30) % 12
    const value = light - amplitude * Math.max(-1, Math.min(position - 3, 9 - position, 1))
    return toHexByte(value * 255)
  }
  return `#${channel(0)}${channel(8)}${channel(4)}`
}

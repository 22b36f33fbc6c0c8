import {brandTheme} from '@brand/styles/theme'
import {Dimensions, PixelRatio} from 'react-native'

const {width, height} = Dimensions.get('window')
const shorterSide = Math.min(width, height)

/** Fixed when the app starts, so that turning the phone changes no size. */
export const remMultiplier = (shorterSide >= 375 ? 18 : shorterSide >= 320 ? 16 : 14) / 18

/** A size of the reference screen, scaled to this one. Never less than 1, so that no line is lost. */
export function rem(size: number, round = true): number {
  const scaled = size * remMultiplier
  const result = round ? Math.round(PixelRatio.roundToNearestPixel(scaled)) : scaled
  return Math.abs(result) < 1 ? 1 : result
}

export const theme = {
  pt: remMultiplier,
  aligned: rem,
  screenHSpace: rem(16),
  screenVSpace: rem(15),
}

export const defaultBorderRadius = {
  small: rem(3),
  medium: rem(4),
  card: rem(8),
  button: rem(8),
  modal: rem(16),
  /** More than any control is high: a pill or a circle. */
  round: rem(999),
}

export const borderRadius = {...defaultBorderRadius, ...brandTheme.borderRadius}

export const tabbarHeight = 50

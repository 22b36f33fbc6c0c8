import type {ScannedCode} from '@/primitives/qrScanner.types'

const SIGN_IN_PREFIX = 'vistule://qrCodeLogin/'

/** The temporary key in the website's sign-in code; null in any other code. */
export const extractKeyFromQrCode = (text?: string | null): string | null =>
  text?.startsWith(SIGN_IN_PREFIX) ? text.slice(SIGN_IN_PREFIX.length) : null

/** The square in the middle of the scanner's picture. */
export interface TargetArea {
  size: number
  marginVertical: number
  marginHorizontal: number
  /** of the shade around it */
  opacity: number
}

export function getTargetArea({width, height}: {width: number; height: number}): TargetArea {
  const size = 0.8 * width
  return {
    size,
    marginVertical: (height - size) / 2,
    marginHorizontal: (width - size) / 2,
    opacity: 0.5,
  }
}

/** Checks only the upper left corner, so that the phone may be held a little crooked. */
export const isInsideTarget = (bounds: ScannedCode['bounds'], area: TargetArea): boolean =>
  !bounds ||
  (bounds.width <= area.size &&
    bounds.height <= area.size &&
    bounds.x >= area.marginHorizontal &&
    bounds.y >= area.marginVertical)

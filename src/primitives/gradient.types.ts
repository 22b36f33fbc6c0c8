import type {PropsWithChildren} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'

/** As shares of the width and height. */
interface Point {
  x: number
  y: number
}

export interface GradientProps extends PropsWithChildren {
  colors: readonly [string, string, ...string[]]
  /** The upper left corner when left out. */
  start?: Point
  /** The lower left corner when left out. */
  end?: Point
  style?: StyleProp<ViewStyle>
}

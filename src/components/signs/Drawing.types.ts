import type {DimensionValue, StyleProp, ViewStyle} from 'react-native'

export interface DrawingProps {
  /** The SVG text. How it fills a place of another shape, its `preserveAspectRatio` says. */
  xml?: string | null
  /** Without them it is as large as it says itself. */
  width?: DimensionValue
  height?: DimensionValue
  style?: StyleProp<ViewStyle>
}

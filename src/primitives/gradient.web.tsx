import {View, type ViewStyle} from 'react-native'
import type {GradientProps} from './gradient.types'

/**
 * Expo's gradient measures itself first and is then rendered again. This one has the slope that it would
 * have on a square. On a wide button the difference can hardly be seen.
 */
export const Gradient = ({
  colors,
  start = {x: 0, y: 0},
  end = {x: 0, y: 1},
  style,
  children,
}: GradientProps) => {
  const angle = Math.atan2(end.x - start.x, start.y - end.y)
  const backgroundImage = `linear-gradient(${angle}rad, ${colors.join()})`
  return <View style={[style, {backgroundImage} as ViewStyle]}>{children}</View>
}

import {View, type ViewStyle} from 'react-native'
import type {GradientProps} from './gradient.types'

/**
 * The toolkit's measures its place first and is then drawn again. This one slopes as it would on a
 * square, which can hardly be told from it on a wide button.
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

import type {ReactNode} from 'react'
import {
  type LayoutChangeEvent,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import Animated, {type AnimatedStyle} from 'react-native-reanimated'
import {AppText, type AppTextProps} from '@/theme'

interface MovingTextProps extends Omit<AppTextProps, 'style' | 'onLayout'> {
  children: ReactNode
  movingStyle: AnimatedStyle<ViewStyle>
  textStyle: TextStyle
  /** For the place of the text in the open header. */
  style: ViewStyle
  onLayout: (event: LayoutChangeEvent) => void
}

/**
 * A text that narrows on its way. An unseen copy keeps its first place, or all that stands below would
 * jump when the text breaks into another line.
 */
export const MovingText = ({
  movingStyle,
  textStyle,
  style,
  onLayout,
  ...textProps
}: MovingTextProps) => (
  <View onLayout={onLayout} style={[styles.place, style]}>
    <AppText {...textProps} aria-hidden style={[textStyle, styles.copy]} />
    <Animated.View style={[styles.moving, movingStyle]}>
      <AppText {...textProps} style={textStyle} />
    </Animated.View>
  </View>
)

const styles = StyleSheet.create({
  place: {maxWidth: '95%', pointerEvents: 'none'},
  copy: {opacity: 0},
  moving: {position: 'absolute', top: 0, left: 0},
})

import {type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import Animated from 'react-native-reanimated'
import {Gradient} from '@/primitives/gradient'
import {useSkeletonColors} from '@/theme'

export interface SkeletonProps {
  width: DimensionValue
  height: DimensionValue
  borderRadius?: number
  style?: StyleProp<ViewStyle>
  /** Milliseconds that the light takes to run over the shape. */
  speed?: number
  /** Where a screen's placeholders have other colours than the usual ones. */
  colors?: {backgroundColor: string; highlightColor: string}
}

/** A shape in the place of something that loads. Lay several out like the loaded screen. */
export function Skeleton({
  width,
  height,
  borderRadius = 4,
  style,
  speed = 1400,
  colors,
}: SkeletonProps) {
  const usualColors = useSkeletonColors()
  const {backgroundColor, highlightColor} = colors ?? usualColors

  return (
    <View aria-hidden style={[styles.shape, {width, height, borderRadius, backgroundColor}, style]}>
      <Animated.View style={[styles.fill, sweeping, {animationDuration: speed}]}>
        <Gradient
          colors={[backgroundColor, highlightColor, backgroundColor]}
          start={{x: 0, y: 0}}
          end={{x: 1, y: 0}}
          style={styles.fill}
        />
      </Animated.View>
    </View>
  )
}

const sweeping = {
  animationName: {
    from: {transform: [{translateX: '-100%'}]},
    to: {transform: [{translateX: '100%'}]},
  },
  animationTimingFunction: 'ease-in-out',
  animationIterationCount: 'infinite',
} as const

const styles = StyleSheet.create({
  shape: {overflow: 'hidden'},
  fill: {width: '100%', height: '100%'},
})

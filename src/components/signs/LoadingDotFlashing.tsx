/*
 * Draws three dots that swing between a dim and a full opacity, each a third of `durationMs`
 * behind the one before, by CSS animations alone.
 */
import {StyleSheet, View} from 'react-native'
import Animated from 'react-native-reanimated'
import {rem, useTheme} from '@/theme'

export interface LoadingDotFlashingProps {
  dotSize: number
  color?: string
  /** From dim to full, or back. */
  durationMs?: number
  minOpacityPercentage?: number
}

/** Three dots through which a wave of light runs. */
export function LoadingDotFlashing({
  dotSize,
  color,
  durationMs = 1000,
  minOpacityPercentage = 20,
}: LoadingDotFlashingProps) {
  const {colors} = useTheme()
  // With the defaults the dots start after 0, 333 and 667 ms and take 2 seconds from 0.2 to 1 and
  // back. The same value as plain `opacity` keeps a dot dim until its delay is over.
  const dimOpacity = minOpacityPercentage / 100

  return (
    <View style={[styles.row, {width: rem(dotSize * 6)}]}>
      {[0, 1, 2].map(dot => (
        <Animated.View
          key={dot}
          style={{
            width: rem(dotSize),
            height: rem(dotSize),
            borderRadius: rem(dotSize / 2),
            backgroundColor: color ?? colors.basedBlue,
            opacity: dimOpacity,
            animationName: {from: {opacity: dimOpacity}, to: {opacity: 1}},
            animationDuration: durationMs,
            animationDelay: (durationMs / 3) * dot,
            animationDirection: 'alternate',
            animationTimingFunction: 'ease-in-out',
            animationIterationCount: 'infinite',
          }}
        />
      ))}
    </View>
  )
}

/**
 * The row is six dots wide, so three dots leave two gaps of one and a half dots each.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: rem(1),
  },
})

/*
 * Draws a spinner of twelve dots and, unless `bare` is set, centres it in a box that screen
 * readers know as a progress bar. The dots keep their places and opacities while the circle as a
 * whole turns by a CSS animation, so no state or timer is involved.
 */
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import Animated from 'react-native-reanimated'
import {useTranslation} from '@/i18n'
import {rem, useTheme} from '@/theme'

export interface LoaderProps {
  color?: string
  /** False leaves the place that the spinner takes. */
  refreshing?: boolean
  /** Only the spinner, without margins. */
  bare?: boolean
  /**
   * Halves the spinner from 40 to 20 and the margin from 32 to 16, before `rem` scales the margin.
   */
  small?: boolean
  spinnerStyle?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
  isWithMargin?: boolean
  accessibilityLabel?: string
  /** Takes all free space. */
  fill?: boolean
}

export function Loader({
  color,
  refreshing = true,
  bare = false,
  small = false,
  spinnerStyle,
  style,
  isWithMargin = true,
  accessibilityLabel,
  fill = false,
}: LoaderProps) {
  const {colors} = useTheme()
  const {t} = useTranslation()

  const spinner = refreshing && (
    <Spinner size={small ? 20 : 40} color={color ?? colors.basedBlue} style={spinnerStyle} />
  )
  // Without the box there is no role or label either, and `style`, `fill` and `isWithMargin` have
  // no effect. `spinner` is `false` while not refreshing, which becomes `null` here.
  if (bare) return spinner || null

  return (
    <View
      accessibilityRole="progressbar"
      accessibilityLabel={accessibilityLabel ?? t('accessibility.loading')}
      style={[
        styles.wrapper,
        fill && styles.fill,
        isWithMargin && {margin: rem(small ? 16 : 32)},
        style,
      ]}
    >
      {spinner}
    </View>
  )
}

/**
 * Each dot sits at the top of a full-size layer that is turned about its middle by 30 degrees
 * times its index. Dot 0 is the faintest at 1/12, and dot 11, at 330 degrees, is fully opaque.
 */
const DOTS = Array.from({length: 12}, (_, index) => index)

interface SpinnerProps {
  size: number
  color: string
  style: StyleProp<ViewStyle>
}

/** A circle of dots that fade in turn: one turning circle, so that only one thing is animated. */
const Spinner = ({size, color, style}: SpinnerProps) => (
  <Animated.View style={[{width: size, height: size}, turning, style]}>
    {DOTS.map(dot => (
      <View
        key={dot}
        style={[
          styles.fullSize,
          {transform: [{rotate: `${dot * 30}deg`}], opacity: (dot + 1) / 12},
        ]}
      >
        <View
          style={{
            alignSelf: 'center',
            width: size * 0.15,
            height: size * 0.15,
            borderRadius: size * 0.075,
            backgroundColor: color,
          }}
        />
      </View>
    ))}
  </Animated.View>
)

/**
 * A full turn ends at the angle where it began, and the pace is even, so the repeats join without
 * a jerk.
 */
const turning = {
  animationName: {from: {transform: [{rotate: '0deg'}]}, to: {transform: [{rotate: '360deg'}]}},
  animationDuration: '1200ms',
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
} as const

const styles = StyleSheet.create({
  wrapper: {alignItems: 'center', justifyContent: 'center'},
  fill: {flex: 1},
  fullSize: {position: 'absolute', width: '100%', height: '100%'},
})

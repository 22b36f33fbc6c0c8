import {useEffect} from 'react'
import {StyleSheet} from 'react-native'
import Animated, {type SharedValue, useAnimatedStyle} from 'react-native-reanimated'
import {clampedInterpolate, getScaleOffset} from '@/components'
import {useLayout} from '@/hooks'
import {AppText, rem, useTheme} from '@/theme'
import {HEADER_ANIMATION_DISTANCE} from './useClinicHeaderAnimation'

interface AnimatedNameLineProps {
  children: string
  scrollY: SharedValue<number>
  /** Where the line begins in the closed header. */
  collapsedLeft: number
  collapsedScale: number
  onMeasured: (width: number) => void
}

/** One line of the clinic's name. */
export function AnimatedNameLine({
  children,
  scrollY,
  collapsedLeft,
  collapsedScale,
  onMeasured,
}: AnimatedNameLineProps) {
  const {colors} = useTheme()
  const {layout, onLayout} = useLayout()

  useEffect(() => onMeasured(layout.width), [layout.width, onMeasured])

  const wayRight = collapsedLeft - layout.x - getScaleOffset(layout.width, collapsedScale)
  const movingStyle = useAnimatedStyle(() => ({
    transform: [
      {translateX: clampedInterpolate(scrollY.get(), HEADER_ANIMATION_DISTANCE, [0, wayRight])},
      {scale: clampedInterpolate(scrollY.get(), HEADER_ANIMATION_DISTANCE, [1, collapsedScale])},
    ],
  }))

  return (
    <Animated.View onLayout={onLayout} style={[styles.line, movingStyle]}>
      <AppText
        type="h3"
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.5}
        style={[styles.text, {color: colors.staticWhite}]}
      >
        {children}
      </AppText>
    </Animated.View>
  )
}

export const NAME_LINE_HEIGHT = rem(20)

const styles = StyleSheet.create({
  line: {maxWidth: '95%'},
  text: {fontSize: rem(16), lineHeight: NAME_LINE_HEIGHT},
})

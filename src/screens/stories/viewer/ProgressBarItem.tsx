import {useEffect} from 'react'
import {View} from 'react-native'
import Animated, {
  cancelAnimation,
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import {createStylesHook, rem, withOpacity} from '@/theme'

interface ProgressBarItemProps {
  /** Its picture or video was shown already, is shown now, or comes later. */
  phase: 'past' | 'current' | 'future'
  durationMs: number
  isPaused: boolean
  /** Empties it. */
  isReset: boolean
}

/** How much of a picture's or video's time has passed. */
export function ProgressBarItem({phase, durationMs, isPaused, isReset}: ProgressBarItemProps) {
  const styles = useStyles()
  const progress = useSharedValue(0)

  useEffect(() => {
    cancelAnimation(progress)
    if (phase !== 'current') progress.set(phase === 'past' ? 1 : 0)
    else if (isReset) progress.set(0)
    else if (!isPaused) {
      const done = progress.get() < 1 ? progress.get() : 0
      progress.set(done)
      const duration = (1 - done) * durationMs
      // It shows the time, so it also moves where animations are turned off.
      const reduceMotion = ReduceMotion.Never
      progress.set(withTiming(1, {duration, easing: Easing.linear, reduceMotion}))
    }
  }, [phase, durationMs, isPaused, isReset, progress])

  const fillStyle = useAnimatedStyle(() => ({width: `${progress.get() * 100}%`}))
  return (
    <View style={styles.track}>
      <Animated.View style={[styles.fill, fillStyle]} />
    </View>
  )
}

const useStyles = createStylesHook(colors => ({
  track: {
    flex: 1,
    height: rem(6),
    marginHorizontal: rem(4),
    borderRadius: rem(3),
    overflow: 'hidden',
    backgroundColor: withOpacity(colors.staticWhite, 35),
  },
  fill: {height: rem(6), backgroundColor: colors.basedBlue},
}))

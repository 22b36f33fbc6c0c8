import {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'

export const SHAKE_DURATION = 500
const TURNS = [0, 1, 2, 3, 4, 5]
const OFFSETS = [0, -20, 20, -20, 20, 0]

/** Something wrong was typed: it swings left and right twice. */
export function useShake() {
  const turn = useSharedValue(0)

  const shakeStyle = useAnimatedStyle(() => ({
    transform: [{translateX: interpolate(turn.get(), TURNS, OFFSETS, Extrapolation.CLAMP)}],
  }))

  const shake = () => {
    turn.set(0)
    turn.set(withTiming(TURNS.length - 1, {duration: SHAKE_DURATION}))
  }

  return {shakeStyle, shake}
}

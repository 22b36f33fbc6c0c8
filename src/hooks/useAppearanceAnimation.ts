import {useEffect} from 'react'
import type {ViewStyle} from 'react-native'
import {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated'
import {useSafeAreaInsets} from './useSafeAreaInsets'

const IN_DURATION = 500
const OUT_DELAY = 1500
const OUT_DURATION = 500

/** From hidden (0) to fully shown (1). It runs beside the app, so it must begin with 'worklet'. */
type GetStyle = (progress: number, topInset: number) => ViewStyle

/** Brings a notice in and after a while out again, although `isVisible` stays. */
export function useAppearanceAnimation(isVisible: boolean, getStyle: GetStyle) {
  const {top} = useSafeAreaInsets()
  const progress = useSharedValue(0)

  useEffect(() => {
    const out = withTiming(0, {duration: OUT_DURATION})
    const into = withTiming(1, {duration: IN_DURATION, easing: Easing.bezier(0.25, 0.1, 0.25, 1)})
    progress.set(isVisible ? withSequence(into, withDelay(OUT_DELAY, out)) : out)
  }, [isVisible, top])

  return {style: useAnimatedStyle(() => getStyle(progress.get(), top))}
}

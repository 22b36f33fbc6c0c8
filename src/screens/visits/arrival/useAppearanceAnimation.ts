import {useEffect} from 'react'
import type {ViewStyle} from 'react-native'
import {Easing, useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated'
import {useSafeAreaInsets} from '@/hooks'

const IN_DURATION = 500
const STAY = 1500
const OUT_DURATION = 500

/** From hidden (0) to fully shown (1). It runs in the animation, so it must begin with 'worklet'. */
type GetStyle = (progress: number, topInset: number) => ViewStyle

/** Brings a notice in and after a while out again, although `isVisible` stays. */
export function useAppearanceAnimation(isVisible: boolean, getStyle: GetStyle) {
  const {top} = useSafeAreaInsets()
  const progress = useSharedValue(0)

  useEffect(() => {
    const hide = () => progress.set(withTiming(0, {duration: OUT_DURATION}))
    if (!isVisible) return hide()
    const easing = Easing.bezier(0.25, 0.1, 0.25, 1)
    progress.set(withTiming(1, {duration: IN_DURATION, easing}))
    // A timer, since on a phone with animations turned off the notice would vanish at once.
    const timer = setTimeout(hide, IN_DURATION + STAY)
    return () => clearTimeout(timer)
  }, [isVisible, top])

  return {style: useAnimatedStyle(() => getStyle(progress.get(), top))}
}

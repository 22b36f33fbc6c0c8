/*
 * Slides the call over the app and away again, with the store's hidden flag as the one source of
 * truth. A long swipe or the back button only sets that flag, and an effect then moves the sheet.
 * The call screen stays mounted while hidden, so the call isn't torn down.
 */
import {useEffect, useEffectEvent} from 'react'
import {Keyboard, StyleSheet, View} from 'react-native'
import {Gesture, GestureDetector} from 'react-native-gesture-handler'
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated'
import {scheduleOnRN} from 'react-native-worklets'
import {useSafeAreaFrame} from '@/hooks'
import {onHardwareBack} from '@/platform/back'
import {keepScreenAwake} from '@/platform/screen'
import {
  selectIsCallActive,
  selectIsCallHidden,
  setIsCallHidden,
  useAppDispatch,
  useAppSelector,
} from '@/store'
import {CallScreen} from './CallScreen'

const SLIDE = {duration: 300}

/** The call over everything else. Dragged away, it goes on. */
export function CallSheet() {
  const dispatch = useAppDispatch()
  // The whole window. What the phone calls its height may leave out its bars.
  const {height} = useSafeAreaFrame()
  const isCallActive = useAppSelector(selectIsCallActive)
  const isHidden = useAppSelector(selectIsCallHidden)
  // Only the first render uses this value: a call that is already hidden starts below the edge
  // instead of sliding out.
  const offset = useSharedValue(isHidden ? height : 0)
  const hide = () => {
    dispatch(setIsCallHidden(true))
  }

  const follow = useEffectEvent(() => {
    if (!isHidden) Keyboard.dismiss()
    offset.set(withTiming(isHidden ? height : 0, SLIDE))
  })
  // The height counts too: when the window changes its size, a hidden sheet has to move to the new
  // lower edge.
  useEffect(() => {
    follow()
  }, [isHidden, height])

  const goBack = useEffectEvent(hide)
  // Back is taken over only while the sheet is shown. Returning true marks the press as handled.
  useEffect(() => {
    if (isHidden) return
    return onHardwareBack(
      () => {
        goBack()
        return true
      },
      {isOverlay: true},
    )
  }, [isHidden])
  useEffect(() => (isCallActive ? keepScreenAwake() : undefined), [isCallActive])

  const swipe = Gesture.Pan()
    .activeOffsetY(20)
    .onUpdate(({translationY}) => offset.set(Math.max(0, translationY)))
    .onEnd(({translationY}) => {
      // With a height of 800, a drag of 199 slides back and one of 200 hides the call.
      if (translationY < height / 4) offset.set(withTiming(0, SLIDE))
      else scheduleOnRN(hide)
    })
  const sheetStyle = useAnimatedStyle(() => ({transform: [{translateY: offset.get()}]}))

  return (
    // Cuts off the hidden sheet: otherwise a browser makes the page twice as high, and scrolls it.
    <View style={styles.window}>
      <GestureDetector gesture={swipe}>
        <Animated.View
          aria-hidden={isHidden}
          style={[styles.sheet, {pointerEvents: isHidden ? 'none' : 'auto'}, sheetStyle]}
        >
          <CallScreen />
        </Animated.View>
      </GestureDetector>
    </View>
  )
}

const styles = StyleSheet.create({
  window: {
    ...StyleSheet.absoluteFill,
    zIndex: 10_000,
    overflow: 'hidden',
    pointerEvents: 'box-none',
  },
  sheet: {flex: 1},
})

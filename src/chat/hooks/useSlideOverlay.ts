import {useWindowDimensions} from 'react-native'
import {Gesture} from 'react-native-gesture-handler'
import {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import {scheduleOnRN} from 'react-native-worklets'

const easing = Easing.out(Easing.cubic)
export const SLIDE_ANIMATION_CONFIG = {duration: 250, easing}
const SWIPE_ANIMATION_CONFIG = {duration: 200, easing}

/** How near the edge a swipe back begins, and how far or fast it goes to close. */
const SWIPE_EDGE_WIDTH = 30
const SWIPE_CLOSE_SHARE = 0.35
const SWIPE_CLOSE_SPEED = 500

/** How far the layer beneath gives way to each overlay, and how much it fades. */
const BASE_LAYER_SHARE = 0.3

/** A panel that slides in from the right over the chat page: `slide` goes from 0 (out) to 1 (in). */
export function useSlideOverlay() {
  const {width} = useWindowDimensions()
  const slide = useSharedValue(0)
  const touchStart = useSharedValue(0)
  const overlayStyle = useAnimatedStyle(() => ({
    transform: [{translateX: (1 - slide.get()) * width}],
  }))

  const createSwipeBackGesture = (onSwipeBack: () => void) =>
    Gesture.Pan()
      .activeOffsetX(15)
      .failOffsetX(-10)
      .failOffsetY([-15, 15])
      .onBegin(({absoluteX}) => touchStart.set(absoluteX))
      .onUpdate(({translationX}) => {
        if (touchStart.get() > SWIPE_EDGE_WIDTH) return
        slide.set(1 - Math.max(0, translationX) / width)
      })
      .onEnd(({translationX, velocityX}) => {
        if (touchStart.get() > SWIPE_EDGE_WIDTH) return
        const isClosing = translationX > SWIPE_CLOSE_SHARE * width || velocityX > SWIPE_CLOSE_SPEED
        slide.set(
          withTiming(isClosing ? 0 : 1, SWIPE_ANIMATION_CONFIG, isFinished => {
            if (isClosing && isFinished) scheduleOnRN(onSwipeBack)
          }),
        )
      })

  return {
    slide,
    overlayStyle,
    open: () => slide.set(withTiming(1, SLIDE_ANIMATION_CONFIG)),
    /** `onFinished` isn't called when the slide is interrupted. */
    close: (onFinished?: () => void) =>
      slide.set(
        withTiming(0, SLIDE_ANIMATION_CONFIG, isFinished => {
          if (isFinished && onFinished) scheduleOnRN(onFinished)
        }),
      ),
    createSwipeBackGesture,
  }
}

/** The layer beneath gives way while overlays slide in. */
export function useBaseLayerStyle(slides: SharedValue<number>[]) {
  const {width} = useWindowDimensions()
  return useAnimatedStyle(() => {
    // No `reduce`: the React compiler moves a function that captures nothing out of the animation, and a
    // phone can't call it from there.
    let total = 0
    for (const slide of slides) total += slide.get()
    return {
      transform: [{translateX: -total * width * BASE_LAYER_SHARE}],
      opacity: 1 - total * BASE_LAYER_SHARE,
    }
  })
}

import {useCallback, useEffect, useState} from 'react'
import {useWindowDimensions} from 'react-native'
import {Gesture} from 'react-native-gesture-handler'
import {useSharedValue, withTiming} from 'react-native-reanimated'
import {scheduleOnRN} from 'react-native-worklets'
import {DOUBLE_TAP} from '@/config/doubleTap'
import {
  nextMedia,
  nextStory,
  pauseStory,
  playStory,
  previousMedia,
  previousStory,
  setStoryMedia,
  useAppDispatch,
} from '@/store'

type Direction = 'horizontal' | 'vertical'

/** A swipe counts as vertical only if it is steeper than 56 degrees. */
export function getSwipeDirection(x: number, y: number): Direction | undefined {
  'worklet'
  if (!x && !y) return undefined
  return 1.5 * Math.abs(x) > Math.abs(y) ? 'horizontal' : 'vertical'
}

/** A touch that lasts longer only holds the story. */
const LONGEST_TAP = 500
const SLIDE = {duration: 200}
/** Points per second. */
const FLING = {horizontal: 500, vertical: 1000}

/**
 * One finger does it all: a tap turns the page, a held finger pauses, a swipe to the side changes the
 * story and a swipe down closes it.
 */
export function useStoryGesture({index, count}: {index: number; count: number}) {
  const dispatch = useAppDispatch()
  const {width, height} = useWindowDimensions()
  /** How far the row of stories has moved to the left. */
  const rowX = useSharedValue(Math.max(index, 0) * width)
  /** How far the open story has been dragged down. */
  const fallY = useSharedValue(0)
  const direction = useSharedValue<Direction | null>(null)
  const touchedAt = useSharedValue(0)

  // After a double tap on the story's preview, the second tap would turn the page already.
  const [isListening, setIsListening] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsListening(true), DOUBLE_TAP)
    return () => clearTimeout(timer)
  }, [])

  const showPage = useCallback(
    (place: number) => rowX.set(withTiming(place * width, SLIDE)),
    [rowX, width],
  )
  const pause = () => dispatch(pauseStory())
  const resume = () => dispatch(playStory())
  const settle = (isClosed: boolean) => {
    dispatch(isClosed ? setStoryMedia() : playStory())
  }
  const release = (x: number, duration: number) => {
    if (duration > LONGEST_TAP) resume()
    // Delayed: the story may close while a browser still handles this touch, and what lies beneath would
    // be pressed.
    else setTimeout(() => dispatch(x > width / 3 ? nextMedia() : previousMedia()))
  }
  const changeStory = (step: number) => {
    dispatch(step > 0 ? nextStory() : previousStory())
  }

  const gesture = Gesture.Pan()
    .enabled(isListening)
    .maxPointers(1)
    .onBegin(() => {
      direction.set(null)
      touchedAt.set(Date.now())
      scheduleOnRN(pause)
    })
    .onTouchesDown(({numberOfTouches}) => {
      // Two fingers are no tap.
      if (numberOfTouches > 1) touchedAt.set(0)
    })
    .onUpdate(({translationX, translationY}) => {
      if (!direction.get()) direction.set(getSwipeDirection(translationX, translationY) ?? null)
      if (direction.get() === 'vertical') fallY.set(Math.max(0, translationY))
      if (direction.get() === 'horizontal')
        rowX.set(Math.min(Math.max(index * width - translationX, 0), (count - 1) * width))
    })
    .onFinalize(({x, translationX, translationY, velocityX, velocityY}, hasMoved) => {
      // Also called when the phone interrupts a swipe, which then ends like any other.
      if (!hasMoved && !direction.get()) {
        scheduleOnRN(release, x, Date.now() - touchedAt.get())
        return
      }
      if (direction.get() === 'vertical') {
        const isClosing = translationY > height / 5 || velocityY > FLING.vertical
        fallY.set(
          withTiming(isClosing ? height : 0, SLIDE, isFinished => {
            if (isFinished) scheduleOnRN(settle, isClosing)
          }),
        )
        return
      }
      const isFar = Math.abs(translationX) > width / 3 || Math.abs(velocityX) > FLING.horizontal
      const step = translationX < 0 ? 1 : -1
      if (isFar && index + step >= 0 && index + step < count) {
        scheduleOnRN(changeStory, step)
      } else {
        rowX.set(withTiming(index * width, SLIDE))
        scheduleOnRN(resume)
      }
    })

  return {gesture, rowX, fallY, showPage}
}

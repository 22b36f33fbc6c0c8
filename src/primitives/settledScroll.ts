import {useRef, useState} from 'react'
import type {NativeScrollEvent, NativeSyntheticEvent} from 'react-native'
import type {Scrollable, UseSettledScroll} from './settledScroll.types'

/** Within this time after the finger has left, the phone reports whether the content scrolls on. */
const MOMENTUM_WAIT = 60

export const useSettledScroll: UseSettledScroll = ({
  horizontal = false,
  snapTo,
  isPaged = false,
  onSettled,
}) => {
  const [scrollable, setScrollable] = useState<Scrollable | null>(null)
  const restTimer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const axis = horizontal ? 'x' : 'y'
  const snapProp = typeof snapTo === 'number' ? 'snapToInterval' : 'snapToOffsets'

  const rest = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
    clearTimeout(restTimer.current)
    onSettled?.(nativeEvent.contentOffset[axis])
  }

  return {
    scrollProps: {
      ref: setScrollable,
      horizontal,
      ...(snapTo !== undefined && {
        [snapProp]: snapTo,
        snapToEnd: false,
        disableIntervalMomentum: isPaged,
        decelerationRate: 'fast' as const,
      }),
      onScrollEndDrag: event => {
        // React Native clears the event once the handler has returned.
        const {nativeEvent} = event
        clearTimeout(restTimer.current)
        restTimer.current = setTimeout(() => rest({...event, nativeEvent}), MOMENTUM_WAIT)
      },
      onMomentumScrollBegin: () => clearTimeout(restTimer.current),
      onMomentumScrollEnd: rest,
    },
    isReady: scrollable !== null,
    scrollTo: (offset, {isAnimated: animated = true} = {}) => {
      if (scrollable?.scrollToOffset) scrollable.scrollToOffset({offset, animated})
      else scrollable?.scrollTo?.({[axis]: offset, animated})
    },
  }
}

import {useEffectEvent, useLayoutEffect} from 'react'
import {type SharedValue, useAnimatedScrollHandler, useSharedValue} from 'react-native-reanimated'
import {useSettledScroll} from '@/primitives/settledScroll'

/*
 * A tall header lies over the top of a page and closes while the page scrolls. Its animations
 * depend on the scroll offset alone and run in the animations' own runtime.
 */

/** Goes from `start` to `end` while the page scrolls over `distance`, and rests before and after. */
export function clampedInterpolate(
  scrollY: number,
  distance: number,
  [start, end]: [start: number, end: number],
) {
  'worklet'
  const progress = Math.min(Math.max(scrollY / distance, 0), 1)
  return start + (end - start) * progress
}

/** How far each edge of a box moves inwards when the box is scaled about its middle. */
export function getScaleOffset(size: number, scale: number) {
  'worklet'
  return size > 0 ? (size - size * scale) / 2 : 0
}

/**
 * For the animated scroll view under a header that is closed after `distance`. Let go half-way, the
 * page settles where the header is open or closed; beyond that it runs free.
 *
 * Where each tab scrolls for itself, they share one offset: a new tab begins right under the header,
 * however far that is open.
 */
export function useCollapsingScroll(distance: number, sharedScrollY?: SharedValue<number>) {
  const ownScrollY = useSharedValue(0)
  const scrollY = sharedScrollY ?? ownScrollY
  const {scrollProps, scrollTo, isReady} = useSettledScroll({snapTo: [0, distance]})
  const onScroll = useAnimatedScrollHandler(({contentOffset}) => scrollY.set(contentOffset.y))

  const beginUnderHeader = useEffectEvent(() => {
    const start = Math.min(scrollY.get(), distance)
    if (start > 0) scrollTo(start, {isAnimated: false})
  })
  useLayoutEffect(() => {
    if (isReady) beginUnderHeader()
  }, [isReady])

  return {
    scrollY,
    scrollTo,
    scrollProps: {
      ...scrollProps,
      onScroll,
      scrollEventThrottle: 16,
      // The snapping makes it short, and most of the page is below the header.
      decelerationRate: 'normal' as const,
      showsVerticalScrollIndicator: false,
    },
  }
}

import type {RefCallback} from 'react'
import type {ScrollViewProps} from 'react-native'

/** A scroll view or a list, animated or not. */
export interface Scrollable {
  getScrollableNode: () => unknown
  scrollTo?: (place: {x?: number; y?: number; animated?: boolean}) => void
  scrollToOffset?: (place: {offset: number; animated?: boolean}) => void
}

export interface SettledScrollOptions {
  horizontal?: boolean
  /** The distance between the places to stop at, or the places themselves; past the last it runs free. */
  snapTo?: number | number[]
  /** It stops at the next place, however hard the flick. */
  isPaged?: boolean
  /** The content has come to rest, by a finger, a wheel or `scrollTo`. */
  onSettled?: (offset: number) => void
}

export interface SettledScroll {
  /** For the scroll view or the list. */
  scrollProps: Pick<
    ScrollViewProps,
    | 'horizontal'
    | 'snapToInterval'
    | 'snapToOffsets'
    | 'snapToEnd'
    | 'disableIntervalMomentum'
    | 'decelerationRate'
    | 'onScrollEndDrag'
    | 'onMomentumScrollBegin'
    | 'onMomentumScrollEnd'
  > & {ref: RefCallback<Scrollable>}
  /** From then on `scrollTo` works. */
  isReady: boolean
  scrollTo: (offset: number, options?: {isAnimated?: boolean}) => void
}

/** Snaps a scroll view and tells when it has come to rest, in the same way everywhere. */
export type UseSettledScroll = (options: SettledScrollOptions) => SettledScroll

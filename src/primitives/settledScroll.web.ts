import {useEffect, useEffectEvent, useRef, useState} from 'react'
import type {Scrollable, UseSettledScroll} from './settledScroll.types'
import {chooseSnapPlace, stayOnPage} from './snapPlaces'

/** A browser doesn't report the end of scrolling. It has ended when this time passes without an event. */
const SILENCE = 120
const TOUCH_ENDS = ['touchend', 'touchcancel']

export const useSettledScroll: UseSettledScroll = ({
  horizontal = false,
  snapTo,
  isPaged = false,
  onSettled,
}) => {
  const [scrollable, setScrollable] = useState<Scrollable | null>(null)
  const node = scrollable?.getScrollableNode() as HTMLElement | undefined
  /** The offset where the last scrolling ended, where a finger let go, or which `scrollTo` was given. */
  const leftAt = useRef(0)
  const edge = horizontal ? 'left' : 'top'
  const getOffset = () => (horizontal ? node?.scrollLeft : node?.scrollTop) ?? 0

  const scrollTo = (offset: number, behavior: ScrollBehavior) =>
    // Not `scrollTo`: React Native puts a function of its own there.
    node?.scroll({[edge]: offset, behavior})

  const rest = useEffectEvent(() => {
    if (!node) return
    const offset = getOffset()
    const end = horizontal
      ? node.scrollWidth - node.clientWidth
      : node.scrollHeight - node.clientHeight
    const reached = isPaged ? stayOnPage(offset, leftAt.current, snapTo) : offset
    const place = Math.min(chooseSnapPlace(reached, leftAt.current, snapTo), end)
    leftAt.current = place
    // When this scrolling ends, `rest` is called again.
    if (Math.abs(place - offset) > 1) scrollTo(place, 'smooth')
    else onSettled?.(place)
  })

  const leave = useEffectEvent(() => {
    leftAt.current = getOffset()
  })

  useEffect(() => {
    if (!node) return
    let timer: ReturnType<typeof setTimeout>
    let isTouched = false
    const wait = () => {
      clearTimeout(timer)
      if (!isTouched) timer = setTimeout(rest, SILENCE)
    }
    const release = ({currentTarget}: Event) => {
      for (const end of TOUCH_ENDS) currentTarget?.removeEventListener(end, release)
      isTouched = false
      leave()
      wait()
    }
    const touch = ({target}: Event) => {
      isTouched = true
      clearTimeout(timer)
      // On the touched element itself: if it is removed meanwhile, its events don't reach the list any more.
      for (const end of TOUCH_ENDS) target?.addEventListener(end, release)
    }
    const listeners = {scroll: wait, touchstart: touch}
    for (const [name, listener] of Object.entries(listeners)) {
      node.addEventListener(name, listener, {passive: true})
    }
    return () => {
      clearTimeout(timer)
      for (const [name, listener] of Object.entries(listeners)) {
        node.removeEventListener(name, listener)
      }
    }
  }, [node])

  return {
    scrollProps: {ref: setScrollable, horizontal},
    isReady: scrollable !== null,
    scrollTo: (offset, {isAnimated = true} = {}) => {
      leftAt.current = offset
      scrollTo(offset, isAnimated ? 'smooth' : 'instant')
    },
  }
}

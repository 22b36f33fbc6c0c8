import {useEffect, useEffectEvent, useRef, useState} from 'react'
import type {Scrollable, UseSettledScroll} from './settledScroll.types'
import {chooseSnapPlace, stayOnPage} from './snapPlaces'

/** A browser reports neither the end of a drag nor that of momentum: silence tells it. */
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
  /** Where it was last at rest, left by a finger or sent to. */
  const leftAt = useRef(0)
  const edge = horizontal ? 'left' : 'top'
  const getOffset = () => (horizontal ? node?.scrollLeft : node?.scrollTop) ?? 0

  const scrollTo = (offset: number, behavior: ScrollBehavior) =>
    // The toolkit puts a scrollTo of its own on the node.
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
    // The way there ends in another rest.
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
      // A picture that is drawn anew under the finger is gone by then, and tells nobody around it.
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

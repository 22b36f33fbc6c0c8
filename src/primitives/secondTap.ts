import {useLayoutEffect, useRef} from 'react'
import {DOUBLE_TAP} from '@/config/doubleTap'

/** How far from the first tap the second one may fall. */
const REACH = 60
/** Who taps much later, say into the PIN after an absence, knows what is there. */
const IMPATIENCE = 3000

let last = {x: 0, y: 0, time: 0}
let changedAt = 0

/** Says that the buttons that are there mean something else now: another scene, step or row has come to the finger. */
export const noteOtherButtons = () => {
  changedAt = Date.now()
}

/**
 * Knows the second tap of a double one when the first has brought a button to that place. It must not book, pay,
 * cancel or delete anything. Elsewhere, and soon there too, a press counts at once.
 */
export function useSecondTap() {
  const appearedAt = useRef(0)
  const isSecondTap = useRef(false)
  useLayoutEffect(() => {
    appearedAt.current = Date.now()
  }, [])

  const noteTouch = (x: number, y: number, time: number) => {
    // A button around this one hears of the same touch.
    const isOther = time !== last.time && time - last.time < IMPATIENCE
    const isNear = Math.hypot(x - last.x, y - last.y) < REACH
    const isNew = Date.now() - Math.max(appearedAt.current, changedAt) < DOUBLE_TAP
    isSecondTap.current = isOther && isNear && isNew
    last = {x, y, time}
  }
  return {isSecondTap, noteTouch}
}

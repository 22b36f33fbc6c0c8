import {useLayoutEffect, useRef} from 'react'
import {DOUBLE_TAP} from '@/config/doubleTap'

/** How far from the first tap the second one may fall. */
const REACH = 60
/** Who taps much later, say into the PIN after an absence, knows what is there. */
const IMPATIENCE = 3000

let last = {x: 0, y: 0, time: 0}
let changedAt = 0
/** When a press counted. */
let pressedAt = Number.NEGATIVE_INFINITY

/** Says that the buttons that are there mean something else now: another scene, step or row has come to the finger. */
export const noteOtherButtons = () => {
  changedAt = performance.now()
}

/**
 * Knows the second tap of a double one when the first has brought a button to that place. It must not book, pay,
 * cancel or delete anything. Elsewhere, and soon there too, a press counts at once.
 */
export function useSecondTap() {
  const appearedAt = useRef(0)
  /** Nothing is known yet of the touch that the next press ends. */
  const isSecond = useRef<boolean>(undefined)
  const toldEarlyAt = useRef(0)
  useLayoutEffect(() => {
    appearedAt.current = performance.now()
  }, [])

  const getNewSince = () => Math.max(appearedAt.current, changedAt)
  const isNew = (time: number) => time - getNewSince() < DOUBLE_TAP

  /** The time of a touch comes from the same clock as `performance.now`. */
  const noteTouch = (x: number, y: number, time: number) => {
    // A button around this one hears of the same touch.
    const isOther = time !== last.time && time - last.time < IMPATIENCE
    const isNear = Math.hypot(x - last.x, y - last.y) < REACH
    // What comes after its press says nothing about the next one.
    isSecond.current = time <= toldEarlyAt.current ? undefined : isOther && isNear && isNew(time)
    last = {x, y, time}
  }

  /** To be asked once for each press. A phone that has much to draw tells of the press first, and then of its touch. */
  const isSecondTap = () => {
    const now = performance.now()
    const pause = getNewSince() - pressedAt
    if (isSecond.current === undefined) toldEarlyAt.current = now
    const answer = isSecond.current ?? (pause >= 0 && pause < IMPATIENCE && isNew(now))
    isSecond.current = undefined
    if (!answer) pressedAt = now
    return answer
  }
  return {isSecondTap, noteTouch}
}

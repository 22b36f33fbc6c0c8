import {useLayoutEffect, useRef} from 'react'
import {DOUBLE_TAP} from '@/config/doubleTap'

/** How far from the first tap the second one may fall. */
const REACH = 60
/** Who taps much later, say into the PIN after an absence, knows what is there. */
const IMPATIENCE = 3000

/** Buttons that have come to the finger together. */
interface Arrival {
  time: number
  /** until they have been on the screen for as long as a double tap takes */
  isNew: boolean
}

let arriving: Arrival | undefined
/** The last one of buttons that were there before. */
let changed: Arrival = {time: 0, isNew: false}
let lastTouch = {x: 0, y: 0, time: 0}
/** When a press counted. */
let pressedAt = Number.NEGATIVE_INFINITY

/**
 * A phone that has much to draw shows the buttons late, and tells late that they were touched. So no clock
 * says how long they have been there: frames wait for the screen, and a timer for the touches before it.
 */
function arrive() {
  if (arriving) return arriving
  const arrival = {time: performance.now(), isNew: true}
  arriving = arrival
  const age = () => {
    arrival.isNew = false
  }
  requestAnimationFrame(() => {
    arriving = undefined
    requestAnimationFrame(() => setTimeout(age, DOUBLE_TAP))
  })
  return arrival
}

/** Says that the buttons that are there mean something else now: another scene, step or row has come to the finger. */
export const noteOtherButtons = () => {
  changed = arrive()
}

/**
 * Knows the second tap of a double one when the first has brought a button to that place. It must not book, pay,
 * cancel or delete anything. Elsewhere, and soon there too, a press counts at once.
 */
export function useSecondTap() {
  const arrival = useRef<Arrival>(changed)
  /** Whether the touch that the next press ends is a second one. Undefined while the phone hasn't told of it. */
  const isSecond = useRef<boolean>(undefined)
  const toldEarlyAt = useRef(0)
  useLayoutEffect(() => {
    arrival.current = arrive()
  }, [])

  const isNew = () => arrival.current.isNew || changed.isNew

  /** The time of a touch comes from the same clock as `performance.now`. */
  const noteTouch = (x: number, y: number, time: number) => {
    // A button around this one hears of the same touch.
    const isOther = time !== lastTouch.time && time - lastTouch.time < IMPATIENCE
    const isNear = Math.hypot(x - lastTouch.x, y - lastTouch.y) < REACH
    // Told after its own press, a touch says nothing about the next one.
    isSecond.current = time <= toldEarlyAt.current ? undefined : isOther && isNear && isNew()
    lastTouch = {x, y, time}
  }

  /** To be asked once for each press. A phone that has much to draw tells of the press first, and then of its touch. */
  const isSecondTap = () => {
    const now = performance.now()
    const pause = Math.max(arrival.current.time, changed.time) - pressedAt
    if (isSecond.current === undefined) toldEarlyAt.current = now
    const answer = isSecond.current ?? (pause >= 0 && pause < IMPATIENCE && isNew())
    isSecond.current = undefined
    if (!answer) pressedAt = now
    return answer
  }
  return {isSecondTap, noteTouch}
}

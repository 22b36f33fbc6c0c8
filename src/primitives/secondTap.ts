import {useLayoutEffect, useRef} from 'react'
import {DOUBLE_TAP} from '@/config/doubleTap'

/** How far from the first tap the second one may fall. */
const REACH = 60
/** Who taps much later, say after a slow answer, has looked. */
const IMPATIENCE = 3000

/** Buttons that have appeared, or have come to mean something else. */
interface Arrival {
  /** the last press before it */
  press: typeof lastPress
  /** until they have been on the screen for as long as a double tap takes */
  isNew: boolean
}

/** The last press that has counted. Nobody has pressed yet. */
let lastPress = {x: Number.NaN, y: Number.NaN, time: Number.NEGATIVE_INFINITY}
let arriving: Arrival | undefined
let otherButtons: Arrival = {press: lastPress, isNew: false}

/** All that comes with one frame arrives together. */
function arrive() {
  if (arriving?.press === lastPress) return arriving
  const arrival = {press: lastPress, isNew: true}
  arriving = arrival
  // No clock says how long they have been seen: a phone that has much to draw shows them late, and tells late of
  // presses. So frames wait for the screen, and a timer for the presses before it.
  requestAnimationFrame(() => {
    arriving = undefined
    requestAnimationFrame(() =>
      setTimeout(() => {
        arrival.isNew = false
      }, DOUBLE_TAP),
    )
  })
  return arrival
}

/** Says that the buttons that are there mean something else now: another scene, step or row has come to the finger. */
export const noteOtherButtons = () => {
  otherButtons = arrive()
}

/**
 * Knows the second tap of a double one when the first has brought a button to that place. It must not book, pay,
 * cancel or delete anything. Elsewhere, and soon there too, a press counts at once.
 */
export function useSecondTap() {
  const ownArrival = useRef(otherButtons)
  useLayoutEffect(() => {
    ownArrival.current = arrive()
  }, [])

  /** Where the button was last touched. */
  const place = useRef({x: Number.NaN, y: Number.NaN})
  /** Whether the finger came down as a second tap: it may stay there until the button isn't new any more. */
  const isSecondTouch = useRef<boolean>(undefined)
  const isTouchLate = useRef(false)

  const isSecond = () => {
    const isBrought = [ownArrival.current, otherButtons].some(
      ({press, isNew}) => isNew && press === lastPress,
    )
    const {x, y} = place.current
    const isElsewhere = Math.hypot(x - lastPress.x, y - lastPress.y) > REACH
    return isBrought && !isElsewhere && performance.now() - lastPress.time < IMPATIENCE
  }

  const noteTouch = (x: number, y: number) => {
    place.current = {x, y}
    isSecondTouch.current = isTouchLate.current ? undefined : isSecond()
    isTouchLate.current = false
  }

  /** To be asked once for each press. */
  const isSecondTap = () => {
    const answer = isSecondTouch.current || isSecond()
    // A phone that has much to draw tells of the press first. Its touch then says nothing about the next one.
    isTouchLate.current = isSecondTouch.current === undefined
    isSecondTouch.current = undefined
    if (!answer) lastPress = {...place.current, time: performance.now()}
    return answer
  }
  return {isSecondTap, noteTouch}
}

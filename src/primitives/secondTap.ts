import {useLayoutEffect, useRef} from 'react'
import {DOUBLE_TAP} from '@/config/doubleTap'

/** How far from the first tap the second one may fall. */
const REACH = 60
/** A tap that comes later than this, for instance after a slow answer, is no second tap. */
const IMPATIENCE = 3000

/** Buttons that have appeared, or have come to mean something else. */
interface Arrival {
  /** the last press before it */
  press: typeof lastPress
  /** until they have been on the screen for as long as a double tap takes */
  isNew: boolean
  /** Whoever goes on tapping hasn't looked yet, and a window may ask whether to delete something. */
  isWindow?: boolean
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
  // Time alone doesn't tell how long the buttons have been seen: a slow phone shows them late and reports
  // presses late. So two frames wait until they are shown, and the timer runs after earlier presses.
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

/** To be called when the buttons on the screen mean something else, such as another scene, step or row. */
export const noteOtherButtons = () => {
  otherButtons = arrive()
}

/** To be called when a window opens over the buttons. */
export const noteWindow = () => {
  otherButtons = arrive()
  otherButtons.isWindow = true
}

/**
 * Recognises the second tap of a double tap when the first has brought a new button to that place. That tap
 * must not book, pay, cancel or delete anything. All other presses count at once.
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
    // A slow phone reports the press before its touch. That touch then says nothing about the next press.
    isTouchLate.current = isSecondTouch.current === undefined
    isSecondTouch.current = undefined
    if (!answer) lastPress = {...place.current, time: performance.now()}
    else if (otherButtons.isWindow && otherButtons.press === lastPress) {
      lastPress.time = performance.now()
      noteWindow()
    }
    return answer
  }
  return {isSecondTap, noteTouch}
}

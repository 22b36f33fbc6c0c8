/** The gestures that lie on views, and how they tell the app and its animations what a finger does. */
import type {View} from '../screen/tree'
import {tellApp} from './globals'
import {host} from './host'
import {playModule} from './modules'
import {tellAnimations} from './reanimated'
import {whenRendered} from './tree'
import {addToUi} from './worklets'

export const UNDETERMINED = 0
export const FAILED = 1
export const BEGAN = 2
export const ACTIVE = 4
export const END = 5

/** Whom a gesture tells: a worklet, or one of the ways to the app's code. */
const FOR_WORKLET = 1

type Config = {
  enabled?: boolean
  needsPointerData?: boolean
  numberOfTaps?: number
  minDist?: number
} & Partial<Record<`${'active' | 'fail'}Offset${'X' | 'Y'}${'Start' | 'End'}`, number>>

export type Gesture = {
  id: number
  name: string
  config: Config
  tag?: number
  listener?: number
  state: number
}

/** Where the finger is, and how far it has come. */
export type Finger = {
  x: number
  y: number
  absoluteX: number
  absoluteY: number
  translationX: number
  translationY: number
  velocityX: number
  velocityY: number
}

const gestures = new Map<number, Gesture>()
let finger: Finger

/** The gesture system's button is no usual view: its Kotlin knows a border all around, and no clipping. */
const NOT_DRAWN = /^(border(Top|Right|Bottom|Left)Width|boxShadow|overflow)$/
whenRendered(/^RNGestureHandlerButton$/, ({props}) => {
  const lost = Object.keys(props).filter(name => NOT_DRAWN.test(name) && props[name])
  if (lost.length) host.fault(`A button doesn’t show ${lost.join(' and ')}: style a view within it`)

  // A finger that moves by a hair must still be within 8 points, or the button lets go.
  const {hitSlop = 0, accessible, importantForAccessibility} = props
  const reach = typeof hitSlop === 'number' ? [hitSlop] : (Object.values(hitSlop) as number[])
  if (Math.max(...reach) > 8)
    host.fault('A press is lost when the finger moves: use reach() for a hitSlop above 8')
  if (accessible === false && importantForAccessibility === 'auto') {
    host.fault('The screen reader stops at a button that isn’t accessible')
  }
})

export const gesturesOn = ({tag}: View) =>
  [...gestures.values()].filter(gesture => gesture.tag === tag && gesture.config.enabled !== false)

export function moveFinger(place: Finger) {
  finger = place
}

function tell(gesture: Gesture, event: string, details: object) {
  const body = {handlerTag: gesture.id, state: gesture.state, pointerType: 0, ...details}
  if (gesture.listener === FOR_WORKLET) tellAnimations(event, gesture.tag as number, body)
  else tellApp(event, body)
}

const place = () => ({...finger, numberOfPointers: 1, pointerInside: true})

export function turnTo(gesture: Gesture, state: number) {
  const oldState = gesture.state
  if (state === oldState) return
  gesture.state = state
  tell(gesture, 'onGestureHandlerStateChange', {...place(), oldState})
  if (state === FAILED || state === END) gesture.state = UNDETERMINED
}

export const goOn = (gesture: Gesture) => tell(gesture, 'onGestureHandlerEvent', place())

const EVENT_TYPES = {down: 1, move: 2, up: 3, cancelled: 4}
/** Some gestures decide by themselves what a finger means. */
export function tellTouch(gesture: Gesture, kind: keyof typeof EVENT_TYPES) {
  if (!gesture.config.needsPointerData) return
  const touches = [{id: 0, ...finger}]
  tell(gesture, 'onGestureHandlerEvent', {
    eventType: EVENT_TYPES[kind],
    numberOfTouches: kind === 'up' ? 0 : 1,
    changedTouches: touches,
    allTouches: touches,
  })
}

playModule('RNGestureHandlerModule', {
  install: () => true,
  createGestureHandler: (name: string, id: number, config: Config) =>
    void gestures.set(id, {id, name, config, state: UNDETERMINED}),
  attachGestureHandler: (id: number, tag: number, listener: number) =>
    void Object.assign(gestures.get(id) ?? {}, {tag, listener}),
  updateGestureHandler: (id: number, config: Config) =>
    void Object.assign(gestures.get(id) ?? {}, {config}),
  dropGestureHandler: (id: number) => void gestures.delete(id),
  flushOperations() {},
  handleSetJSResponder() {},
  handleClearJSResponder() {},
})

addToUi({
  _setGestureState(id: number, state: number) {
    const gesture = gestures.get(id)
    if (gesture) turnTo(gesture, state)
  },
})

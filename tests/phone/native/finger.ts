/** A finger on the screen: who gets to know of it, in the order that a phone keeps. */
import type {View} from '../screen/tree'
import {
  ACTIVE,
  BEGAN,
  END,
  FAILED,
  type Gesture,
  gesturesOn,
  goOn,
  moveFinger,
  tellTouch,
  turnTo,
} from './gestures'
import {host, setTimer} from './host'
import {beginDrag, endDrag, isScrollable, scrollBy} from './scroll'
import {boxOf, fire, viewOf} from './tree'
import {world} from './world'

type Touch = {
  /** what lies under the finger, the innermost first */
  views: View[]
  gestures: Gesture[]
  from: {x: number; y: number}
  by: {x: number; y: number}
  /** the gesture or list that alone follows the finger from now on */
  taker?: Gesture | View
  isAppInformed: boolean
}
let touch: Touch | undefined

/** A finger that moves less than this hasn't moved. */
const SLOP = 8

function tellApp({views, from, by}: Touch, event: string) {
  const [target] = views
  const [pageX, pageY] = [from.x + by.x, from.y + by.y]
  const {pageX: left, pageY: top} = boxOf(target)
  const point = {
    identifier: 0,
    target: target?.tag,
    pageX,
    pageY,
    locationX: pageX - left,
    locationY: pageY - top,
    timestamp: host.clock.uptime(),
    force: 1,
  }
  const touches = event === 'topTouchEnd' || event === 'topTouchCancel' ? [] : [point]
  const tell = () =>
    fire(target, event, {...point, touches, changedTouches: [point], targetTouches: touches})
  if (world.isRendering) setTimer(tell, 16)
  else tell()
}

function place({views, from, by}: Touch) {
  const [absoluteX, absoluteY] = [from.x + by.x, from.y + by.y]
  const {pageX, pageY} = boxOf(views[0])
  moveFinger({
    x: absoluteX - pageX,
    y: absoluteY - pageY,
    absoluteX,
    absoluteY,
    translationX: by.x,
    translationY: by.y,
    velocityX: by.x * 10,
    velocityY: by.y * 10,
  })
}

/** The finger comes down. `views` is what lies there, the innermost first. */
export function touchDown(views: View[], x: number, y: number) {
  touch = {
    views,
    gestures: views.flatMap(gesturesOn),
    from: {x, y},
    by: {x: 0, y: 0},
    isAppInformed: true,
  }
  place(touch)
  tellApp(touch, 'topTouchStart')
  for (const gesture of touch.gestures) {
    tellTouch(gesture, 'down')
    // A gesture that decides by itself may have begun already.
    if (gesture.name !== 'ManualGestureHandler' && !gesture.state) turnTo(gesture, BEGAN)
  }
}

/** Gives the finger to one gesture or list; all other gestures fail. */
function take(taker: Gesture | View) {
  if (!touch) return
  touch.taker = taker
  for (const gesture of touch.gestures) {
    if (gesture !== taker && gesture.name !== 'ManualGestureHandler') turnTo(gesture, FAILED)
  }
  if (touch.isAppInformed) tellApp(touch, 'topTouchCancel')
  touch.isAppInformed = false
}

const isBeyond = (way: number, start?: number, end?: number) =>
  (start !== undefined && way < start) || (end !== undefined && way > end)

function takesWay({name, config}: Gesture, {x, y}: {x: number; y: number}) {
  if (name !== 'PanGestureHandler') return false
  const {activeOffsetXStart, activeOffsetXEnd, activeOffsetYStart, activeOffsetYEnd} = config
  const {failOffsetXStart, failOffsetXEnd, failOffsetYStart, failOffsetYEnd} = config
  const hasFailed =
    isBeyond(x, failOffsetXStart, failOffsetXEnd) || isBeyond(y, failOffsetYStart, failOffsetYEnd)
  const offsets = [activeOffsetXStart, activeOffsetXEnd, activeOffsetYStart, activeOffsetYEnd]
  const isFarEnough = offsets.every(offset => offset === undefined)
    ? Math.hypot(x, y) >= (config.minDist ?? SLOP)
    : isBeyond(x, activeOffsetXStart, activeOffsetXEnd) ||
      isBeyond(y, activeOffsetYStart, activeOffsetYEnd)
  return !hasFailed && isFarEnough
}

/** The innermost gesture or list that can follow the finger gets it. */
function findTaker({views, by}: Touch) {
  for (const view of views) {
    const gesture = gesturesOn(view).find(gesture => takesWay(gesture, by))
    if (gesture) return gesture
    if (isScrollable(view) && Math.hypot(by.x, by.y) >= SLOP) {
      if (scrollBy(view, {x: -by.x, y: -by.y})) return view
    }
  }
  return undefined
}

export function moveBy(x: number, y: number) {
  if (!touch) return
  touch.by = {x: touch.by.x + x, y: touch.by.y + y}
  place(touch)
  for (const gesture of touch.gestures) tellTouch(gesture, 'move')
  const {taker} = touch
  if (taker && 'config' in taker) goOn(taker)
  else if (taker) scrollBy(taker, {x: -x, y: -y})
  else {
    if (touch.isAppInformed) tellApp(touch, 'topTouchMove')
    const found = findTaker(touch)
    if (!found) return
    take(found)
    if ('config' in found) turnTo(found, ACTIVE)
    else beginDrag(found)
  }
}

/** Taps that follow one another within this time count together. */
const BETWEEN_TAPS = 500
const taps = new Map<Gesture, {count: number; time: number}>()

function countTap(gesture: Gesture) {
  const time = host.clock.uptime()
  const last = taps.get(gesture)
  const count = last && time - last.time < BETWEEN_TAPS ? last.count + 1 : 1
  taps.set(gesture, {count, time})
  return count
}

export const isButton = ({name, tag}: Gesture) =>
  name === 'NativeViewGestureHandler' && viewOf(tag)?.viewName === 'RNGestureHandlerButton'

const takesTap = (gesture: Gesture) =>
  isButton(gesture) ||
  (gesture.name === 'TapGestureHandler' && countTap(gesture) === (gesture.config.numberOfTaps ?? 1))

export function liftUp() {
  if (!touch) return
  const {taker, gestures} = touch
  for (const gesture of gestures) tellTouch(gesture, 'up')
  if (taker && 'config' in taker) turnTo(taker, END)
  else if (taker) endDrag(taker)
  else {
    const tapped = gestures.find(takesTap)
    if (tapped) {
      take(tapped)
      turnTo(tapped, ACTIVE)
      turnTo(tapped, END)
    }
    for (const gesture of gestures) if (gesture.state === BEGAN) turnTo(gesture, FAILED)
  }
  if (touch.isAppInformed) tellApp(touch, 'topTouchEnd')
  touch = undefined
}

/** The animation library's native half: moves views, and hands their events to animations. */
import type {View} from '../screen/tree'
import {host} from './host'
import {playModule} from './modules'
import {beforeRendering, boxOf, change, dispatchCommand, onEvent, takeBack, viewOf} from './tree'
import {addToUi, runInUi, unpackInUi} from './worklets'
import {world} from './world'

type Handler = {event: string; tag: number; handle: (time: number, event: object) => unknown}
const handlers = new Map<number, Handler>()
let lastId = 0

/** An event goes to animations first. -1 stands for any view. */
export function tellAnimations(event: string, tag: number, body: object) {
  for (const handler of [...handlers.values()]) {
    if (handler.event !== event || (handler.tag !== tag && handler.tag !== -1)) continue
    runInUi(() => handler.handle(host.clock.uptime(), {...body, eventName: event}))
  }
}
onEvent((view, event, body) => tellAnimations(event.replace(/^top/, 'on'), view.tag, body))

const unplayed = Object.fromEntries(
  // Animations of a view's coming and going, and those written as styles: the view is where it ends.
  [
    'configureLayoutAnimationBatch',
    'setShouldAnimateExitingForTag',
    'registerCSSKeyframes',
    'unregisterCSSKeyframes',
    'applyCSSAnimations',
    'unregisterCSSAnimations',
    'runCSSTransition',
    'unregisterCSSTransition',
    'registerPseudoStyles',
    'unregisterPseudoStyles',
    'markNodeAsRemovable',
    'unmarkNodeAsRemovable',
    'setDynamicFeatureFlag',
    'setViewStyle',
    'unregisterSensor',
    'unsubscribeFromKeyboardEvents',
  ].map(name => [name, () => {}]),
)

type Update = {shadowNodeWrapper: View; updates: Record<string, unknown>}

/** What animations have set on each view. It replaces the app's own values until the app knows of it. */
type End = {props: Record<string, unknown>; time: number; isTold?: boolean; isOver?: boolean}
const ends = new Map<number, End>()

function getSettledUpdates() {
  const now = host.clock.uptime()
  for (const end of ends.values()) end.isOver = end.isTold
  const settled = [...ends].filter(([, {isOver, time}]) => !isOver && time < now - 1000)
  return settled.map(([viewTag, end]) => {
    end.isTold = true
    return {viewTag, styleProps: {...end.props}}
  })
}

beforeRendering(() => {
  for (const [tag, {isOver, props}] of ends) {
    if (!isOver) continue
    takeBack(tag, Object.keys(props))
    ends.delete(tag)
  }
})

playModule('ReanimatedModule', {
  installTurboModule() {
    Object.assign(globalThis, {
      _REANIMATED_IS_REDUCED_MOTION: !world.hasAnimations,
      __reanimatedModuleProxy: {
        ...unplayed,
        getStaticFeatureFlag: (name: string) => !!host.workletFlags[name],
        registerEventHandler(packed: object, event: string, tag: number) {
          const handle = unpackInUi(packed) as Handler['handle']
          handlers.set(++lastId, {event, tag, handle})
          return lastId
        },
        unregisterEventHandler: (id: number) => void handlers.delete(id),
        registerSensor: () => -1,
        subscribeForKeyboardEvents: () => 1,
        getSettledUpdates,
      },
    })
    addToUi({
      _updateProps(operations: Update[]) {
        for (const {shadowNodeWrapper: view, updates} of operations) {
          change(view, updates)
          const props = {...ends.get(view.tag)?.props, ...updates}
          ends.set(view.tag, {props, time: host.clock.uptime()})
        }
      },
      _measure: boxOf,
      _dispatchCommand: dispatchCommand,
      _getAnimationTimestamp: host.clock.uptime,
      _obtainProp: (view: View, name: string) => String(viewOf(view.tag)?.props[name]),
      _maybeFlushUIUpdatesQueue() {},
      _notifyAboutProgress() {},
      _notifyAboutEnd() {},
    })
    return true
  },
})

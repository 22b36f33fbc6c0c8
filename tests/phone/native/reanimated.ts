/** The animation library's native half: moves views, and hands their events to animations. */
import type {View} from '../screen/tree'
import {host} from './host'
import {playModule} from './modules'
import {boxOf, change, dispatchCommand, onEvent, viewOf} from './tree'
import {addToUi, runInUi, unpackInUi} from './worklets'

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

playModule('ReanimatedModule', {
  installTurboModule() {
    Object.assign(globalThis, {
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
        getSettledUpdates: () => [],
      },
    })
    addToUi({
      _updateProps(operations: Update[]) {
        for (const {shadowNodeWrapper, updates} of operations) change(shadowNodeWrapper, updates)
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

/** What React Native's C++ puts into the app's global scope before the first line of the app runs. */
import {host, setTimer} from './host'
import {world} from './world'

const {clock} = host
const turnIntoDate = (given: unknown[]) => (given.length ? given : [clock.now()])

/** The app reads the phone's time, not the machine's. */
const PhoneDate = new Proxy(Date, {
  construct: (target, given, newTarget) =>
    Reflect.construct(target, turnIntoDate(given), newTarget),
  apply: () => new PhoneDate().toString(),
})
Date.now = clock.now

type Callable = {
  RCTDeviceEventEmitter?: () => {
    emit: (event: string, body: unknown) => void
    listenerCount: (event: string) => number
  }
  AppRegistry?: () => {runApplication: (name: string, settings: object) => void}
}
const callables: Callable = {}

/** Tells the app what happened on the phone. */
export const tellApp = (event: string, body: unknown) =>
  callables.RCTDeviceEventEmitter?.().emit(event, body)

/** These numbers grow when a listener is never removed. */
export const countListeners = () =>
  ['appStateDidChange', 'hardwareBackPress', 'appearanceChanged', 'keyboardDidHide'].map(event =>
    callables.RCTDeviceEventEmitter?.().listenerCount(event),
  )

/** Renders the app, each time as a tree with a number of its own. */
export const startRendering = (rootTag: number) =>
  callables.AppRegistry?.().runApplication('main', {rootTag, initialProps: {}, fabric: true})
export const stopRendering = (rootTag: number) =>
  (globalThis as unknown as {RN$stopSurface: (rootTag: number) => void}).RN$stopSurface(rootTag)

type Work = (...given: unknown[]) => void

/** While another app lies in front the app's timers stand still. What was due meanwhile comes with the return. */
const due = new Map<number, () => void>()
let isAsleep = false

export function letTimersSleep(isToSleep: boolean) {
  isAsleep = isToSleep
  if (isAsleep) return
  const waiting = [...due.values()]
  due.clear()
  setTimer(() => {
    for (const work of waiting) work()
  }, 16)
}

function startTimer(start: typeof clock.setTimeout, work: () => void, time?: number) {
  const id = start(() => (isAsleep ? void due.set(id, work) : work()), time)
  return id
}

function clearTimer(id: number) {
  due.delete(id)
  clock.clearTimer(id)
}

Object.assign(globalThis, {
  Date: PhoneDate,
  global: globalThis,
  callable: callables,
  RN$Bridgeless: true,
  HermesInternal: {
    hasPromise: () => true,
    enablePromiseRejectionTracker() {},
    getRuntimeProperties: () => ({}),
  },
  performance: {now: clock.uptime, mark() {}, measure() {}, clearMarks() {}, clearMeasures() {}},
  nativePerformanceNow: clock.uptime,
  nativeLoggingHook(message: string, level: number) {
    if (level > 1) host.note('log', message)
  },
  setTimeout: (work: Work, time: number, ...given: unknown[]) =>
    startTimer(clock.setTimeout, () => work(...given), time),
  setInterval: (work: Work, time: number, ...given: unknown[]) =>
    startTimer(clock.setInterval, () => work(...given), time),
  clearTimeout: clearTimer,
  clearInterval: clearTimer,
  requestAnimationFrame: (callback: (time: number) => void) =>
    startTimer(clock.setTimeout, () => callback(clock.uptime()), world.isRendering ? 300 : 16),
  cancelAnimationFrame: clearTimer,
  RN$registerCallableModule(name: keyof Callable, make: () => never) {
    callables[name] = make
  },
  RN$registerExceptionListener() {},
  RN$notifyOfFatalException: (error: Error) => host.fault('The app was closed', error),
  RN$handleException(error: Error & {isComponentError?: boolean}, isFatal: boolean) {
    if (isFatal) host.fault('The app was closed', error)
    else if (error.isComponentError) host.fault('A part of the app can’t be rendered', error)
    return isFatal
  },
  __nativeComponentRegistry__hasComponent: () => true,
})

/** What the toolkit's C++ puts into the app's global scope before the first line of the app runs. */
import {host, setTimer} from './host'

const {clock} = host
const turnIntoDate = (given: unknown[]) => (given.length ? given : [clock.now()])

/** The app reads the phone's time, not the machine's. */
const PhoneDate = new Proxy(Date, {
  construct: (target, given, newTarget) =>
    Reflect.construct(target, turnIntoDate(given), newTarget),
  apply: () => new PhoneDate().toString(),
})
Date.now = clock.now

type Callable = {[name: string]: () => {emit: (event: string, body: unknown) => void}}
const callables: Callable = {}

/** Tells the app what happened on the phone. */
export const tellApp = (event: string, body: unknown) =>
  callables.RCTDeviceEventEmitter?.().emit(event, body)

type Work = (...given: unknown[]) => void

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
    setTimer(() => work(...given), time),
  setInterval: (work: Work, time: number, ...given: unknown[]) =>
    clock.setInterval(() => work(...given), time),
  clearTimeout: clock.clearTimer,
  clearInterval: clock.clearTimer,
  requestAnimationFrame: (draw: (time: number) => void) => setTimer(() => draw(clock.uptime()), 16),
  cancelAnimationFrame: clock.clearTimer,
  RN$registerCallableModule(name: string, make: Callable[string]) {
    callables[name] = make
  },
  RN$registerExceptionListener() {},
  RN$notifyOfFatalException: (error: Error) => host.fault('The app was closed', error),
  RN$handleException(error: Error & {isComponentError?: boolean}, isFatal: boolean) {
    if (isFatal) host.fault('The app was closed', error)
    else if (error.isComponentError) host.fault('A part of the app can’t be drawn', error)
    return isFatal
  },
  __nativeComponentRegistry__hasComponent: () => true,
})

/**
 * Animations and gestures run apart from the app's code, in a runtime of their own. This plays the way
 * between the two as the package's C++ does: a value is packed on one side and made anew on the other. A
 * function that is no worklet can only be called on the app's side; there it throws, as on a phone, where
 * that ends the app.
 */
import {host} from './host'
import {playModule} from './modules'

// biome-ignore lint/suspicious/noExplicitAny: the global scope of another context.
export type Runtime = Record<string, any>
type Make = (runtime: Runtime) => unknown
type Packed = object | undefined
type Work = (...given: unknown[]) => unknown

const appRuntime: Runtime = globalThis
const uiRuntime: Runtime = host.openRuntime()

const makers = new WeakMap<object, Make>()

function pack(make: Make) {
  const packed = {__serializableRef: true}
  makers.set(packed, make)
  return packed
}

function unpack(packed: Packed, runtime: Runtime) {
  if (packed === undefined) return undefined
  const make = makers.get(packed)
  if (!make) throw new Error('[Worklets] The value was not packed for another runtime')
  return make(runtime)
}

/** What lives on the other side stays the same when it is asked for again. */
function once(make: Make): Make {
  const made = new Map<Runtime, unknown>()
  return runtime => {
    if (!made.has(runtime)) made.set(runtime, make(runtime))
    return made.get(runtime)
  }
}

const makeObject =
  (packed: Record<string, Packed>): Make =>
  runtime => {
    const object = new runtime.Object()
    for (const [key, value] of Object.entries(packed)) object[key] = unpack(value, runtime)
    return object
  }
const makeArray =
  (packed: Packed[]): Make =>
  runtime =>
    runtime.Array.from(packed, (value: Packed) => unpack(value, runtime))
const makeUnpacked =
  (packed: Record<string, Packed>): Make =>
  runtime =>
    runtime.__valueUnpacker(makeObject(packed)(runtime))

function packFunction(work: Work, name?: string) {
  const make: Make = runtime => {
    if (runtime === appRuntime) return work
    const guard = runtime.__remoteFunctionUnpacker(name || work.name)
    makers.set(guard, make)
    return guard
  }
  return pack(make)
}

/** A value that lives in the animations' runtime; the app's side holds a remote control of it. */
function packShared(initial: Packed, decorateHost: Packed, decorateGuest: Packed) {
  const makeHost = once(runtime =>
    runtime.__shareableHostUnpacker(unpack(initial, runtime), unpack(decorateHost, runtime)),
  )
  const make: Make = runtime =>
    runtime === uiRuntime
      ? makeHost(runtime)
      : runtime.__shareableGuestUnpacker(UI_ID, pack(make), unpack(decorateGuest, runtime))
  return pack(make)
}

/** A value that both sides read and write directly. */
const cells = new WeakMap<Make, {value: Packed}>()
function packCell(value: Packed) {
  const make: Make = runtime => runtime.__synchronizableUnpacker(pack(make))
  cells.set(make, {value})
  return pack(make)
}
const cellOf = (packed: object) => cells.get(makers.get(packed) as Make) as {value: Packed}

/** As the package's `makeSerializableClone` does, for what comes from an animation. */
function packAny(value: unknown) {
  if (typeof value === 'function') {
    throw new Error('[Worklets] Cloning remote functions from Worklet Runtimes isn’t available')
  }
  if (typeof value !== 'object' || value === null) return pack(() => value)
  const object = value as Record<string, Packed>
  if (object.__workletHash !== undefined || object.__init !== undefined) {
    return pack(makeUnpacked(object))
  }
  return pack(makeObject(object))
}

const UI_ID = 1

/** A crash of an animation is a crash of the app. */
export function runInUi(work: () => unknown) {
  try {
    return work()
  } catch (error) {
    host.fault('An animation closed the app', error)
    return undefined
  }
}

const runAndFlush = (works: Work[]) =>
  runInUi(() => {
    for (const work of works) work()
    uiRuntime.__callMicrotasks?.()
  })

const createProxy = (runtime: Runtime) => ({
  loadUnpackers(...unpackers: string[]) {
    // Code, place and source map of each.
    for (const code of unpackers.filter((_, index) => index % 3 === 0)) {
      uiRuntime.eval(`(${code})`)()
    }
  },
  createSerializableString: (value: string) => pack(() => value),
  createSerializableNumber: (value: number) => pack(() => value),
  createSerializableBoolean: (value: boolean) => pack(() => value),
  createSerializableBigInt: (value: bigint) => pack(() => value),
  createSerializableUndefined: () => pack(() => undefined),
  createSerializableNull: () => pack(() => null),
  createSerializableObject: (packed: Record<string, Packed>, isKept: boolean) =>
    pack(isKept ? once(makeObject(packed)) : makeObject(packed)),
  createSerializableArray: (packed: Packed[], isKept?: boolean) =>
    pack(isKept ? once(makeArray(packed)) : makeArray(packed)),
  createSerializableHostObject: (object: object) => pack(() => object),
  createSerializableMap: (keys: Packed[], values: Packed[]) =>
    pack(
      into =>
        new into.Map(keys.map((key, index) => [unpack(key, into), unpack(values[index], into)])),
    ),
  createSerializableSet: (packed: Packed[]) => pack(into => new into.Set(makeArray(packed)(into))),
  createSerializableRegExp: (pattern: string, flags: string) =>
    pack(into => new into.RegExp(pattern, flags)),
  createSerializableError: (name: string, message: string, stack?: string) =>
    pack(into => Object.assign(new into.Error(message), {name, stack})),
  createSerializableInitializer: (packed: Record<string, Packed>) =>
    pack(once(makeUnpacked(packed))),
  createSerializableWorklet: (packed: Record<string, Packed>) => pack(once(makeUnpacked(packed))),
  createSerializableNonWorkletFunction: packFunction,
  createSerializableLEGACY: packAny,
  createShareable: (
    _runtimeId: number,
    initial: Packed,
    _isAtOnce: boolean,
    decorateHost: Packed,
    decorateGuest: Packed,
  ) => packShared(initial, decorateHost, decorateGuest),
  createSynchronizable: packCell,
  synchronizableGetDirty: (cell: object) => unpack(cellOf(cell).value, runtime),
  synchronizableGetBlocking: (cell: object) => unpack(cellOf(cell).value, runtime),
  synchronizableSetBlocking(cell: object, value: Packed) {
    cellOf(cell).value = value
  },
  synchronizableLock() {},
  synchronizableUnlock() {},
  scheduleOnRN(work: object, given: Packed) {
    host.runSoon(() =>
      (unpack(work, appRuntime) as Work)(...((unpack(given, appRuntime) ?? []) as unknown[])),
    )
  },
  scheduleOnUI: (works: Packed) =>
    host.runSoon(() => runAndFlush(unpack(works, uiRuntime) as Work[])),
  scheduleOnRuntimeWithId: (_id: number, work: Packed) =>
    host.runSoon(() => runAndFlush([unpack(work, uiRuntime) as Work])),
  runOnUISync: (work: Packed) => unpack((unpack(work, uiRuntime) as Work)() as Packed, runtime),
  runOnRuntimeSyncWithId: (_id: number, work: Packed) =>
    unpack((unpack(work, uiRuntime) as Work)() as Packed, runtime),
  handlePromise(settle: object, value: Packed) {
    host.runSoon(() => (unpack(settle, appRuntime) as Work)(unpack(value, appRuntime)))
  },
  reportFatalErrorOnJS: (message: string, stack: string) =>
    host.fault('An animation closed the app', {message, stack}),
  getStaticFeatureFlag: (name: string) => !!host.workletFlags[name],
  setDynamicFeatureFlag() {},
  getUIRuntimeHolder: () => ({}),
  getUISchedulerHolder: () => ({}),
})

/** The package asks for some of them under another name there. */
function underscored(proxy: Record<string, unknown>) {
  const names = Object.keys(proxy).filter(name => name.startsWith('createSerializable'))
  return Object.fromEntries(names.map(name => [`_${name}`, proxy[name]]))
}

playModule('WorkletsModule', {
  installTurboModule() {
    appRuntime.__workletsModuleProxy = createProxy(appRuntime)
    const proxy = createProxy(uiRuntime)
    Object.assign(uiRuntime, underscored(proxy), {
      global: uiRuntime,
      _WORKLET: true,
      __RUNTIME_KIND: 2,
      __RUNTIME_NAME: 'UI',
      __DEV__: false,
      __workletsModuleProxy: proxy,
      _toString: String,
      _createSerializableSynchronizable: (cell: object) => pack(makers.get(cell) as Make),
      performance: {now: host.clock.uptime},
      __nativeRequestAnimationFrame: (callback: (time: number) => void) =>
        host.clock.onFrame(() => runInUi(() => callback(host.clock.uptime()))),
    })
    return true
  },
  start() {},
})

/** For what another package adds to the animations' runtime. */
export const addToUi = (members: object) => Object.assign(uiRuntime, members)
export const unpackInUi = (packed: object) => unpack(packed, uiRuntime) as Work

/** Gives the app Expo's native modules. They can do what their Kotlin can, and no more. */
import {host} from './host'
import {type Members, unplayed} from './modules'

type Listener = (...body: unknown[]) => void

export class EventEmitter {
  #listeners = new Map<string, Set<Listener>>()
  addListener(event: string, listener: Listener) {
    const listeners = this.#listeners.get(event) ?? new Set()
    this.#listeners.set(event, listeners.add(listener))
    return {remove: () => this.removeListener(event, listener)}
  }
  removeListener(event: string, listener: Listener) {
    this.#listeners.get(event)?.delete(listener)
  }
  removeAllListeners(event: string) {
    this.#listeners.delete(event)
  }
  emit(event: string, ...body: unknown[]) {
    for (const listener of [...(this.#listeners.get(event) ?? [])]) listener(...body)
  }
  listenerCount(event: string) {
    return this.#listeners.get(event)?.size ?? 0
  }
}
export class SharedObject extends EventEmitter {
  release() {}
}
export class SharedRef extends SharedObject {
  nativeRefType = 'unknown'
}
export class NativeModule extends EventEmitter {}

type Play = {members: Members; views: Record<string, Members>}
const expoPlays = new Map<string, Play>()
const expoModules = new Map<string, NativeModule | undefined>()

/** An Expo module. Its functions must have the names that its Kotlin gives them. */
export function playExpoModule(
  name: string,
  members: Members,
  views: Record<string, Members> = {},
) {
  const definition = host.expoModules[name]
  if (!definition) throw new Error(`No installed package has the Expo module ${name}`)
  for (const [key, member] of Object.entries(members)) {
    const isClass = typeof member === 'function' && /^class\b/.test(String(member))
    if (typeof member === 'function' && !isClass && !definition.functions[key]) {
      throw new Error(`${name} has no function ${key} in its Kotlin`)
    }
  }
  expoPlays.set(name, {members, views})
}

/** Refuses a wrong number of arguments, as Expo does. */
function toNativeFunction(name: string, key: string, play: unknown) {
  const [least, most] = host.expoModules[name]?.functions[key] ?? [0, 0]
  return (...given: unknown[]) => {
    if (given.length < least || given.length > most) {
      const text = `${name}.${key} takes ${least} to ${most} arguments and got ${given.length}`
      host.fault(text)
      throw new Error(text)
    }
    return typeof play === 'function' ? play(...given) : unplayed(`${name}.${key}`)()
  }
}

function makeExpoModule(name: string) {
  const definition = host.expoModules[name]
  if (!definition) return undefined
  const {members, views} = expoPlays.get(name) ?? {members: {}, views: {}}
  const module = new NativeModule()
  // The packages extend all these classes as soon as they are loaded.
  const classes = definition.classes.map(key => [key, class extends SharedObject {}])
  Object.assign(module, Object.fromEntries(classes))
  Object.defineProperties(module, Object.getOwnPropertyDescriptors(members))
  const functions = Object.keys(definition.functions).map(key => [
    key,
    toNativeFunction(name, key, members[key]),
  ])
  const viewPrototypes = Object.entries(definition.views).map(([view, {functions}]) => [
    view ? `${name}_${view}` : name,
    Object.fromEntries(functions.map(key => [key, views[view]?.[key]])),
  ])
  return Object.assign(module, Object.fromEntries(functions), {
    __expo_module_name__: name,
    ViewPrototypes: Object.fromEntries(viewPrototypes),
  })
}

export function getExpoModule(name: string) {
  if (!expoModules.has(name)) expoModules.set(name, makeExpoModule(name))
  return expoModules.get(name)
}

/** Which properties and events a view has; React Native drops all others. */
function getViewConfig(module: string, view = '') {
  const views = host.expoModules[module]?.views
  // A module's first view has a name too.
  const definition = views?.[view] ?? views?.['']
  if (!definition) return null
  const toNativeName = (event: string) => event.replace(/^on(.)/, (_, first) => `top${first}`)
  return {
    validAttributes: Object.fromEntries(definition.props.map(name => [name, true])),
    directEventTypes: Object.fromEntries(
      definition.events.map(event => [toNativeName(event), {registrationName: event}]),
    ),
  }
}

Object.assign(globalThis, {
  expo: {
    modules: new Proxy(
      {},
      {
        get: (_, name) => (typeof name === 'string' ? getExpoModule(name) : undefined),
        has: (_, name) => String(name) in host.expoModules,
        ownKeys: () => Object.keys(host.expoModules),
        getOwnPropertyDescriptor: () => ({enumerable: true, configurable: true}),
      },
    ),
    EventEmitter,
    SharedObject,
    SharedRef,
    NativeModule,
    getViewConfig,
    uuidv4: () => 'uuid',
    uuidv5: () => 'uuid',
    reloadAppAsync: async () => host.note('started anew'),
    expoModulesCoreVersion: {version: '57.0.0', major: 57, minor: 0, patch: 0},
    cacheDir: 'file:///data/cache/',
    documentsDir: 'file:///data/files/',
  },
})

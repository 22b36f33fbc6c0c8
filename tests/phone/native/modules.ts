/**
 * The door through which the app's code reaches native modules; Expo's have their own. A module is played
 * by giving its name and what it has. What isn't simulated is told as a fault, so that nothing is silently
 * answered.
 */
import {host} from './host'

export type Members = Record<string, unknown>

const toolkitModules = new Map<string, Members | null>()

/** Names that the language itself looks for. */
const ASKED_BY_LANGUAGE = /^(then|toJSON|__esModule|\$\$typeof|prototype|constructor)$/

/** How the toolkit says that somebody listens to the module. */
const EMITTER: Members = {addListener() {}, removeListeners() {}}

/** Packages read many members as soon as they are loaded; only a call shows that one is needed. */
export const unplayed = (name: string) => () => {
  host.fault(`${name} isn’t simulated: see tests/phone/native`)
  throw new Error(`${name} isn’t simulated`)
}

const strict = (name: string, members: Members) =>
  new Proxy(members, {
    get(target, key) {
      if (typeof key !== 'string' || ASKED_BY_LANGUAGE.test(key)) return undefined
      if (key in target) return target[key]
      return EMITTER[key] ?? unplayed(`${name}.${key}`)
    },
  })

/** A module of React Native or of a package without Expo's; `null` for one that this phone hasn't. */
export const playModule = (name: string, members: Members | null) =>
  toolkitModules.set(name, members && strict(name, members))

/** Constants are read through a function. */
export const constants = (values: object) => ({getConstants: () => values})

function getToolkitModule(name: string) {
  // Expo's packages look there first and find nothing.
  if (/^(Expo|EX|Exponent|CalendarNext|NativeUnimodule)/.test(name)) return null
  if (!toolkitModules.has(name)) {
    host.fault(`The module ${name} isn’t simulated: see tests/phone/native`)
    toolkitModules.set(name, null)
  }
  return toolkitModules.get(name)
}

Object.assign(globalThis, {
  __turboModuleProxy: getToolkitModule,
  // The older door, to the same modules.
  nativeModuleProxy: new Proxy({}, {get: (_, name) => getToolkitModule(String(name))}),
})

/**
 * Gives the app React Native's native modules; `expoModules.ts` gives it Expo's. A module is played
 * by giving its name and what it has. What isn't simulated is told as a fault, so that nothing is silently
 * answered.
 */
import {host} from './host'

export type Members = Record<string, unknown>

const nativeModules = new Map<string, Members | null>()

/** Names that the language itself looks for. */
const ASKED_BY_LANGUAGE = /^(then|toJSON|__esModule|\$\$typeof|prototype|constructor)$/

/** How React Native says that somebody listens to the module. */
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
  nativeModules.set(name, members && strict(name, members))

/** Constants are read through a function. */
export const constants = (values: object) => ({getConstants: () => values})

function getNativeModule(name: string) {
  // Expo's packages look there first and find nothing.
  if (/^(Expo|EX|Exponent|CalendarNext|NativeUnimodule)/.test(name)) return null
  if (!nativeModules.has(name)) {
    host.fault(`The module ${name} isn’t simulated: see tests/phone/native`)
    nativeModules.set(name, null)
  }
  return nativeModules.get(name)
}

Object.assign(globalThis, {
  __turboModuleProxy: getNativeModule,
  // The older way to the same modules.
  nativeModuleProxy: new Proxy({}, {get: (_, name) => getNativeModule(String(name))}),
})

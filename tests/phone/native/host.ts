import type {Clock} from '../clock'
import type {ModuleDefinition} from '../kotlin'
import type {Network} from '../network'
import type {Box, View, Window} from '../screen/tree'
import type {World} from './world'

/** What a closed app leaves on the phone. */
export type Kept = {
  stores: Record<string, [string, unknown][]>
  secrets: [string, string][]
  files: [string, number[]][]
  folders: string[]
}

/** What the phone's native side gets from outside its `vm` context. */
export type Host = {
  clock: Clock
  network: Network
  window: Window
  /** how this phone differs from the usual one, from its start on */
  world?: Partial<World>
  /** the clinic's address as the app knows it */
  clinicAddress: string
  expoModules: Record<string, ModuleDefinition>
  nitroVersion: string
  /** the switches with which both animation packages are built */
  workletFlags: Record<string, boolean>
  /** the families that are built into the app */
  fonts: string[]
  /** a runtime of its own, apart from the app's: gives its global scope */
  openRuntime: () => Record<string, unknown>
  kept?: Kept
  /** the link that started the app */
  link?: string
  /** the data of the message whose press started the app */
  pressedMessage?: Record<string, string>
  layOut: (roots: View[]) => Map<number, Box>
  runSoon: (work: () => void) => void
  /** something that would have closed the app, or that the simulated phone can't do yet */
  fault: (text: string, error?: unknown) => void
  /** what a person or another app got to see or hear: a shared file, an opened link */
  note: (what: string, details?: unknown) => void
  encode: (text: string) => Uint8Array
  decode: (bytes: Uint8Array) => string
}

/** The context has no globals but the language's own and this one. */
export const {host} = globalThis as unknown as {host: Host}

export const setTimer = (work: () => void, time: number) => host.clock.setTimeout(work, time)
export const wait = (time: number) => new Promise<void>(resolve => setTimer(resolve, time))

/** What the app keeps on the device, files apart. It outlives the app: `keepState` takes it along. */

import {playExpoModule} from './expoModules'
import {host} from './host'
import {playModule} from './modules'
import {needSpace} from './world'

type Value = string | number | boolean | ArrayBuffer
type Store = Map<string, Value>

const stores = new Map<string, Store>()
const secrets = new Map<string, string>(host.kept?.secrets)

function openStore(id: string) {
  const store = stores.get(id) ?? new Map(host.kept?.stores[id] as [string, Value][] | undefined)
  stores.set(id, store)
  return store
}

let writes = 0
/** How often the app has written to the phone since it was started, files apart. */
export const countWrites = () => writes

function createMMKV({id}: {id: string}) {
  const store = openStore(id)
  const listeners = new Set<(key: string) => void>()
  const tell = (key: string) => {
    for (const listener of listeners) listener(key)
  }
  const read = (type: string) => (key: string) => {
    const value = store.get(key)
    return typeof value === type ? value : undefined
  }
  return {
    id,
    get length() {
      return store.size
    },
    set(key: string, value: Value) {
      if (!key) throw new Error('Failed to set a value for an empty key')
      needSpace()
      writes += 1
      store.set(key, value)
      tell(key)
    },
    getString: read('string'),
    getNumber: read('number'),
    getBoolean: read('boolean'),
    contains: (key: string) => store.has(key),
    remove(key: string) {
      const had = store.delete(key)
      tell(key)
      return had
    },
    getAllKeys: () => [...store.keys()],
    clearAll: () => store.clear(),
    trim() {},
    checkContentChanged() {},
    addOnValueChangedListener(listener: (key: string) => void) {
      listeners.add(listener)
      return {remove: () => listeners.delete(listener)}
    },
  }
}

const hybridObjects: Record<string, object> = {
  MMKVPlatformContext: {getBaseDirectory: () => '/data/files/mmkv'},
  MMKVFactory: {
    defaultMMKVInstanceId: 'mmkv.default',
    createMMKV,
    initializeMMKV() {},
    deleteMMKV: (id: string) => stores.delete(id),
    existsMMKV: (id: string) => stores.has(id),
  },
}

playModule('NitroModules', {
  install() {
    const createHybridObject = (name: string) => {
      const object = hybridObjects[name]
      if (!object) host.fault(`The Nitro object ${name} isn’t simulated: see tests/phone/native`)
      return object
    }
    Object.assign(globalThis, {
      NitroModulesProxy: {
        version: host.nitroVersion,
        buildType: 'release',
        createHybridObject,
        hasHybridObject: (name: string) => name in hybridObjects,
        isHybridObject: () => true,
        hasNativeState: () => true,
        box: (value: unknown) => ({unbox: () => value}),
      },
    })
  },
})

playExpoModule('ExpoSecureStore', {
  getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
  async setValueWithKeyAsync(value: string, key: string) {
    needSpace()
    secrets.set(key, value)
  },
  deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
  canUseBiometricAuthentication: () => false,
})

playModule('PlatformLocalStorage', null)
playModule('RNC_AsyncSQLiteDBStorage', null)
// An earlier version's storage. The first start of an update moves what lies there.
const formerStore = openStore('earlier version')
type Tell<Result> = (error: null, result?: Result) => void
playModule('RNCAsyncStorage', {
  getAllKeys: (tell: Tell<string[]>) => tell(null, [...formerStore.keys()]),
  multiGet: (keys: string[], tell: Tell<unknown[]>) =>
    tell(
      null,
      keys.map(key => [key, formerStore.get(key) ?? null]),
    ),
  multiSet(entries: [string, string][], tell: Tell<void>) {
    for (const [key, value] of entries) formerStore.set(key, value)
    tell(null)
  },
  multiRemove(keys: string[], tell: Tell<void>) {
    for (const key of keys) formerStore.delete(key)
    tell(null)
  },
  clear(tell: Tell<void>) {
    formerStore.clear()
    tell(null)
  },
})

export const keptStores = () => ({
  stores: Object.fromEntries([...stores].map(([id, store]) => [id, [...store]])),
  secrets: [...secrets],
})

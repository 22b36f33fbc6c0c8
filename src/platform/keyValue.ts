import {useSyncExternalStore} from 'react'
import {createMMKV, type MMKV} from 'react-native-mmkv'

/** Kept on the device between starts, in the clear. Every call answers at once. */
export interface KeyValueStore
  extends Pick<
    MMKV,
    'getString' | 'getBoolean' | 'getNumber' | 'getAllKeys' | 'remove' | 'clearAll'
  > {
  /** False when the device is full. The app goes on then, and the former value stays. */
  set: (key: string, value: string | number | boolean) => boolean
  /** Returns a function that ends the listening. */
  onChange: (listener: () => void) => () => void
}

/** Larger than the part of the file that `clearAll` leaves as it was. */
const BLANKS = ' '.repeat(16 * 1024)

/** Without an id it is the app's common store. */
export function openKeyValueStore(id?: string): KeyValueStore {
  const store = createMMKV(id === undefined ? undefined : {id})
  return {
    getString: key => store.getString(key),
    getBoolean: key => store.getBoolean(key),
    getNumber: key => store.getNumber(key),
    getAllKeys: () => store.getAllKeys(),
    remove: key => store.remove(key),
    clearAll() {
      store.clearAll()
      try {
        // `clearAll` only shortens the file. Without this, its beginning could still be read.
        store.set('blanks', BLANKS)
        store.clearAll()
      } catch {}
    },
    set(key, value) {
      try {
        store.set(key, value)
        return true
      } catch {
        return false
      }
    },
    onChange(listener) {
      const subscription = store.addOnValueChangedListener(listener)
      return () => subscription.remove()
    },
  }
}

/** Renders the screen again when the value changes. */
export const useStoredBoolean = (store: KeyValueStore, key: string): boolean | undefined =>
  useSyncExternalStore(store.onChange, () => store.getBoolean(key))

import {createMMKV, type MMKV, useMMKVBoolean} from 'react-native-mmkv'

/** Kept on the device between starts, in the clear. Every call answers at once. */
export type KeyValueStore = Pick<
  MMKV,
  'getString' | 'getBoolean' | 'getNumber' | 'set' | 'remove' | 'clearAll'
>

/** Without an id it is the app's common store. */
export const openKeyValueStore = (id?: string): KeyValueStore =>
  createMMKV(id === undefined ? undefined : {id})

/** Redraws the screen when the value changes. */
export const useStoredBoolean = (store: KeyValueStore, key: string): boolean | undefined =>
  useMMKVBoolean(key, store as MMKV)[0]

import {deleteItemAsync, getItemAsync, setItemAsync} from 'expo-secure-store'
import type {SecureStore} from './secureStore.types'

/** The phone takes letters, digits, "_", "." and "-" only: every other character becomes its number. */
const toPhoneKey = (key: string) => key.replace(/[^\w.]/g, char => `-${char.charCodeAt(0)}-`)

export const secureStore: SecureStore = {
  get: async key => (await getItemAsync(toPhoneKey(key))) ?? undefined,
  set: (key, value) => setItemAsync(toPhoneKey(key), value),
  remove: key => deleteItemAsync(toPhoneKey(key)),
}

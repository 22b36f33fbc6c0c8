import {createStore, del, get, set, update} from 'idb-keyval'
import type {SecureStore} from './secureStore.types'

/*
 * A browser has no safe place for secrets. They are encrypted with a key that the browser uses for
 * this page but never hands out, not even to the page itself.
 */
type Secret = {iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer}

const ALGORITHM = 'AES-GCM'
const KEY_NAME = 'key'
const keys = createStore('secure-store-key', 'key')
const secrets = createStore('secure-store', 'secrets')

/** Of two pages that open at once, the first one's key stays. */
async function openKey(): Promise<CryptoKey> {
  const created = await crypto.subtle.generateKey({name: ALGORITHM, length: 256}, false, [
    'encrypt',
    'decrypt',
  ])
  await update<CryptoKey>(KEY_NAME, kept => kept ?? created, keys)
  return (await get<CryptoKey>(KEY_NAME, keys)) ?? created
}

let key: Promise<CryptoKey> | undefined
const getKey = () => {
  key ??= openKey()
  return key
}

const encryptedStore: SecureStore = {
  get: async name => {
    const secret = await get<Secret>(name, secrets)
    if (!secret) return undefined
    const {iv, data} = secret
    const bytes = await crypto.subtle.decrypt({name: ALGORITHM, iv}, await getKey(), data)
    return new TextDecoder().decode(bytes)
  },
  set: async (name, value) => {
    const iv = crypto.getRandomValues(new Uint8Array(12))
    const bytes = new TextEncoder().encode(value)
    const data = await crypto.subtle.encrypt({name: ALGORITHM, iv}, await getKey(), bytes)
    await set(name, {iv, data} satisfies Secret, secrets)
  },
  remove: name => del(name, secrets),
}

const secretsOfThisRun = new Map<string, string>()

const memoryStore: SecureStore = {
  get: async name => secretsOfThisRun.get(name),
  set: async (name, value) => {
    secretsOfThisRun.set(name, value)
  },
  remove: async name => {
    secretsOfThisRun.delete(name)
  },
}

// A page that came unencrypted from another machine gets no cryptography: its secrets end with it.
export const secureStore = globalThis.isSecureContext ? encryptedStore : memoryStore

import type {SessionTokens} from '@/api/schema'
import {secureStore} from '@/platform/secureStore'
import type {SceneArguments} from '@/scenes'
import {getIsPinSkipped, updateIsPinSkipped} from './deviceFlags'
import {storage} from './storage'

export {parseJwt} from './parseJwt'

/** Login and password of the last sign-in, to sign in again when the patient changes the clinic. */
export interface StoredCredentials {
  login: string
  password: string
}

/** How the questionnaire page reaches its server. */
export interface QuestionnaireConnectionData {
  serverAddress: string
  token: string
}

const SESSION = 'session_key'
const LOGIN = 'CREDENTIALS/LOGIN'
const tokensOf = (appCode: string) => `CREDENTIALS/TOKENS/${appCode}`
const PIN = 'PIN_DATA'
const QUESTIONNAIRE = 'SERPANE_DATA'
const WAITING_SCENE = 'WAITING_SCENE'

let lastWrite: Promise<unknown> = Promise.resolve()

/** One change after another, or a token that is still being written could outlive the sign-out. */
function write(change: () => Promise<void>): Promise<void> {
  const written = lastWrite.then(change)
  lastWrite = written.catch(() => {})
  return written
}
const setSecret = (key: string, value: string) => write(() => secureStore.set(key, value))
const removeSecret = (key: string) => write(() => secureStore.remove(key))

/** False when the secret couldn't be kept. */
export async function setEncryptedItem(key: string, value: unknown): Promise<boolean> {
  try {
    await setSecret(key, typeof value === 'string' ? value : JSON.stringify(value))
    return true
  } catch {
    return false
  }
}

/**
 * Rejects when the phone's secure store refuses. A secret of an earlier version stays in the plain storage until
 * the secure one has taken it.
 */
const getText = async (key: string) => (await secureStore.get(key)) || storage.getString(key)

const parse = <Item>(text?: string): Item | string | undefined =>
  text?.startsWith('{') ? JSON.parse(text) : text

async function getRecord<Item>(key: string): Promise<Item | undefined> {
  try {
    const item = parse<Item>(await getText(key))
    return typeof item === 'string' ? undefined : item
  } catch {
    return undefined
  }
}

/** Rejects when the secret may still be there. */
async function removeEncryptedItem(key: string) {
  storage.remove(key)
  await removeSecret(key)
}

export const setSession = ({authToken, refreshToken}: SessionTokens) =>
  setEncryptedItem(SESSION, {authToken, refreshToken})

/** Rejects when the phone's secure store refuses: the session may be there, then. */
export async function readSession(): Promise<SessionTokens> {
  const text = await getText(SESSION)
  try {
    const session = parse<SessionTokens>(text)
    if (typeof session !== 'string') return session ?? {}
    // Earlier versions stored the bearer token alone.
    const tokens = {authToken: session}
    await setSession(tokens)
    return tokens
  } catch {
    return {}
  }
}

/** Whatever can't be read counts as signed out. */
export const getSession = (): Promise<SessionTokens> => readSession().catch(() => ({}))

export const removeSession = () => removeEncryptedItem(SESSION)

export const setCredentialsLogin = (login: string, password: string) =>
  setEncryptedItem(LOGIN, {login, password} satisfies StoredCredentials)
export const getCredentialsLogin = () => getRecord<StoredCredentials>(LOGIN)
export const removeCredentialsLogin = () => removeEncryptedItem(LOGIN)

/** Each app code keeps the last pair that was got under it. */
export const setCredentialsTokens = (appCode: string, authToken?: string, refreshToken?: string) =>
  setEncryptedItem(tokensOf(appCode), {authToken, refreshToken})
export const getCredentialsTokens = (appCode: string) => getRecord<SessionTokens>(tokensOf(appCode))
export const removeCredentialsTokens = (appCode: string) => removeEncryptedItem(tokensOf(appCode))

/** Rejects when the PIN can't be read, which isn't the same as "no PIN". */
export const getPinData = () => secureStore.get(PIN)

export async function setPinData(pin: string) {
  await setSecret(PIN, pin)
  updateIsPinSkipped(false)
  return pin
}

export async function removePinData() {
  updateIsPinSkipped(false)
  await removeSecret(PIN)
}

/** Skipping it counts, for there is nothing left to ask. */
export const getIsPinSet = async () => !!(await getPinData()) || !!getIsPinSkipped()

export async function getSerpaneData(): Promise<QuestionnaireConnectionData | null> {
  const text = await secureStore.get(QUESTIONNAIRE)
  return text ? JSON.parse(text) : null
}
/** @spare */
export const setSerpaneData = (data: QuestionnaireConnectionData) =>
  setSecret(QUESTIONNAIRE, JSON.stringify(data))
export const removeSerpaneData = () => removeSecret(QUESTIONNAIRE)

/** For the next start, which takes it at once. Its parameters may hold the text of a message. */
export const keepWaitingScene = (scene: SceneArguments) => setEncryptedItem(WAITING_SCENE, scene)

export const removeWaitingScene = () => removeSecret(WAITING_SCENE)

export async function takeWaitingScene(): Promise<SceneArguments | undefined> {
  const text = await secureStore.get(WAITING_SCENE)
  if (!text) return undefined
  await removeWaitingScene()
  return JSON.parse(text)
}

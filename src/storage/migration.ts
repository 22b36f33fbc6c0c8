import {legacyStore} from '@/platform/legacyStore'
import {secureStore} from '@/platform/secureStore'
import {getPatientPresence, setPatientPresence} from './deviceFlags'
import {MIGRATION_FLAG, storage} from './storage'
import {ASYNC_STORAGE_CALENDAR_EVENT_PREFIX} from './visitCalendarEvents'

const textKeys = new Set(['app_language_code', 'app_theme_mode', 'FCM_TOKEN', 'last_active_tab'])

/** Earlier versions kept the session, login and password in the clear. */
const isSecret = (key: string) => key === 'session_key' || key.startsWith('CREDENTIALS/')

/** Keys whose values are read as texts, even those that are all digits. */
const isTextKey = (key: string) =>
  textKeys.has(key) ||
  isSecret(key) ||
  key.startsWith(ASYNC_STORAGE_CALENDAR_EVENT_PREFIX) ||
  key.endsWith('-topChatId')

/** The older store knew texts only. */
function toTypedValue(key: string, text: string) {
  if (isTextKey(key)) return text
  if (text === 'true' || text === 'false') return text === 'true'
  return /^\d+$/.test(text) ? Number(text) : text
}

/** False when the phone's secure store refuses. What it holds already is newer and stays. */
async function moveToSecureStore(key: string, text: string) {
  try {
    if (!(await secureStore.get(key))) await secureStore.set(key, text)
  } catch {
    return false
  }
  // With this mark the start removes them again when there is no session: the patient has signed out.
  if (!getPatientPresence()) setPatientPresence('signedIn')
  return true
}

/**
 * Takes the secrets out of a value and gives back the rest, if there is any. Session, login and password move
 * to the secure store; while it refuses them they stay as they are, and the next start tries again. The chat's
 * token and the clinics' keys among the app codes aren't needed any more.
 */
async function takeOutSecrets(key: string, text: string): Promise<string | undefined> {
  if (isSecret(key)) return (await moveToSecureStore(key, text)) ? undefined : text
  if (key === 'chatToken') return undefined
  if (key !== 'DEV_SETTINGS_KEY') return text
  try {
    return JSON.stringify(JSON.parse(text), (name, value) =>
      name === 'secretKey' ? undefined : value,
    )
  } catch {
    return undefined
  }
}

/** For a device that was migrated by a version that left its secrets in the clear. */
export async function removeExposedSecrets() {
  for (const key of ['chatToken', 'DEV_SETTINGS_KEY', ...storage.getAllKeys().filter(isSecret)]) {
    const text = storage.getString(key)
    if (text === undefined) continue
    const safeText = await takeOutSecrets(key, text)
    if (!safeText) storage.remove(key)
    else if (safeText !== text) storage.set(key, safeText)
  }
}

/**
 * Rejects when something can't be read or kept. What has been moved stays moved, and the next run
 * goes on with the rest.
 */
export async function migrateFromLegacyStorage(): Promise<void> {
  for (const key of await legacyStore.getAllKeys()) {
    const text = await legacyStore.getItem(key)
    if (text !== null) {
      const safeText = await takeOutSecrets(key, text)
      if (safeText !== undefined && !storage.set(key, toTypedValue(key, safeText))) {
        throw new Error('The device is full')
      }
      legacyStore.removeItem(key).catch(() => {})
    }
  }
  storage.set(MIGRATION_FLAG, true)
}

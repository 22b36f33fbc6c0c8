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

/** False when the phone's secure store refuses. What lies there already is newer. */
async function keepSecret(key: string, text: string) {
  try {
    if (!(await secureStore.get(key))) await secureStore.set(key, text)
  } catch {
    return false
  }
  // Without a session it is a former patient's, and the start removes it.
  if (!getPatientPresence()) setPatientPresence('signedIn')
  return true
}

/**
 * What may lie in the clear. The chat's token isn't needed any more, nor are the clinics' keys among the
 * app codes. The other secrets move to the secure store; where it refuses, the next start tries again.
 */
async function withoutSecrets(key: string, text: string): Promise<string | undefined> {
  if (isSecret(key)) return (await keepSecret(key, text)) ? undefined : text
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

/** For a device that was migrated while they were still left in the clear. */
export async function removeExposedSecrets() {
  for (const key of ['chatToken', 'DEV_SETTINGS_KEY', ...storage.getAllKeys().filter(isSecret)]) {
    const text = storage.getString(key)
    if (text === undefined) continue
    const safeText = await withoutSecrets(key, text)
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
      const safeText = await withoutSecrets(key, text)
      if (safeText !== undefined && !storage.set(key, toTypedValue(key, safeText))) {
        throw new Error('The device is full')
      }
      legacyStore.removeItem(key).catch(() => {})
    }
  }
  storage.set(MIGRATION_FLAG, true)
}

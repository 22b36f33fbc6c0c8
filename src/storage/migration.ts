import {legacyStore} from '@/platform/legacyStore'
import {MIGRATION_FLAG, storage} from './storage'
import {ASYNC_STORAGE_CALENDAR_EVENT_PREFIX} from './visitCalendarEvents'

const textKeys = new Set([
  'app_language_code',
  'app_theme_mode',
  'FCM_TOKEN',
  'last_active_tab',
  'session_key',
])

/** Their values are read as texts, even those that are all digits. */
const isTextKey = (key: string) =>
  textKeys.has(key) ||
  key.startsWith(ASYNC_STORAGE_CALENDAR_EVENT_PREFIX) ||
  key.startsWith('CREDENTIALS/') ||
  key.endsWith('-topChatId')

/** The older store knew texts only. */
function toTypedValue(key: string, text: string) {
  if (isTextKey(key)) return text
  if (text === 'true' || text === 'false') return text === 'true'
  return /^\d+$/.test(text) ? Number(text) : text
}

/** Earlier versions kept the chat's token, and the clinics' keys among the app codes, in the clear. */
function withoutSecrets(key: string, text: string): string | undefined {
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

/** For a device that was migrated before they were left out. */
export function removeExposedSecrets() {
  for (const key of ['chatToken', 'DEV_SETTINGS_KEY']) {
    const text = storage.getString(key)
    if (text === undefined) continue
    const safeText = withoutSecrets(key, text)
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
      const safeText = withoutSecrets(key, text)
      if (safeText !== undefined && !storage.set(key, toTypedValue(key, safeText))) {
        throw new Error('The device is full')
      }
      legacyStore.removeItem(key).catch(() => {})
    }
  }
  storage.set(MIGRATION_FLAG, true)
}

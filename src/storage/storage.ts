import {openKeyValueStore} from '@/platform/keyValue'

/** Settings, device flags and small caches. Secrets never come here: they go through `./session`. */
export const storage = openKeyValueStore()

/** Values that hold only for one run of the app. */
export const storageNotPersisted = openKeyValueStore('not-persisted-between-app-restarts')
storageNotPersisted.clearAll()

/** The stored copy of the query cache and nothing else. */
export const queryCacheStorage = openKeyValueStore('query-cache')

export const MIGRATION_FLAG = 'hasMigratedFromLegacyStorage'

/** The flag as it was when the app started. */
export const hasMigratedFromLegacyStorage = storage.getBoolean(MIGRATION_FLAG) ?? false

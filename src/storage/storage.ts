import {openKeyValueStore} from '@/platform/keyValue'

/** Settings, device flags and small caches. Secrets never come here: they go through `./session`. */
export const storage = openKeyValueStore()

/** What only holds for one run of the app. */
export const storageNotPersisted = openKeyValueStore('not-persisted-between-app-restarts')
storageNotPersisted.clearAll()

/** The stored copy of the query cache and nothing else. */
export const queryCacheStorage = openKeyValueStore('query-cache')

export const MIGRATION_FLAG = 'hasMigratedFromLegacyStorage'

/** As it was when the app started. */
export const hasMigratedFromLegacyStorage = storage.getBoolean(MIGRATION_FLAG) ?? false

import type {PersistedClient, Persister} from '@tanstack/react-query-persist-client'
import {queryCacheStorage} from '@/storage/storage'

const COPY = 'QUERY_CACHE'
const WRITE_INTERVAL = 1000

let waiting: PersistedClient | undefined
let timer: ReturnType<typeof setTimeout> | undefined

function write() {
  timer = undefined
  queryCacheStorage.set(COPY, JSON.stringify(waiting))
}

function removeCopy() {
  clearTimeout(timer)
  timer = undefined
  queryCacheStorage.remove(COPY)
}

/** Keeps the copy of the query cache that the next start begins with. */
export const queryCachePersister = {
  persistClient(client: PersistedClient) {
    waiting = client
    timer ??= setTimeout(write, WRITE_INTERVAL)
  },
  restoreClient() {
    const copy = queryCacheStorage.getString(COPY)
    if (!copy) return undefined
    const client: PersistedClient = JSON.parse(copy)
    // A refresh that failed in the last run is no failure of this one.
    for (const {state} of client.clientState.queries) {
      Object.assign(state, {status: 'success', error: null})
    }
    return client
  },
  removeClient: removeCopy,
  /** At once, for the app may be closed in the next moment. A full device keeps none rather than the old one. */
  replaceClient(client: PersistedClient) {
    removeCopy()
    waiting = client
    write()
  },
} satisfies Persister & Record<string, unknown>

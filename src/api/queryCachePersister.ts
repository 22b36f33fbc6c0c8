import type {PersistedClient, Persister} from '@tanstack/react-query-persist-client'
import {queryCacheStorage} from '@/storage/storage'

const COPY = 'QUERY_CACHE'
const WRITE_INTERVAL = 1000

let waiting: PersistedClient | undefined
let timer: ReturnType<typeof setTimeout> | undefined
let storedVersion: string | undefined

const toVersion = ({clientState}: PersistedClient) =>
  clientState.queries
    .map(({queryHash, state: {dataUpdateCount, dataUpdatedAt, isInvalidated}}) =>
      [queryHash, dataUpdateCount, dataUpdatedAt, isInvalidated].join(' '),
    )
    .join('\n')

/** Most changes of the cache are reads that begin, and leave the copy as it is. */
function write() {
  timer = undefined
  const version = waiting && toVersion(waiting)
  if (version === storedVersion) return
  if (queryCacheStorage.set(COPY, JSON.stringify(waiting))) storedVersion = version
}

function removeCopy() {
  clearTimeout(timer)
  timer = undefined
  storedVersion = undefined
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
    storedVersion = toVersion(client)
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

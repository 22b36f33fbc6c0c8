import {type DehydratedState, dehydrate, hydrate, type QueryClient} from '@tanstack/react-query'
import {queryCacheStorage} from '@/storage/storage'

/** A stored copy of another version is thrown away. To be raised when an answer changes its form. */
const QUERY_CACHE_VERSION = '1'

const COPY = 'QUERY_CACHE'
const WRITE_INTERVAL = 1000

interface StoredCopy {
  buster: string
  clientState: DehydratedState
}

let timer: ReturnType<typeof setTimeout> | undefined
let storedState: string | undefined

const describe = ({queries}: DehydratedState) =>
  queries
    .map(({queryHash, state: {dataUpdateCount, dataUpdatedAt, isInvalidated}}) =>
      [queryHash, dataUpdateCount, dataUpdatedAt, isInvalidated].join(' '),
    )
    .join('\n')

/** Most changes of the cache are reads that begin, and leave the copy as it is. */
function write(queryClient: QueryClient) {
  timer = undefined
  const clientState = dehydrate(queryClient)
  const state = describe(clientState)
  if (state === storedState) return
  const copy: StoredCopy = {buster: QUERY_CACHE_VERSION, clientState}
  if (queryCacheStorage.set(COPY, JSON.stringify(copy))) storedState = state
}

/** Keeps the copy of the query cache that the next start begins with. */
export const queryCachePersister = {
  /** Whatever the copy holds, the app must start. */
  restore(queryClient: QueryClient) {
    try {
      const {buster, clientState}: StoredCopy = JSON.parse(queryCacheStorage.getString(COPY) ?? '')
      if (buster !== QUERY_CACHE_VERSION) throw new Error('The copy is of another version')
      // A refresh that failed in the last run is no failure of this one.
      for (const {state} of clientState.queries) {
        Object.assign(state, {status: 'success', error: null})
      }
      hydrate(queryClient, clientState)
      storedState = describe(clientState)
    } catch {
      queryCacheStorage.remove(COPY)
    }
  },
  write(queryClient: QueryClient) {
    timer ??= setTimeout(write, WRITE_INTERVAL, queryClient)
  },
  /** For the app may be closed in the next moment. A full device keeps no copy rather than the old one. */
  writeAtOnce(queryClient: QueryClient) {
    clearTimeout(timer)
    storedState = undefined
    queryCacheStorage.remove(COPY)
    write(queryClient)
  },
}

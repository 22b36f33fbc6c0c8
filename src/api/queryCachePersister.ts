import {type DehydratedState, dehydrate, hydrate, type QueryClient} from '@tanstack/react-query'
import {queryCacheStorage} from '@/storage/storage'
import {applicationStore, selectReloginProcess} from '@/store'
import {getAppCode} from '@/store/devSettingsRegistry'

/** A stored copy of another version is thrown away. To be raised when an answer changes its form. */
const QUERY_CACHE_VERSION = '2'

const COPY = 'QUERY_CACHE'
const WRITE_INTERVAL = 1000

interface StoredCopy {
  buster: string
  /** the clinic that has given the answers */
  appCode: string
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
  const clientState = dehydrate(queryClient)
  const state = describe(clientState)
  if (state === storedState) return
  const copy: StoredCopy = {buster: QUERY_CACHE_VERSION, appCode: getAppCode(), clientState}
  if (queryCacheStorage.set(COPY, JSON.stringify(copy))) storedState = state
}

/** While the patient moves to another clinic, the answers are still the former one's. */
function writeUnlessMoving(queryClient: QueryClient) {
  timer = undefined
  if (!selectReloginProcess(applicationStore.getState()).isInProcess) write(queryClient)
}

/** Keeps the copy of the query cache that the next start begins with. */
export const queryCachePersister = {
  /** Whatever the copy holds, the app must start. */
  restore(queryClient: QueryClient) {
    try {
      const copy: StoredCopy = JSON.parse(queryCacheStorage.getString(COPY) ?? '')
      const {buster, appCode, clientState} = copy
      if (buster !== QUERY_CACHE_VERSION) throw new Error('The copy is of another version')
      // Another clinic can be chosen in the last moment before the app is closed.
      if (appCode !== getAppCode()) throw new Error('The copy is of another clinic')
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
    timer ??= setTimeout(writeUnlessMoving, WRITE_INTERVAL, queryClient)
  },
  /** For the app may be closed in the next moment. A full device keeps no copy rather than the old one. */
  writeAtOnce(queryClient: QueryClient) {
    clearTimeout(timer)
    timer = undefined
    storedState = undefined
    queryCacheStorage.clearAll()
    write(queryClient)
  },
}

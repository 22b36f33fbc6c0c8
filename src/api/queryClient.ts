import {
  hashKey,
  MutationCache,
  type Query,
  QueryCache,
  type QueryCacheNotifyEvent,
  QueryClient,
  type QueryKey,
} from '@tanstack/react-query'
import {crashReports} from '@/platform/crashReports'
import {getErrorStatus, isNetworkFailure, isRetryableError} from './errors'
import {queryCachePersister} from './queryCachePersister'
import {getQuery, type QueryKeyGroup, qk} from './queryKeys'
import type {AppInfo, paths} from './schema'

const SECOND = 1000
const MINUTE = 60 * SECOND

/** How long each kind of read counts as fresh. */
export const STALE_TIME = {
  APP_CONFIG: 30 * MINUTE,
  REFERENCE_DATA: 15 * MINUTE,
  USER_PROFILE: 10 * MINUTE,
  DYNAMIC_DATA: 2 * MINUTE,
  SCHEDULE: 30 * SECOND,
  NOTIFICATIONS: 30 * SECOND,
} as const

const APP_INFO_KEY = [...qk.appInfo, {}]

const momentaryPaths: unknown[] = [
  '/planning/doctorFreeDates',
  '/planning/doctorsTimeSlots',
  '/invoice/payInfo',
  '/visit/chatInfo',
] satisfies (keyof paths)[]

/** Answers that hold for a minute or less. The next start has no use for them, so they aren't stored. */
const isMomentary = (key: QueryKey) =>
  momentaryPaths.includes(key[1]) || !!getQuery(key).timeSlotsDate

/** What the patient typed must not be in a report, and each word of it would make the stored copy longer. */
const isSearch = (key: QueryKey) => {
  const {searchValue, filterString} = getQuery(key)
  return !!searchValue || !!filterString
}

/** Reads that each row of a list makes: storing hundreds of them would hold up the scrolling. */
const isOfOneRow = ([name]: QueryKey) => name === qk.clinicDoctorSpecs[0]

/** Answers that open the account. */
const isSecret = ([name, path]: QueryKey) =>
  name === 'naumenApiChatToken' || (typeof path === 'string' && path.startsWith('/auth/'))

const isAppInfo = ({queryHash}: Query) => queryHash === hashKey(APP_INFO_KEY)

/**
 * Whether the next start gets this answer. It does, too, when the last refresh couldn't reach
 * the server. The configuration is always kept, for without it the app can't start.
 */
function isStored(query: Query) {
  const {state, queryKey} = query
  if (state.data === undefined) return false
  if (isAppInfo(query)) return true
  if ([isSecret, isMomentary, isSearch, isOfOneRow].some(isOut => isOut(queryKey))) return false
  return state.status === 'success' || isRetryableError(state.error)
}

function reportFailure(failure: unknown, what: 'Query' | 'Mutation', key?: QueryKey) {
  const status = getErrorStatus(failure)
  if (status === 401 || status === 403 || isNetworkFailure(failure)) return
  // The server's own text may name the patient, so only the status is reported.
  const error = failure instanceof Error ? failure : new Error(`The server answered ${status}`)
  const toldKey = key && (isSecret(key) || isSearch(key)) ? key.slice(0, 2) : key
  const context = `${what} ${toldKey ? JSON.stringify(toldKey) : 'unknown'}`
  crashReports.report(error, {severity: (status ?? 0) >= 500 ? 'error' : 'warning', context})
  crashReports.recordError(error, context)
}

/** All server data that screens show. */
export const queryClient = new QueryClient({
  queryCache: new QueryCache({
    onError: (failure, {queryKey}) => reportFailure(failure, 'Query', queryKey),
  }),
  mutationCache: new MutationCache({
    onError: (failure, _variables, _context, {options}) =>
      reportFailure(failure, 'Mutation', options.mutationKey),
  }),
  defaultOptions: {
    queries: {
      staleTime: 5 * MINUTE,
      gcTime: Number.POSITIVE_INFINITY,
      retry: (retries, failure) => retries < 2 && isRetryableError(failure),
      retryDelay: retries => Math.min(SECOND * 2 ** retries, 30 * SECOND),
      // Any other mode lets a read wait for the connection without an end: screens take that for an
      // empty list, and a pull to refresh never closes.
      networkMode: 'always',
      refetchOnReconnect: true,
    },
    mutations: {networkMode: 'always'},
    dehydrate: {shouldDehydrateQuery: isStored, shouldDehydrateMutation: () => false},
  },
})

const CHANGES: QueryCacheNotifyEvent['type'][] = ['added', 'removed', 'updated']

/** Begins with the answers of the last start. To be called once, before the first screen asks. */
export function restoreQueryCache() {
  queryCachePersister.restore(queryClient)
  queryClient.getQueryCache().subscribe(({type}) => {
    if (CHANGES.includes(type)) queryCachePersister.write(queryClient)
  })
}

/** The configuration as last read, without reading it. For code outside screens. */
export const getAppInfoFromCache = () => queryClient.getQueryData<AppInfo>(APP_INFO_KEY)

/** Screens that show such data read it again at once, the others when they are next opened. */
export function invalidate(...groups: QueryKeyGroup[]) {
  for (const key of new Set(groups.flat())) queryClient.invalidateQueries({queryKey: key})
}

/**
 * For a change of clinic: nothing that the former one has answered holds any more. What is on the
 * screen is read anew at once, the rest when it is next needed.
 */
export function forgetAnswers({keepAppInfo}: {keepAppInfo: boolean}) {
  queryClient.resetQueries({predicate: query => !(keepAppInfo && isAppInfo(query))})
}

/**
 * Leaves nothing of the patient behind, on the screen, in memory or in the stored copy. The
 * configuration holds nothing of them and stays, for without it nothing starts; it is read again.
 */
export function clearQueryCache() {
  const cache = queryClient.getQueryCache()
  for (const query of cache.getAll()) {
    if (isAppInfo(query) && query.state.data) continue
    // Without the reset, a screen that stays open would go on showing what was removed.
    query.reset()
    cache.remove(query)
  }
  queryClient.getMutationCache().clear()
  queryClient.cancelQueries({queryKey: APP_INFO_KEY})
  queryClient.invalidateQueries({queryKey: APP_INFO_KEY})
  queryCachePersister.writeAtOnce(queryClient)
}

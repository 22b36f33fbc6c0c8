import {
  PREFETCH_PAGE_SIZE,
  QueryKeys,
  queryClient,
  useAppInfo,
  useChosenOwner,
  useDirections,
  useNotificationsInfinite,
  useVisitsInfinite,
} from '@/api'
import {resetStorySlice, useAppDispatch} from '@/store'

const getPages = <Page>({data}: {data?: {pages: Page[]}}) => data?.pages ?? []

interface HomeRead {
  data?: unknown
  errorUpdateCount: number
}

/** Stays true while a failed request is repeated: until it is answered, "nothing there" would be wrong. */
const hasFailed = ({data, errorUpdateCount}: HomeRead) => data === undefined && errorUpdateCount > 0

/** What concerns the chosen patient now; for who is signed in. */
export function useHomeData() {
  const dispatch = useAppDispatch()
  const owner = useChosenOwner()
  const mmkId = owner.data?.number || undefined
  const enabled = !!owner.data

  const notifications = useNotificationsInfinite(
    {mmkId, readState: 'Unread'},
    {enabled, initialCount: PREFETCH_PAGE_SIZE.HOME_NOTIFICATIONS},
  )
  const visits = useVisitsInfinite(
    {futureVisits: true, mmkId, includeCancelled: false},
    {enabled, initialCount: PREFETCH_PAGE_SIZE.HOME_VISITS},
  )
  const directions = useDirections({filterAnswered: false})
  const areDirectionsOn = !!useAppInfo().appInfo?.isDirectionsEnabled
  const reads = [notifications, visits, ...(areDirectionsOn ? [directions] : [])]
  const failedReads = reads.filter(hasFailed)

  // The visits' own screen may have read more of them into the same query.
  const shownVisits = getPages(visits)[0]?.slice(0, PREFETCH_PAGE_SIZE.HOME_VISITS) ?? []

  return {
    notifications: getPages(notifications).flat(),
    visits: shownVisits,
    directions: directions.data ?? [],
    isRefreshing: reads.some(({isFetching}) => isFetching),
    isOwnerAwaited: !owner.data && !owner.error,
    isOwnerUnknown: !!owner.error,
    retryOwner: owner.refetch,
    hasFailure: failedReads.length > 0,
    retry: () => Promise.all(failedReads.map(({refetch}) => refetch())),
    refresh: () => {
      if (!owner.data) return void owner.refetch()
      for (const queryKey of QueryKeys.appInfo) queryClient.invalidateQueries({queryKey})
      for (const {refetch} of reads) refetch()
      dispatch(resetStorySlice())
    },
  }
}

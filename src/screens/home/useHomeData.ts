import {useEffect, useState} from 'react'
import {
  PREFETCH_PAGE_SIZE,
  QueryKeys,
  queryClient,
  useChosenOwner,
  useDirections,
  useNotificationsInfinite,
  useVisitsInfinite,
} from '@/api'
import type {Visit} from '@/api/schema'
import {useIsAuthorized} from '@/hooks'
import {resetStorySlice, useAppDispatch} from '@/store'
import {callAt} from '@/utils/callAt'
import {getVisitTime} from '@/utils/visitTime'

/** What concerns the chosen patient now. */
export function useHomeData() {
  const dispatch = useAppDispatch()
  const isAuthorized = !!useIsAuthorized()
  const owner = useChosenOwner()
  const mmkId = owner.data?.number || undefined
  const enabled = isAuthorized && !(owner.isFetching && !owner.data)

  const notifications = useNotificationsInfinite(
    {mmkId, readState: 'Unread'},
    {enabled, initialCount: PREFETCH_PAGE_SIZE.HOME_NOTIFICATIONS},
  )
  const visits = useVisitsInfinite(
    {futureVisits: true, mmkId, includeCancelled: false},
    {enabled, initialCount: PREFETCH_PAGE_SIZE.HOME_VISITS},
  )
  const directions = useDirections({filterAnswered: false})

  // Another list may have read more under the same key.
  const shownVisits = visits.data?.pages[0]?.slice(0, PREFETCH_PAGE_SIZE.HOME_VISITS) ?? []
  useRedrawAfterVisit(shownVisits.find(visit => !visit.isCancelled && getVisitTime(visit).end))

  // "Nothing there" is said only when the clinic has said so.
  const failedReads = [notifications, visits, directions].filter(
    ({error, data}) => !!error && data === undefined,
  )

  return {
    isAuthorized,
    notifications: notifications.data?.pages.flat() ?? [],
    visits: shownVisits,
    directions: directions.data ?? [],
    isRefreshing: notifications.isFetching || visits.isFetching || directions.isFetching,
    isOwnerAwaited: isAuthorized && !owner.data && !owner.error,
    isOwnerUnknown: isAuthorized && !owner.data && !!owner.error,
    retryOwner: owner.refetch,
    hasFailure: isAuthorized && failedReads.length > 0,
    retry: () => Promise.all(failedReads.map(({refetch}) => refetch())),
    refresh: () => {
      for (const queryKey of QueryKeys.appInfo) queryClient.invalidateQueries({queryKey})
      for (const {refetch} of [notifications, visits, directions]) refetch()
      dispatch(resetStorySlice())
    },
  }
}

/** Lets its last moments pass. */
const AFTER_THE_END = 250

/** The card of a visit that is over looks and offers otherwise. */
function useRedrawAfterVisit(visit?: Visit) {
  const [, setDrawnAt] = useState(0)
  const end = visit && getVisitTime(visit).end?.valueOf()

  useEffect(() => {
    if (end && end > Date.now()) {
      return callAt(end + AFTER_THE_END, () => setDrawnAt(Date.now()))
    }
  }, [end])
}

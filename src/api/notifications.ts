import {type QueryKey, useQuery} from '@tanstack/react-query'
import {readAnswer} from './answer'
import {$api, fetchClient} from './client'
import {
  interruptReads,
  restoreSnapshot,
  type Snapshot,
  takeSnapshot,
  updatePages,
} from './optimistic'
import {
  byStartIndex,
  createInfiniteQueryHook,
  type PagedList,
  type StartIndexPage,
} from './pagedList'
import {invalidate, queryClient, STALE_TIME} from './queryClient'
import {QueryKeys, qk} from './queryKeys'
import type {NotificationItem, NotificationListBody, OwnerQuery} from './schema'

export const notificationList: PagedList<NotificationListBody, NotificationItem[], StartIndexPage> =
  {
    ...byStartIndex,
    queryKey: params => [...qk.notificationsList, params],
    queryFn: (params, page, signal) =>
      readAnswer(fetchClient.POST('/notification/list', {body: {...params, ...page}, signal})),
    defaultPageSize: 30,
    staleTime: STALE_TIME.NOTIFICATIONS,
  }

export const useNotificationsInfinite = createInfiniteQueryHook(notificationList)

/** The account holder's newest notifications. */
export const useNewestNotifications = () =>
  useQuery({
    queryKey: [...qk.notificationsList, 'onlineVisitCheck'],
    queryFn: () =>
      readAnswer(
        fetchClient.POST('/notification/list', {
          body: {mmkId: undefined, readState: 'All', startIndex: 0, count: 10},
        }),
      ),
    staleTime: STALE_TIME.NOTIFICATIONS,
  })

async function findNotification(id: number) {
  const findIn = async (mmkId: string | undefined) => {
    const body = {mmkId, readState: 'All', startIndex: 0, count: 100} as const
    const latest = await readAnswer(fetchClient.POST('/notification/list', {body}))
    return latest.find(notification => notification.id === id)
  }
  const own = await findIn(undefined)
  if (own) return own
  const relatives = await readAnswer(fetchClient.GET('/mmk/linkedList'))
  for (const mmkId of new Set(relatives.map(({number}) => number))) {
    const found = await findIn(mmkId)
    if (found) return found
  }
  return null
}

/** One of the latest notifications. A push message tells only its id, not which family member it is for. */
export function useNotification(id: number, {enabled = true} = {}) {
  const {data, isLoading, error, refetch} = useQuery({
    queryKey: [...qk.notificationsList, 'one', id],
    queryFn: () => findNotification(id),
    staleTime: STALE_TIME.NOTIFICATIONS,
    enabled,
  })
  return {notification: data, isLoading, error, refetch}
}

const COUNTS = [...qk.notifications, 'count']

export const unreadCountQuery = ({mmkId, clinicId}: OwnerQuery) => ({
  queryKey: [...COUNTS, {mmkId, clinicId}],
  queryFn: async ({signal}: {signal: AbortSignal}) => {
    const body = {readState: 'Unread', mmkId: mmkId || undefined, clinicId} as const
    return (await readAnswer(fetchClient.POST('/notification/count', {body, signal}))) ?? null
  },
})

/** How many notifications the owner hasn't read yet. */
export function useNotificationsCount({enabled, ...owner}: OwnerQuery & {enabled?: boolean}) {
  const {data, isLoading, error, refetch} = useQuery({
    ...unreadCountQuery(owner),
    staleTime: STALE_TIME.NOTIFICATIONS,
    enabled,
  })
  return {count: typeof data === 'number' ? data : 0, isLoading, error, refetch}
}

export interface NotificationsSnapshot {
  lists: Snapshot
  counts: Snapshot
}

/** Stops refreshes, which might undo the mark, but no first load: the patient waits for that. */
const interruptRefreshes = (queryKey: QueryKey) =>
  interruptReads({queryKey, predicate: ({state}) => state.data !== undefined})

async function markAhead(
  isMarked: (notification: NotificationItem) => boolean,
  changeCount: (count: number) => number,
): Promise<NotificationsSnapshot> {
  await Promise.all([interruptRefreshes(qk.notificationsList), interruptRefreshes(COUNTS)])
  const snapshot = {lists: takeSnapshot(qk.notificationsList), counts: takeSnapshot(COUNTS)}
  updatePages<NotificationItem>(qk.notificationsList, item =>
    isMarked(item) ? {...item, isRead: true} : item,
  )
  queryClient.setQueriesData({queryKey: COUNTS}, (count: unknown) =>
    typeof count === 'number' ? changeCount(count) : count,
  )
  return snapshot
}

/** Lowers the count of every owner, for a notification doesn't tell whose it is. */
export const optimisticMarkAsRead = (notificationId: number) =>
  markAhead(
    ({id}) => id === notificationId,
    count => Math.max(0, count - 1),
  )

export const optimisticMarkAllAsRead = () =>
  markAhead(
    () => true,
    () => 0,
  )

export function rollbackNotifications({lists, counts}: NotificationsSnapshot) {
  restoreSnapshot(lists)
  restoreSnapshot(counts)
}

/** Shows the notification as read at once. When the request fails, it is unread again, without a message. */
export function useMarkAsRead() {
  const {mutate} = $api.useMutation('post', '/notification/state', {
    onMutate: ({body}) => optimisticMarkAsRead(body.notificationId).catch(() => undefined),
    onError: (_failure, _variables, snapshot) => snapshot && rollbackNotifications(snapshot),
    onSettled: () => invalidate(QueryKeys.notifications),
  })
  return {
    markAsRead: (notificationId: number) => mutate({body: {notificationId, isRead: true}}),
  }
}

export function useMarkAllAsRead() {
  const {mutateAsync, isPending} = $api.useMutation('post', '/notification/readAll', {
    onMutate: () => optimisticMarkAllAsRead().catch(() => undefined),
    onError: (_failure, _variables, snapshot) => snapshot && rollbackNotifications(snapshot),
    onSettled: () => invalidate(QueryKeys.notifications),
  })
  return {
    /** Fails when the server refuses, so that the screen can tell why. */
    markAllAsRead: async (mmkId: string) => {
      await mutateAsync({body: {mmkId}})
    },
    isPending,
  }
}

import {type InfiniteData, useQueries} from '@tanstack/react-query'
import {readAnswer} from './answer'
import {$api, fetchClient} from './client'
import {type MmkOwner, useMmkLinkedList} from './owners'
import {
  byStartIndex,
  createInfiniteQueryHook,
  type PagedList,
  type StartIndexPage,
  toRows,
} from './pagedList'
import {invalidate, queryClient, STALE_TIME} from './queryClient'
import {getQuery, QueryKeys, qk} from './queryKeys'
import type {CancelVisitRequest, OwnerQuery, Visit, VisitListQuery} from './schema'
import {sendForGood} from './sendForGood'

export const visitList: PagedList<VisitListQuery, Visit[], StartIndexPage> = {
  ...byStartIndex,
  queryKey: params => [...qk.visitList, params],
  queryFn: (params, page, signal) =>
    readAnswer(fetchClient.GET('/visit/list', {params: {query: {...params, ...page}}, signal})),
  defaultPageSize: 10,
  staleTime: STALE_TIME.DYNAMIC_DATA,
}

export const useVisitsInfinite = createInfiniteQueryHook(visitList)

/** The account holder's latest visits to doctors. */
export const usePastVisits = (count: number) =>
  $api.useQuery(
    'get',
    '/visit/list',
    {
      params: {
        query: {mmkId: undefined, futureVisits: false, type: 'Doctor', startIndex: 0, count},
      },
    },
    {staleTime: STALE_TIME.DYNAMIC_DATA},
  )

/**
 * The first visits of everybody in the account, each with the time at which it was read, by the phone's clock.
 * Undefined until everybody's are there.
 */
export function useEverybodysVisits(
  query: Omit<VisitListQuery, keyof OwnerQuery>,
  {enabled}: {enabled: boolean},
) {
  const {data: owners} = useMmkLinkedList()
  const readOf = ({number, clinicIds}: MmkOwner) =>
    $api.queryOptions(
      'get',
      '/visit/list',
      {params: {query: {...query, mmkId: number || undefined, clinicId: clinicIds[0]}}},
      {staleTime: STALE_TIME.DYNAMIC_DATA, enabled},
    )
  const reads = useQueries({queries: owners.map(readOf)})

  if (reads.some(({data}) => !data)) return undefined
  return reads.flatMap(({data = [], dataUpdatedAt: readAt}) =>
    data.map(visit => ({...visit, readAt})),
  )
}

interface OneVisitQuery {
  specificRecordId: number
  clinicId?: number
  mmkId: string | undefined
}

/** The visit out of a list that was read before: the card's own, or anybody's in the account when none is named. */
function findListedVisit({specificRecordId, clinicId, mmkId}: OneVisitQuery) {
  const lists = queryClient.getQueriesData<Visit[] | InfiniteData<Visit[]>>({
    queryKey: qk.visitList,
    predicate: ({queryKey}) => !mmkId || getQuery(queryKey).mmkId === mmkId,
  })
  for (const [, data] of lists) {
    const visit = toRows(data).find(one => one.id === specificRecordId && one.clinicId === clinicId)
    if (visit) return [visit]
  }
}

/** One visit. When no card is named, it may be anybody's in the account. */
export function useVisit(query: OneVisitQuery, {enabled = true} = {}) {
  const {data, isLoading, isFetching, error, refetch} = $api.useQuery(
    'get',
    '/visit/list',
    {params: {query}},
    {
      staleTime: STALE_TIME.DYNAMIC_DATA,
      enabled,
      // So a visit out of a list opens at once, and stays when it can't be read anew.
      initialData: () => findListedVisit(query),
      initialDataUpdatedAt: 0,
    },
  )
  return {visit: data?.[0], isLoading, isFetching, error, refetch}
}

/** Cancels a visit; every list that holds it, and its time, are read again. */
export function useCancelVisit() {
  const {mutateAsync} = $api.useMutation('post', '/visit/cancel')

  return async (body: CancelVisitRequest) => {
    const {planningId: specificRecordId, clinicId, mmkId} = body
    const query = {specificRecordId, clinicId, mmkId}
    const isCancelled = async () => {
      const [visit] = await readAnswer(fetchClient.GET('/visit/list', {params: {query}}))
      return visit?.isCancelled
    }
    await sendForGood<unknown>(() => mutateAsync({body}), isCancelled).finally(() =>
      invalidate(
        QueryKeys.notifications,
        QueryKeys.appointments,
        QueryKeys.directions,
        QueryKeys.schedule,
      ),
    )
  }
}

import type {InfiniteData} from '@tanstack/react-query'
import {readAnswer} from './answer'
import {$api, fetchClient} from './client'
import {NETWORK_FAILURE} from './errors'
import {
  byStartIndex,
  createInfiniteQueryHook,
  type PagedList,
  type StartIndexPage,
  toRows,
} from './pagedList'
import {invalidate, queryClient, STALE_TIME} from './queryClient'
import {QueryKeys, qk} from './queryKeys'
import type {AddVisitRequest, CancelVisitRequest, Visit, VisitListQuery} from './schema'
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

/** The latest visits to doctors, whoever of the account they were for. */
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

interface OneVisitQuery {
  specificRecordId: number
  clinicId?: number
  mmkId: string | undefined
}

/** The visit as a list of the same card has it. */
function findListedVisit({specificRecordId, clinicId, mmkId}: OneVisitQuery) {
  const lists = queryClient.getQueriesData<Visit[] | InfiniteData<Visit[]>>({
    queryKey: qk.visitList,
    predicate: ({queryKey}) => (queryKey.at(-1) as VisitListQuery).mmkId === mmkId,
  })
  for (const [, data] of lists) {
    const visit = toRows(data).find(one => one.id === specificRecordId && one.clinicId === clinicId)
    if (visit) return [visit]
  }
}

/** One visit. Without a card it may be anybody's of the account. */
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

/** Visits that the patient knows to be booked. One for another child, or of another kind, is another visit. */
const bookedIds = new Set<number>()

/** The patient's visit at exactly that time, if the clinic has it and the patient doesn't know yet. */
async function findNewVisitId({mmkId, plSubjId, visitDate}: AddVisitRequest) {
  const query = {mmkId, futureVisits: true, includeCancelled: false, startIndex: 0, count: 100}
  const visits = await readAnswer(fetchClient.GET('/visit/list', {params: {query}}))
  const visit = visits.find(
    ({id, startDateTime, doctor}) =>
      startDateTime === visitDate && doctor?.plSubjId === plSubjId && !bookedIds.has(id),
  )
  return visit?.id
}

/** Books a visit and resolves with its id. The time is gone then for whoever looks next. */
export function useBookVisit() {
  const {mutateAsync} = $api.useMutation('post', '/visit/add')

  return async (visit: AddVisitRequest): Promise<number> => {
    const book = async () => {
      const id = await mutateAsync({body: visit})
      // Of an answer that broke off nothing may be left. Without its id, another visit would pass for this one.
      if (typeof id !== 'number') throw new TypeError(NETWORK_FAILURE)
      return id
    }
    const id = await sendForGood(book, () => findNewVisitId(visit)).finally(() =>
      invalidate(
        QueryKeys.appointments,
        QueryKeys.directions,
        QueryKeys.schedule,
        // At a branch that is new to the patient, the booking has opened a card.
        QueryKeys.userProfile,
      ),
    )
    bookedIds.add(id)
    return id
  }
}

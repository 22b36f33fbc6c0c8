import {type InfiniteData, useQueries} from '@tanstack/react-query'
import {useEffect, useRef} from 'react'
import {readAnswer} from './answer'
import {$api, fetchClient} from './client'
import {findBookableDirection} from './directions'
import {NETWORK_FAILURE} from './errors'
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
import type {AddVisitRequest, CancelVisitRequest, OwnerQuery, Visit, VisitListQuery} from './schema'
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

/** The latest visits to doctors of everybody in the account. */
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

type VisitTime = Partial<Pick<AddVisitRequest, 'mmkId' | 'plSubjId' | 'visitDate'>>

/** There may be several: a clinic can offer one time for two children. */
async function readVisitIdsAt({mmkId, plSubjId, visitDate}: VisitTime) {
  const query = {mmkId, futureVisits: true, includeCancelled: false, startIndex: 0, count: 100}
  const visits = await readAnswer(fetchClient.GET('/visit/list', {params: {query}}))
  return visits
    .filter(
      ({startDateTime, doctor}) => startDateTime === visitDate && doctor?.plSubjId === plSubjId,
    )
    .map(({id}) => id)
}

/**
 * Books a visit and resolves with its id. The time is gone then for whoever looks next.
 *
 * When the answer gets lost, the new visit is the one that wasn't there before. So the patient's visits at the
 * chosen time are read as soon as it is known.
 */
export function useBookVisit({mmkId, plSubjId, visitDate}: VisitTime) {
  const {mutateAsync} = $api.useMutation('post', '/visit/add')
  const earlierVisits = useRef<{ids?: number[]; isSent?: boolean}>({})

  useEffect(() => {
    const earlier: typeof earlierVisits.current = {}
    earlierVisits.current = earlier
    if (!mmkId || !visitDate) return
    const keep = (ids: number[]) => {
      // After the sending, a list may hold the new visit, too. One without any still says that there was none.
      if (!earlier.isSent || !ids.length) earlier.ids = ids
    }
    readVisitIdsAt({mmkId, plSubjId, visitDate}).then(keep, () => {})
  }, [mmkId, plSubjId, visitDate])

  return async ({patientDirectionId: directionId, ...visit}: AddVisitRequest): Promise<number> => {
    // Another person may be chosen before the clinic has answered.
    const earlier = earlierVisits.current
    const patientDirectionId =
      directionId && (await findBookableDirection(directionId, visit.mmkId))

    const book = async () => {
      earlier.isSent = true
      const id = await mutateAsync({body: {...visit, patientDirectionId}})
      // Of an answer that broke off nothing may be left. Without its id, another visit would pass for this one.
      if (typeof id !== 'number') throw new TypeError(NETWORK_FAILURE)
      return id
    }
    const findBooked = async () => {
      const {ids} = earlier
      if (!ids) throw new Error('The earlier visits are unknown, so none can be told to be new')
      return (await readVisitIdsAt(visit)).find(id => !ids.includes(id))
    }
    return sendForGood(book, findBooked).finally(() =>
      invalidate(
        QueryKeys.appointments,
        QueryKeys.directions,
        QueryKeys.schedule,
        // At a branch that is new to the patient, the booking has opened a card.
        QueryKeys.userProfile,
      ),
    )
  }
}

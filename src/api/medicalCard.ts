import {asList, readList} from './answer'
import {$api, fetchClient} from './client'
import {useOwnerRead} from './ownerRead'
import {
  byStartIndex,
  createInfiniteQueryHook,
  type PagedList,
  type StartIndexPage,
} from './pagedList'
import {STALE_TIME} from './queryClient'
import {qk} from './queryKeys'
import type {
  IntakeSlot,
  MmkHeader,
  MmkHeadersQuery,
  MmkPrescribedDrug,
  PrescriptionsByDateQuery,
} from './schema'

export const mmkHeaderList: PagedList<MmkHeadersQuery, MmkHeader[], StartIndexPage> = {
  ...byStartIndex,
  queryKey: params => [...qk.mmkHeaders, params],
  queryFn: (params, page, signal) =>
    readList(fetchClient.GET('/mmk/headers', {params: {query: {...params, ...page}}, signal})),
  defaultPageSize: 10,
  staleTime: STALE_TIME.DYNAMIC_DATA,
}

export const useMmkHeadersInfinite = createInfiniteQueryHook(mmkHeaderList)

/** The intakes planned for a day or for one moment of it. */
export function useMmkPrescriptionsByDate({
  date,
  directionId,
}: Pick<PrescriptionsByDateQuery, 'date' | 'directionId'>) {
  const {owner, isOwnerKnown} = useOwnerRead()
  return $api.useQuery(
    'get',
    '/mmk/prescriptionsByDate',
    {params: {query: {...owner, allClinics: true, date, directionId}}},
    {staleTime: STALE_TIME.DYNAMIC_DATA, enabled: isOwnerKnown, select: asList<IntakeSlot>},
  )
}

/** All drugs prescribed to the owner, or those of one assignment. */
export function usePrescribedDrugs({
  patientDirectionId,
}: {
  patientDirectionId?: number | null
} = {}) {
  const {owner, isOwnerKnown} = useOwnerRead()
  const isOfAll = patientDirectionId === undefined || patientDirectionId === null
  return $api.useQuery(
    'get',
    '/mmk/prescribedDrugs',
    {params: {query: {...owner, patientDirectionId: patientDirectionId ?? undefined}}},
    {
      staleTime: STALE_TIME.DYNAMIC_DATA,
      enabled: isOwnerKnown && (isOfAll || !!patientDirectionId),
      select: asList<MmkPrescribedDrug>,
    },
  )
}

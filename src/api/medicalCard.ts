import {type InfiniteData, useMutation} from '@tanstack/react-query'
import {readAnswer} from './answer'
import {$api, fetchClient} from './client'
import {restartReads} from './optimistic'
import {useOwnerRead} from './ownerRead'
import {
  byStartIndex,
  createInfiniteQueryHook,
  type PagedList,
  type StartIndexPage,
} from './pagedList'
import {invalidate, queryClient, STALE_TIME} from './queryClient'
import {getQuery, QueryKeys, qk} from './queryKeys'
import type {
  Intake,
  IntakeSlot,
  MmkHeader,
  MmkHeadersQuery,
  MmkPrescribedDrug,
  MmkReviewBody,
  PrescriptionsByDateQuery,
} from './schema'
import {sendForGood} from './sendForGood'
import {useFromCache} from './useFromCache'

export const mmkHeaderList: PagedList<MmkHeadersQuery, MmkHeader[], StartIndexPage> = {
  ...byStartIndex,
  queryKey: params => [...qk.mmkHeaders, params],
  queryFn: (params, page, signal) =>
    readAnswer(fetchClient.GET('/mmk/headers', {params: {query: {...params, ...page}}, signal})),
  defaultPageSize: 10,
  staleTime: STALE_TIME.DYNAMIC_DATA,
}

export const useMmkHeadersInfinite = createInfiniteQueryHook(mmkHeaderList)

/** The record as a list of the same owner has it, so that it opens at once, also offline. */
function findListedRecord({recordId, clinicId}: RecordQuery, mmkId: string | undefined) {
  const lists = queryClient.getQueriesData<InfiniteData<MmkHeader[]>>({queryKey: qk.mmkHeaders})
  for (const [key, list] of lists) {
    const isOfOwner = getQuery(key).mmkId === mmkId
    const record =
      isOfOwner &&
      list?.pages?.flat().find(record => record.id === recordId && record.clinicId === clinicId)
    if (record) return record
  }
}

interface RecordQuery {
  recordId: number
  /** that keeps the record */
  clinicId?: number
  doctorId?: number
}

/** One record of the chosen owner, with its files. */
export function useMmkRecord({recordId, clinicId, doctorId}: RecordQuery) {
  const {owner, isOwnerKnown, toOwnerRead} = useOwnerRead()
  const {mmkId} = owner
  const options = {
    staleTime: STALE_TIME.DYNAMIC_DATA,
    enabled: isOwnerKnown,
  }

  const specificRecord = {specificRecordId: recordId, mmkId, clinicId, startIndex: 0, count: 10}
  const headers = $api.useQuery('get', '/mmk/headers', {params: {query: specificRecord}}, options)
  const listed = useFromCache(() =>
    isOwnerKnown ? findListedRecord({recordId, clinicId}, mmkId) : undefined,
  )
  const content = $api.useQuery(
    'get',
    '/mmk/recordData',
    {params: {query: {id: recordId, clinicId, mmkId, letterFilter: 1, doctorId}}},
    options,
  )
  const header = toOwnerRead(headers)
  const data = toOwnerRead(content)

  return {
    record: header.data ? header.data[0] : listed,
    recordData: data.data,
    isLoading: header.isLoading || data.isLoading,
    // A record that isn't in the card has no content either, and asking again brings none.
    error: header.data?.length === 0 ? undefined : (data.error ?? header.error),
    refetch: () => Promise.all([header.refetch(), data.refetch()]),
  }
}

/** The stars that the clinic knows of the record. */
async function findRating({mmkId, clinicId, motconsuId: specificRecordId}: MmkReviewBody) {
  const query = {specificRecordId, mmkId, clinicId, startIndex: 0, count: 10}
  const [record] = await readAnswer(fetchClient.GET('/mmk/headers', {params: {query}}))
  return record?.rating
}

/** Rates the visit behind a record; every list that holds the record then says so. */
export const useAddMmkReview = () =>
  useMutation({
    mutationKey: ['post', '/mmk/review'],
    mutationFn: (body: MmkReviewBody) =>
      sendForGood<unknown>(
        () => readAnswer(fetchClient.POST('/mmk/review', {body})),
        () => findRating(body),
      ),
    onSettled: () => invalidate(QueryKeys.medicalRecords),
  })

/** What records can be narrowed to. */
export const useMmkRecordTypes = () =>
  $api.useQuery('get', '/mmk/recordTypes', {}, {staleTime: STALE_TIME.REFERENCE_DATA})

/** The intakes planned for a day or for one moment of it. */
export function useMmkPrescriptionsByDate({
  date,
  directionId,
}: Pick<PrescriptionsByDateQuery, 'date' | 'directionId'>) {
  const {owner, isOwnerKnown, toOwnerRead} = useOwnerRead()
  const read = $api.useQuery(
    'get',
    '/mmk/prescriptionsByDate',
    {params: {query: {...owner, allClinics: true, date, directionId}}},
    {staleTime: STALE_TIME.DYNAMIC_DATA, enabled: isOwnerKnown},
  )
  return toOwnerRead(read)
}

/** All drugs prescribed to the owner, or those of one assignment. */
export function usePrescribedDrugs({
  patientDirectionId,
}: {
  patientDirectionId?: number | null
} = {}) {
  const {owner, isOwnerKnown, toOwnerRead} = useOwnerRead()
  const isOfAll = patientDirectionId === undefined || patientDirectionId === null
  const read = $api.useQuery(
    'get',
    '/mmk/prescribedDrugs',
    {params: {query: {...owner, patientDirectionId: patientDirectionId ?? undefined}}},
    {
      staleTime: STALE_TIME.DYNAMIC_DATA,
      enabled: isOwnerKnown && (isOfAll || !!patientDirectionId),
    },
  )
  return toOwnerRead(read)
}

/**
 * Tells the clinic whether a dose was taken, and changes the cached lists as well: with a bad connection
 * they can't be read again, and a dose that looks forgotten might be taken twice.
 */
export function useMarkIntake() {
  const {
    owner: {mmkId, clinicId = 0},
  } = useOwnerRead()
  const {mutateAsync} = $api.useMutation('post', '/mmk/prescribedDrugState')

  return async (drugIntakeId: number, state: string) => {
    await mutateAsync({body: {mmkId, clinicId, drugIntakeId, state}})
    // A read that began earlier would bring the former state back.
    await restartReads({queryKey: qk.mmkPrescriptionsByDate})
    await restartReads({queryKey: qk.mmkPrescribedDrugs})
    const mark = <Item extends Intake>(intake: Item) =>
      intake?.id === drugIntakeId ? {...intake, state} : intake
    const ofOwner = {params: {query: {mmkId}}}
    queryClient.setQueriesData<IntakeSlot[]>(
      {queryKey: [...qk.mmkPrescriptionsByDate, ofOwner]},
      slots => slots?.map(slot => ({...slot, intakes: slot.intakes?.map(mark)})),
    )
    queryClient.setQueriesData<MmkPrescribedDrug[]>(
      {queryKey: [...qk.mmkPrescribedDrugs, ofOwner]},
      drugs => drugs?.map(drug => ({...drug, drugIntakes: drug.drugIntakes?.map(mark)})),
    )
  }
}

/** The names of the medicines that the owner takes now, by their ids. */
export function useActiveDrugNames() {
  const {owner, isOwnerKnown} = useOwnerRead()
  const {data} = $api.useQuery(
    'get',
    '/drug/prescriptions',
    {params: {query: {...owner, recordStatus: 'Active'}}},
    {staleTime: STALE_TIME.DYNAMIC_DATA, enabled: isOwnerKnown},
  )
  const drugs = data?.prescriptions?.flatMap(({drug}) => drug ?? []) ?? []
  return {
    names: new Map(drugs.map(({drugId = 0, drugName = ''}) => [drugId, drugName])),
    hasNone: !!data && !drugs.length,
  }
}

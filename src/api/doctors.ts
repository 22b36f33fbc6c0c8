import {type InfiniteData, useMutation, useQuery} from '@tanstack/react-query'
import {parseDate} from '@/utils/parseDate'
import {readAnswer} from './answer'
import {$api, fetchClient} from './client'
import {isRetryableError} from './errors'
import {interruptReads, updatePages} from './optimistic'
import {
  byStartIndex,
  createInfiniteQueryHook,
  getNextStartIndexParam,
  type PagedList,
  type StartIndexPage,
  toRows,
} from './pagedList'
import {invalidate, queryClient, STALE_TIME} from './queryClient'
import {QueryKeys, qk} from './queryKeys'
import type {
  ClinicDoctor,
  ClinicDoctorsQuery,
  DoctorFreeDatesQuery,
  DoctorInfo,
  DoctorReviewRequest,
  DoctorReviewsPage,
  DoctorReviewsQuery,
  DoctorSpecialization,
  DoctorSpecializationsQuery,
  DoctorTimeSlotsQuery,
} from './schema'
import {sendForGood} from './sendForGood'

export const useClinicDoctorsInfinite = createInfiniteQueryHook<
  ClinicDoctorsQuery,
  ClinicDoctor[],
  StartIndexPage
>({
  ...byStartIndex,
  queryKey: params =>
    params.favoriteOnly ? [...qk.clinicFavoriteDoctors, params] : [...qk.clinicDoctors, params],
  queryFn: (params, page, signal) =>
    readAnswer(fetchClient.GET('/clinic/doctors', {params: {query: {...params, ...page}}, signal})),
  defaultPageSize: 10,
  staleTime: STALE_TIME.SCHEDULE,
})

/** A doctor as some list has shown them. */
function findListedDoctor(doctorId: number, clinicId?: number) {
  const lists = [qk.clinicDoctors, qk.clinicFavoriteDoctors, qk.clinicDoctorSpecs].flatMap(
    queryKey =>
      queryClient.getQueriesData<InfiniteData<ClinicDoctor[]> | ClinicDoctor[]>({queryKey}),
  )
  return lists
    .flatMap(([, list]) => toRows(list))
    .find(({doctor}) => doctor.id === doctorId && (!clinicId || doctor.clinicId === clinicId))
}

/**
 * A doctor alone, at one clinic or at whichever comes first. Until the answer is there, and when none
 * comes, `item` is what a list has shown: enough to tell who it is, not to book a visit.
 */
export function useClinicDoctor({doctorId, clinicId}: {doctorId: number; clinicId?: number}) {
  const {data, error, isLoading, refetch} = $api.useQuery(
    'get',
    '/clinic/doctors',
    {params: {query: {doctorId, clinicId, startIndex: 0, count: 1}}},
    {
      staleTime: STALE_TIME.SCHEDULE,
      // A cabinet has no page.
      enabled: !!doctorId,
    },
  )
  return {
    item: data ? data[0] : findListedDoctor(doctorId, clinicId),
    isAnswered: data !== undefined,
    isLoading,
    error: data ? undefined : error,
    refetch,
  }
}

/** The first of the patient's favourite doctors. */
export function useFavoriteDoctors(count: number) {
  const query = {favoriteOnly: true, startIndex: 0, count}
  return useQuery({
    queryKey: [...qk.clinicFavoriteDoctors, query],
    queryFn: () => readAnswer(fetchClient.GET('/clinic/doctors', {params: {query}})),
    staleTime: STALE_TIME.REFERENCE_DATA,
  })
}

export const specializationList: PagedList<
  DoctorSpecializationsQuery,
  DoctorSpecialization[],
  StartIndexPage
> = {
  ...byStartIndex,
  queryKey: params => [...qk.clinicSpecializations, params],
  queryFn: (params, page, signal) =>
    readAnswer(
      fetchClient.GET('/clinic/doctorSpecializations', {
        params: {query: {...params, ...page}},
        signal,
      }),
    ),
  defaultPageSize: 20,
  staleTime: STALE_TIME.REFERENCE_DATA,
}

export const useClinicSpecializationsInfinite = createInfiniteQueryHook(specializationList)

const noReviews: DoctorReviewsPage = {reviews: [], distribution: [], rating: null}

/** Rating and distribution are the doctor's whole ones on each page; screens take the first page's. */
export const useDoctorReviewsInfinite = createInfiniteQueryHook<
  DoctorReviewsQuery,
  DoctorReviewsPage,
  StartIndexPage
>({
  ...byStartIndex,
  getNextPageParam: ({reviews = []}, page) => getNextStartIndexParam(reviews.length, page),
  queryKey: params => [...qk.clinicReviews, params],
  queryFn: async (params, page, signal) =>
    (await readAnswer(
      fetchClient.GET('/clinic/doctorReviews', {params: {query: {...params, ...page}}, signal}),
    )) ?? noReviews,
  defaultPageSize: 20,
  staleTime: STALE_TIME.REFERENCE_DATA,
})

/** Reviews bear no name. One of today with the same stars and words is the patient's own. */
async function hasTakenReview({doctorId, clinicId, rating, text}: DoctorReviewRequest) {
  if (!text.trim()) throw new Error('Stars alone may be anybody’s')
  const query = {doctorId, clinicId, startIndex: 0, count: 20}
  const page = await readAnswer(fetchClient.GET('/clinic/doctorReviews', {params: {query}}))
  return page?.reviews?.some(
    review =>
      review.rating === rating &&
      (review.text ?? '').trim() === text.trim() &&
      parseDate(review.date)?.isSame(Date.now(), 'day'),
  )
}

/** Says whether the clinic has taken it. */
async function addDoctorReview(body: DoctorReviewRequest): Promise<boolean> {
  const answer = await sendForGood(
    () => readAnswer(fetchClient.POST('/clinic/doctorReview', {body})),
    async () => ((await hasTakenReview(body)) ? 'OK' : undefined),
  )
  const isTaken = answer === 'OK'
  if (isTaken) invalidate(QueryKeys.doctorReview)
  return isTaken
}

export function useAddDoctorReview() {
  const {mutateAsync, isPending} = useMutation({mutationFn: addDoctorReview})
  return {addDoctorReview: mutateAsync, isPending}
}

/** The days on which somebody has time. */
export const useDoctorFreeDates = (
  query: DoctorFreeDatesQuery,
  settings?: {enabled?: boolean; staleTime?: number},
) =>
  $api.useQuery(
    'get',
    '/planning/doctorFreeDates',
    {params: {query}},
    {staleTime: STALE_TIME.SCHEDULE, ...settings},
  )

/** The times of a day at which a doctor can be visited, in the clinic's order. */
export const useDoctorTimeSlots = (query: DoctorTimeSlotsQuery, enabled: boolean) =>
  $api.useQuery(
    'get',
    '/planning/doctorsTimeSlots',
    {params: {query}},
    {staleTime: STALE_TIME.SCHEDULE, enabled},
  )

/** Changes the heart on every list that shows the doctor, except the favourites, which are read anew. */
const showHeart = (doctorId: number, isFavorite: boolean) =>
  updatePages<ClinicDoctor>(qk.clinicDoctors, item =>
    item.doctor.id === doctorId ? {...item, review: {...item.review, isFavorite}} : item,
  )

/** The choices that aren't on all lists yet, by the doctor's id. */
const chosenHearts = new Map<number, boolean>()

/** The heart shows at once what the patient has chosen, and turns back when the server refuses. */
export function useToggleFavoriteDoctor() {
  const {mutateAsync, isPending} = $api.useMutation('post', '/clinic/toggleFavoriteDoctor')

  const toggleFavoriteDoctor = async ({
    doctor: {id, clinicId},
    isFavorite,
  }: {
    doctor: Pick<DoctorInfo, 'id' | 'clinicId'>
    isFavorite: boolean
  }): Promise<boolean> => {
    const isChosen = !isFavorite
    // The server can only toggle the heart: a second request would undo the first.
    if (chosenHearts.get(id) === isChosen) return isChosen
    chosenHearts.set(id, isChosen)

    const resumeReads = await interruptReads({queryKey: qk.clinicDoctors})
    showHeart(id, isChosen)
    try {
      await mutateAsync({body: {clinicId, doctorId: id}}).finally(resumeReads)
      await queryClient.invalidateQueries({queryKey: qk.clinicFavoriteDoctors})
    } catch (failure) {
      showHeart(id, isFavorite)
      // The server may have changed the heart all the same.
      if (isRetryableError(failure)) invalidate(QueryKeys.favoriteDoctors, [qk.clinicDoctors])
      throw failure
    } finally {
      chosenHearts.delete(id)
    }
    return isChosen
  }
  return {toggleFavoriteDoctor, isPending}
}

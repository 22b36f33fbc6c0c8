import {$api} from './client'
import {STALE_TIME} from './queryClient'
import type {VisitKindsQuery} from './schema'

/** What kind of visit was booked, if the clinic names exactly one. */
export function usePlExam({plExamId, clinicId}: {plExamId?: number; clinicId?: number}) {
  const {data, isLoading} = $api.useQuery(
    'get',
    '/planning/plExam',
    {params: {query: {clinicId: clinicId ?? 0, page: 0, plExamId: plExamId ?? 0}}},
    {staleTime: STALE_TIME.SCHEDULE, enabled: !!plExamId && !!clinicId},
  )
  return {visitKind: data?.count === 1 ? data.plExamInfo?.[0] : undefined, isLoading}
}

/** What can be booked, by clinic and speciality. */
export const useVisitKinds = (query: VisitKindsQuery) =>
  $api.useQuery('get', '/planning/visitKinds', {params: {query}}, {staleTime: STALE_TIME.SCHEDULE})

import {useIsAuthorized} from '@/store'
import {getBookedVisitId} from '@/utils/directions'
import {readAnswer} from './answer'
import {useAppInfo} from './appInfo'
import {$api, fetchClient} from './client'
import {useOwnerRead} from './ownerRead'
import {queryClient, STALE_TIME} from './queryClient'
import {getQuery, qk} from './queryKeys'
import type {Direction, MmkDirectionsQuery} from './schema'
import {useFromCache} from './useFromCache'

/** The referrals of the chosen owner. */
export function useDirections({
  allAccess = true,
  ...query
}: Omit<MmkDirectionsQuery, 'mmkId'> = {}) {
  const isAuthorized = !!useIsAuthorized()
  const {appInfo} = useAppInfo()
  const {owner, isOwnerKnown, toOwnerRead} = useOwnerRead()
  const isOn = isAuthorized && !!appInfo?.isDirectionsEnabled

  const read = $api.useQuery(
    'get',
    '/mmk/directions',
    {params: {query: {mmkId: owner.mmkId, ...query, allAccess}}},
    {staleTime: STALE_TIME.DYNAMIC_DATA, enabled: isOn && isOwnerKnown},
  )
  const directions = toOwnerRead(read)
  return {...directions, isLoading: isOn && directions.isLoading}
}

/** The direction as a list of the same owner has it, so that it opens at once, also offline. */
function findListedDirection(id: number, mmkId: string | undefined) {
  for (const [key, directions] of queryClient.getQueriesData<Direction[]>({
    queryKey: qk.mmkDirections,
  })) {
    const direction =
      getQuery(key).mmkId === mmkId && directions?.find(direction => direction.id === id)
    if (direction) return direction
  }
}

/** One referral. */
export function useDirection(id: number) {
  const {owner, isOwnerKnown, toOwnerRead} = useOwnerRead()
  const {mmkId} = owner
  const read = $api.useQuery(
    'get',
    '/mmk/directions',
    {params: {query: {specificRecordId: id, allAccess: true, mmkId}}},
    {staleTime: STALE_TIME.DYNAMIC_DATA, enabled: isOwnerKnown},
  )
  const listed = useFromCache(() => (isOwnerKnown ? findListedDirection(id, mmkId) : undefined))
  const {data, ...direction} = toOwnerRead(read)
  return {direction: data ? data[0] : listed, ...direction}
}

/**
 * The id for a booking, if that person's direction still wants a visit. Since the booking began,
 * another person may have been chosen, or the visit booked.
 */
export async function findBookableDirection(id: number, mmkId: string | undefined) {
  const query = {specificRecordId: id, allAccess: true, mmkId}
  const [direction] = await readAnswer(fetchClient.GET('/mmk/directions', {params: {query}}))
  return direction && getBookedVisitId(direction) === undefined ? id : undefined
}

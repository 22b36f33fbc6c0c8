import {$api} from './client'
import {queryClient, STALE_TIME} from './queryClient'
import {qk} from './queryKeys'
import type {ClinicFilial} from './schema'

/** The branch as the list of all of them has it, if that was read. */
const findKnownFilial = (clinicId?: number) =>
  queryClient
    .getQueryData<ClinicFilial[]>([...qk.clinicFilials, {}])
    ?.filter(({id}) => id === clinicId)

/** All branches, or a list of the one asked for. */
export const useClinicFilials = (clinicId?: number) =>
  $api.useQuery(
    'get',
    '/clinic/filials',
    clinicId === undefined ? {} : {params: {query: {clinicId}}},
    {staleTime: STALE_TIME.REFERENCE_DATA, placeholderData: () => findKnownFilial(clinicId)},
  )

/** What the branch of a visit or record is called. Without a clinic there is none to name. */
export function useClinicTitle(clinicId?: number) {
  const {data = []} = $api.useQuery(
    'get',
    '/clinic/filials',
    {params: {query: {clinicId}}},
    {
      staleTime: STALE_TIME.REFERENCE_DATA,
      enabled: !!clinicId,
      placeholderData: () => findKnownFilial(clinicId),
    },
  )
  return (data.find(({id}) => id === clinicId) ?? data[0])?.title
}

/** The brand that keeps a card. */
export const useBrandInfo = (brandId?: number) =>
  $api.useQuery(
    'get',
    '/clinic/brandInfo',
    {params: {query: {brandId: brandId ?? 0}}},
    {staleTime: STALE_TIME.REFERENCE_DATA, enabled: !!brandId},
  )

export const usePromoActions = (id?: number) =>
  $api.useQuery('get', '/clinic/promoActions', id === undefined ? {} : {params: {query: {id}}}, {
    staleTime: STALE_TIME.REFERENCE_DATA,
  })

export const useFaq = (enabled = true) =>
  $api.useQuery('get', '/faq', {}, {staleTime: STALE_TIME.APP_CONFIG, enabled})

/** Whether the clinic grants one more map. What isn't a plain answer grants nothing. */
export function useMapAllowance() {
  const {data, isFetching} = $api.useQuery(
    'get',
    '/mapAllowCheck',
    {},
    {staleTime: STALE_TIME.APP_CONFIG},
  )
  return {isAllowed: !!data && typeof data !== 'object', isFetching}
}

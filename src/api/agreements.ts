import {$api} from './client'
import {queryClient, STALE_TIME} from './queryClient'

const params = {query: {platform: 'android'}} as const
const staleTime = STALE_TIME.REFERENCE_DATA

/** What the clinic wants a new patient to accept. */
export const useAgreementTypes = () =>
  $api.useQuery('get', '/agreementTypes', {params}, {staleTime})

/** The same agreements outside a screen. They are read again when that failed before. */
export const readAgreementTypes = () =>
  queryClient.fetchQuery($api.queryOptions('get', '/agreementTypes', {params}, {staleTime}))

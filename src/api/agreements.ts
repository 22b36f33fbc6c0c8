import {asList} from './answer'
import {$api} from './client'
import {queryClient, STALE_TIME} from './queryClient'
import type {AgreementType} from './schema'

const params = {query: {platform: 'android'}} as const
const staleTime = STALE_TIME.REFERENCE_DATA

/** What the clinic wants a new patient to accept. */
export const useAgreementTypes = () =>
  $api.useQuery('get', '/agreementTypes', {params}, {staleTime, select: asList<AgreementType>})

/** The same without a screen. It is asked for again when it couldn't be read before. */
export const readAgreementTypes = async () =>
  asList(
    await queryClient.fetchQuery(
      $api.queryOptions('get', '/agreementTypes', {params}, {staleTime}),
    ),
  )

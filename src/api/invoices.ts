import {readAnswer} from './answer'
import {$api, fetchClient} from './client'
import {isNotFound} from './errors'
import {
  createInfiniteQueryHook,
  getNextPageIndexParam,
  type PagedList,
  type PageIndexPage,
} from './pagedList'
import {STALE_TIME} from './queryClient'
import {qk} from './queryKeys'
import type {InvoiceListQuery, InvoiceSummary} from './schema'

const invoiceList: PagedList<InvoiceListQuery, InvoiceSummary[], PageIndexPage> = {
  queryKey: params => [...qk.invoiceList, params],
  queryFn: (params, page, signal) =>
    readAnswer(fetchClient.GET('/invoice/list', {params: {query: {...params, ...page}}, signal})),
  initialPageParam: pageSize => ({pageIndex: 0, pageSize}),
  getNextPageParam: ({length}, page) => getNextPageIndexParam(length, page),
  defaultPageSize: 10,
  staleTime: STALE_TIME.DYNAMIC_DATA,
}

export const useInvoiceListInfinite = createInfiniteQueryHook(invoiceList)

interface OneInvoiceQuery {
  invoiceId: string
  clinicId?: number
  mmkId: string | undefined
}

/** One invoice with its services; neither data nor an error when the card doesn't have it. */
export function useInvoice(query: OneInvoiceQuery, {enabled = true} = {}) {
  const {data, isFetching, error, refetch} = $api.useQuery(
    'get',
    '/invoice/byId',
    {params: {query}},
    {staleTime: STALE_TIME.DYNAMIC_DATA, enabled},
  )
  return {data, isFetching, error: isNotFound(error) ? undefined : error, refetch}
}

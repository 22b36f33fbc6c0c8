import {readList} from './answer'
import {fetchClient} from './client'
import {
  byStartIndex,
  createInfiniteQueryHook,
  type PagedList,
  type StartIndexPage,
} from './pagedList'
import {STALE_TIME} from './queryClient'
import {qk} from './queryKeys'
import type {Visit, VisitListQuery} from './schema'

export const visitList: PagedList<VisitListQuery, Visit[], StartIndexPage> = {
  ...byStartIndex,
  queryKey: params => [...qk.visitList, params],
  queryFn: (params, page, signal) =>
    readList(fetchClient.GET('/visit/list', {params: {query: {...params, ...page}}, signal})),
  defaultPageSize: 10,
  staleTime: STALE_TIME.DYNAMIC_DATA,
}

export const useVisitsInfinite = createInfiniteQueryHook(visitList)

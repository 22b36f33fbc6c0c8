import {
  type InfiniteData,
  type QueryFunctionContext,
  type QueryKey,
  useInfiniteQuery,
} from '@tanstack/react-query'
import type * as schema from './schema'

export type StartIndexPage = Required<schema.StartIndexPage>
export type PageIndexPage = Required<schema.PageIndexPage>

/** How one of the server's lists is read page by page. The page size is no part of the key. */
export interface PagedList<Params, Page, PageParam> {
  queryKey: (params: Params) => QueryKey
  queryFn: (params: Params, page: PageParam, signal?: AbortSignal) => Promise<Page>
  initialPageParam: (pageSize: number) => PageParam
  getNextPageParam: (lastPage: Page, lastPageParam: PageParam) => PageParam | undefined
  defaultPageSize: number
  staleTime: number
}

/** A page shorter than asked for is the last. */
export const getNextStartIndexParam = (
  length: number,
  {startIndex, count}: StartIndexPage,
): StartIndexPage | undefined =>
  length < count ? undefined : {startIndex: startIndex + count, count}

export const getNextPageIndexParam = (
  length: number,
  {pageIndex, pageSize}: PageIndexPage,
): PageIndexPage | undefined =>
  length < pageSize ? undefined : {pageIndex: pageIndex + 1, pageSize}

/** How most lists are paged: by the place of the page's first item. */
export const byStartIndex = {
  initialPageParam: (count: number): StartIndexPage => ({startIndex: 0, count}),
  getNextPageParam: ({length}: unknown[], page: StartIndexPage) =>
    getNextStartIndexParam(length, page),
}

/** The items of a list as the cache has it, whole or by pages. */
export const toRows = <Item>(list: Item[] | InfiniteData<Item[]> = []) =>
  'pages' in list ? list.pages.flat() : list

/** Used by the screen's hook and by `prefetch.ts`, which reads the first page ahead. */
export const pagedQuery = <Params, Page, PageParam>(
  list: PagedList<Params, Page, PageParam>,
  params: Params,
  pageSize = list.defaultPageSize,
) => ({
  queryKey: list.queryKey(params),
  queryFn: ({pageParam, signal}: QueryFunctionContext) =>
    list.queryFn(params, pageParam as PageParam, signal),
  initialPageParam: list.initialPageParam(pageSize),
  getNextPageParam: (lastPage: Page, _pages: Page[], lastPageParam: PageParam) =>
    list.getNextPageParam(lastPage, lastPageParam),
})

export interface PagedReadOptions {
  enabled?: boolean
  /** The page size, unless another screen has filled the list already. */
  initialCount?: number
}

export const createInfiniteQueryHook =
  <Params, Page, PageParam>(list: PagedList<Params, Page, PageParam>) =>
  (params: Params, {enabled, initialCount}: PagedReadOptions = {}) =>
    useInfiniteQuery({
      ...pagedQuery(list, params, initialCount),
      staleTime: list.staleTime,
      enabled,
    })

import type {InfiniteData, UseInfiniteQueryResult} from '@tanstack/react-query'
import {showApiError} from '@/api'
import {RefreshControl} from './RefreshControl'

interface PagedListOptions {
  /** It isn't known yet whose list is to be read. */
  isWaiting?: boolean
  /** Why it can't be found out whose list it is, and how to try again. */
  waitingError?: unknown
  onRetryWaiting?: () => unknown
}

type PagedRead<Item> = Pick<
  UseInfiniteQueryResult,
  | 'error'
  | 'isFetching'
  | 'isFetchingNextPage'
  | 'isFetchNextPageError'
  | 'hasNextPage'
  | 'fetchNextPage'
  | 'refetch'
> & {data?: Pick<InfiniteData<Item[]>, 'pages'>}

const noItems: never[] = []

/**
 * What a `ContentList` wants to know of a list that is read page by page.
 */
export function usePagedList<Item>(
  read: PagedRead<Item>,
  {isWaiting = false, waitingError, onRetryWaiting}: PagedListOptions = {},
) {
  'use memo'
  const pages = read.data?.pages
  const isKnown = pages !== undefined
  const items: Item[] = pages?.flat() ?? noItems

  const refresh = async () => {
    const {error, data} = await read.refetch()
    if (error && data) showApiError(error)
  }
  const readNextPage = async () => {
    if (read.hasNextPage && !read.isFetching) await read.fetchNextPage()
  }

  return {
    items,
    listProps: {
      isLoading: isWaiting || read.isFetchingNextPage || (read.isFetching && !isKnown),
      error: isKnown && !read.isFetchNextPageError ? undefined : (waitingError ?? read.error),
      onRetry: waitingError ? onRetryWaiting : isKnown ? readNextPage : refresh,
      onEndReached: readNextPage,
      refreshControl: (
        <RefreshControl
          // The next page is announced under the rows, and a first read in their place.
          refreshing={read.isFetching && isKnown && !read.isFetchingNextPage}
          onRefresh={refresh}
        />
      ),
    },
  }
}

import type {InfiniteData, QueryFilters, QueryKey} from '@tanstack/react-query'
import {queryClient} from './queryClient'

/*
 * A change that shows before the server has answered: stop the reads that are under way, or a late
 * answer would undo it; remember what the cache holds; change it; put it back when the request fails.
 */

export type Snapshot = [QueryKey, unknown][]

/** Returns a function that starts the stopped reads again. */
export async function interruptReads(filters: QueryFilters) {
  const running = queryClient
    .getQueryCache()
    .findAll({...filters, fetchStatus: 'fetching'})
    .map(query => ({query, meta: query.state.fetchMeta ?? undefined}))
  await queryClient.cancelQueries(filters)

  return () => {
    for (const {query, meta} of running) {
      if (query.isActive()) query.fetch(undefined, {meta}).catch(() => {})
    }
  }
}

/** After a change at the clinic, or of patient or clinic: reads that are under way would tell how it was before. */
export async function restartReads(filters: QueryFilters = {}) {
  const resumeReads = await interruptReads(filters)
  resumeReads()
}

export const takeSnapshot = (queryKey: QueryKey): Snapshot => queryClient.getQueriesData({queryKey})

/** Puts the data back, except what a sign-out has removed meanwhile. */
export function restoreSnapshot(snapshot: Snapshot) {
  for (const [key, data] of snapshot) {
    queryClient.setQueryData(key, (present: unknown) => (present === undefined ? present : data))
  }
}

/** Changes the items of every cached list below the key. Entries that hold no pages stay as they are. */
export function updatePages<Item>(queryKey: QueryKey, update: (item: Item) => Item) {
  queryClient.setQueriesData<InfiniteData<Item[]>>({queryKey}, list =>
    list?.pages ? {...list, pages: list.pages.map(page => page.map(update))} : list,
  )
}

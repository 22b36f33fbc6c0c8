import {$api, STALE_TIME} from '@/api'
import type {StoryItem} from '@/api/schema'

const byOrder = (one: StoryItem, other: StoryItem) =>
  (one.sortOrder ?? 0) - (other.sortOrder ?? 0) || one.storyId - other.storyId

/** Those that have something to show, in the order in which they are shown. */
export const getShownStories = (stories: StoryItem[] = []) =>
  stories.filter(({media}) => media?.length).sort(byOrder)

/** The clinic's stories. */
export function useStories() {
  const {data, isFetching, isStale} = $api.useQuery(
    'get',
    '/story/list',
    {},
    {staleTime: STALE_TIME.REFERENCE_DATA},
  )
  return {stories: getShownStories(data?.stories), isLoaded: !!data, isFetching, isStale}
}

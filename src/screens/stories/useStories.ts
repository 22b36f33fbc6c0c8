import {$api, STALE_TIME} from '@/api'
import type {StoryItem} from '@/api/schema'

const byOrder = (one: StoryItem, other: StoryItem) =>
  (one.sortOrder ?? 0) - (other.sortOrder ?? 0) || one.storyId - other.storyId

/** The clinic's stories in the order in which they are shown. */
export function useStories() {
  const {data, isFetching} = $api.useQuery(
    'get',
    '/story/list',
    {},
    {staleTime: STALE_TIME.REFERENCE_DATA},
  )
  const stories = (data?.stories ?? []).filter(({media}) => media?.length).sort(byOrder)
  return {stories, isLoaded: !!data, isFetching}
}

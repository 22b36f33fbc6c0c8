import {getMediaCachePrimaryKey, type MediaCacheEntity, type MediaCachePrimaryKey} from '@/store'

/*
 * Where the viewer goes from one picture or video, and which one is wanted next. All of them are given
 * in the order in which they are shown, story after story.
 */

const findPosition = (all: MediaCacheEntity[], {storyId, storyMediaId}: MediaCachePrimaryKey) =>
  all.findIndex(media => media.storyId === storyId && media.id === storyMediaId)

const getFirstOf = (all: MediaCacheEntity[], storyId?: number) =>
  all.find(media => media.storyId === storyId)

const toKey = (media?: MediaCacheEntity) => media && getMediaCachePrimaryKey(media)

/** The first page of a neighbouring story; nothing beyond the ends. */
export function getMediaCacheIdForStoryChange(
  all: MediaCacheEntity[],
  current: MediaCachePrimaryKey,
  direction: 'next' | 'previous',
) {
  const storyIds = [...new Set(all.map(({storyId}) => storyId))]
  const index = storyIds.indexOf(current.storyId)
  if (index < 0) return undefined
  return toKey(getFirstOf(all, storyIds[index + (direction === 'next' ? 1 : -1)]))
}

/** The neighbouring page. Going back to the previous story leads to its first page. */
export function getMediaCacheIdForMediaChange(
  all: MediaCacheEntity[],
  current: MediaCachePrimaryKey,
  direction: 'next' | 'previous',
) {
  const position = findPosition(all, current)
  const media = position < 0 ? undefined : all[position + (direction === 'next' ? 1 : -1)]
  return toKey(media?.storyId === current.storyId ? media : getFirstOf(all, media?.storyId))
}

/** The page that is shown, its neighbours, and the beginnings of the neighbouring stories. */
export function getNextMediaToCache(current: MediaCachePrimaryKey, all: MediaCacheEntity[]) {
  const position = findPosition(all, current)
  if (position < 0) return undefined
  const ofStory = all.filter(({storyId}) => storyId === current.storyId)
  const {index = 0} = all[position] ?? {}
  const find = (key?: MediaCachePrimaryKey) => key && all[findPosition(all, key)]

  return [
    all[position],
    ofStory[index + 1],
    ofStory[index - 1],
    find(getMediaCacheIdForStoryChange(all, current, 'next')),
    find(getMediaCacheIdForStoryChange(all, current, 'previous')),
  ].find(media => media && !media.isReady && !media.isError)
}

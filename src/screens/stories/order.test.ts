/*
 * Checks where the viewer goes from a page and which file is fetched next, on three small stories
 * written as "story-page" keys.
 */
import {storyToMediaCacheAdapter} from '@/store'
import {
  getMediaCacheIdForMediaChange,
  getMediaCacheIdForStoryChange,
  getNextMediaToCache,
} from './order'

const makeStory = (storyId: number, pages: number) =>
  storyToMediaCacheAdapter({
    storyId,
    media: Array.from({length: pages}, () => ({contentType: 'image/png'})),
  })

/**
 * The story ids are neither rising nor falling, so a result that followed the numbers instead of
 * the positions would show.
 */
const all = [...makeStory(8, 2), ...makeStory(3, 3), ...makeStory(5, 1)]
const key = (text: string) => {
  const [storyId, storyMediaId] = text.split('-').map(Number) as [number, number]
  return {storyId, storyMediaId}
}
const write = (found?: {storyId: number; storyMediaId: number}) =>
  found && `${found.storyId}-${found.storyMediaId}`

// Going back from 3-1 gives 8-1 and not 8-2, because a former story is entered at its first page.
test.each([
  ['8-1', {previous: undefined, next: '8-2', nextStory: '3-1'}],
  ['8-2', {previous: '8-1', next: '3-1', nextStory: '3-1'}],
  ['3-1', {previous: '8-1', next: '3-2', nextStory: '5-1'}],
  ['5-1', {previous: '3-1', next: undefined, nextStory: undefined}],
])('from %s the viewer goes to the right page, or closes', (from, {previous, next, nextStory}) => {
  expect(write(getMediaCacheIdForMediaChange(all, key(from), 'previous'))).toBe(previous)
  expect(write(getMediaCacheIdForMediaChange(all, key(from), 'next'))).toBe(next)
  expect(write(getMediaCacheIdForStoryChange(all, key(from), 'next'))).toBe(nextStory)
})

// Around 3-1 the candidates are 3-1, 3-2, 5-1 and 8-1. The last is marked as failed and left out,
// and 3-3 is no direct neighbour, so it isn't fetched either.
test('files are fetched around the shown page, and a failed one not again', () => {
  const order: string[] = []
  let media = all.map(page => ({...page, isError: page.storyId === 8 && page.isFirst}))
  for (;;) {
    const next = getNextMediaToCache(key('3-1'), media)
    if (!next) break
    order.push(`${next.storyId}-${next.id}`)
    media = media.map(page =>
      page.storyId === next.storyId && page.id === next.id ? {...page, isReady: true} : page,
    )
  }
  expect(order).toEqual(['3-1', '3-2', '5-1'])
})

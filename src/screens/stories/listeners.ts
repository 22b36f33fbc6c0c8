/*
 * Turns story actions into their consequences: downloads, page changes, reports to the server and
 * analytics, and clean-up. Most paths meet in setStoryMedia: opening or turning a page dispatches
 * it, and it in turn starts the download loop and the reports. The order of pages comes from
 * ./order and the files from ./files/mediaFiles, while the store holds what is shown and what is
 * ready.
 */
import {createAsyncThunk, isAnyOf} from '@reduxjs/toolkit'
import {fetchClient, invalidate, QueryKeys} from '@/api'
import type {StoryState} from '@/api/schema'
import {
  FETCH_MEDIA,
  initStories,
  type MediaCacheEntity,
  type MediaCachePrimaryKey,
  mediaCachePrimaryKeyToEntityId,
  mediaCacheToEntityId,
  nextMedia,
  nextStory,
  openStory,
  previousMedia,
  previousStory,
  type RootState,
  refreshMediaCache,
  resetMediaCache,
  resetStorySlice,
  type StartListening,
  selectCurrentMedia,
  selectCurrentMediaCacheKey,
  selectMediaCacheArray,
  setStoryMedia,
} from '@/store'
import {AnalyticEventName, analytics} from '@/utils/analytics'
import {deleteMediaCacheFile, flushMediaCache, prepareMediaCache} from './files/mediaFiles'
import {
  getMediaCacheIdForMediaChange,
  getMediaCacheIdForStoryChange,
  getNextMediaToCache,
} from './order'

const findMedia = (state: RootState, key: MediaCachePrimaryKey): MediaCacheEntity | undefined =>
  selectMediaCacheArray(state).find(
    media => mediaCacheToEntityId(media) === mediaCachePrimaryKeyToEntityId(key),
  )

const fetchMedia = createAsyncThunk<string, MediaCachePrimaryKey, {state: RootState}>(
  FETCH_MEDIA,
  async (key, {getState}) => {
    // Repeated when all files were deleted meanwhile: the stories may be other ones by now.
    for (;;) {
      // Looked up again in each round. If the key has gone from the store, the thunk rejects
      // instead of looping on.
      const media = findMedia(getState(), key)
      if (!media) throw new Error('Media not found')
      const path = await prepareMediaCache(media)
      if (path) return path
    }
  },
)

/** What follows from the stories' actions. */
export function addStoryMiddlewareListeners(startListening: StartListening) {
  // Shared by all runs of the effect below. A run that finds it set may leave at once, because the
  // running loop reads the store again after its present download.
  let isFetching = false

  // One download at a time. After each, the next one is chosen around what is shown by then.
  startListening({
    matcher: isAnyOf(setStoryMedia, resetMediaCache),
    effect: async (_action, {dispatch, getState}) => {
      if (isFetching) return
      isFetching = true
      try {
        // A failed download doesn't end the loop, since a dispatched thunk resolves even when it
        // was rejected. The loop relies on the store marking each page as ready or failed;
        // otherwise the same page would be chosen again.
        for (;;) {
          const current = selectCurrentMediaCacheKey(getState())
          const next = current && getNextMediaToCache(current, selectMediaCacheArray(getState()))
          if (!next) return
          await dispatch(fetchMedia({storyId: next.storyId, storyMediaId: next.id}))
        }
      } finally {
        isFetching = false
      }
    },
  })

  startListening({
    actionCreator: openStory,
    effect: ({payload: {storyId}}, {dispatch}) => {
      dispatch(setStoryMedia({storyId, storyMediaId: 1}))
    },
  })

  startListening({
    matcher: isAnyOf(nextStory, previousStory, nextMedia, previousMedia),
    effect: (action, {dispatch, getState}) => {
      const current = selectCurrentMediaCacheKey(getState())
      if (!current) return
      // From page 8-1 of a two-page story, nextMedia leads to 8-2, but nextStory to the first page
      // of the following story.
      const find = isAnyOf(nextStory, previousStory)(action)
        ? getMediaCacheIdForStoryChange
        : getMediaCacheIdForMediaChange
      const direction = isAnyOf(nextStory, nextMedia)(action) ? 'next' : 'previous'
      // After the last page, or before the first, nothing is found, and the stories close.
      dispatch(setStoryMedia(find(selectMediaCacheArray(getState()), current, direction)))
    },
  })

  startListening({
    actionCreator: refreshMediaCache,
    effect: async ({payload: key}, {dispatch, getState}) => {
      const media = findMedia(getState(), key)
      if (!media) return
      // The file must go first. resetMediaCache starts the download loop, which would take a path
      // that is still listed for present.
      await deleteMediaCacheFile(media)
      dispatch(resetMediaCache(key))
    },
  })

  startListening({
    actionCreator: setStoryMedia,
    effect: (_action, {getState}) => {
      const media = selectCurrentMedia(getState())
      // A page that is both first and last sends both reports.
      if (media?.isFirst) report(media.storyId, 'opened')
      if (media?.isLast) report(media.storyId, 'viewed')
    },
  })

  startListening({
    actionCreator: initStories,
    effect: ({payload: {stories, isAutoPlayEnabled}}, {dispatch}) => {
      // Only the first unseen story with autoShow opens, in the order of the given list.
      const story = stories.find(({autoShow, isOpened}) => autoShow && !isOpened)
      if (isAutoPlayEnabled && story) dispatch(openStory(story))
    },
  })

  startListening({
    actionCreator: resetStorySlice,
    effect: () => {
      // Not awaited: the wipe counter rises before the first wait inside, so a download under way
      // will notice it.
      flushMediaCache()
      invalidate(QueryKeys.stories)
    },
  })
}

function report(storyId: number, state: StoryState) {
  // A report that fails is dropped and doesn't disturb the viewer. The analytics event goes out
  // either way.
  fetchClient.POST('/story/state', {body: {storyId, state}}).catch(() => {})
  analytics.reportEvent({
    name: AnalyticEventName.Stories,
    attributes: {id: storyId, action: state},
  })
}

import {
  type Action,
  createEntityAdapter,
  createSelector,
  createSlice,
  type PayloadAction,
} from '@reduxjs/toolkit'
import type {StoryItem} from '@/api/schema'
import type {RootState} from './applicationStore'
import {
  type MediaCacheEntity,
  type MediaCachePrimaryKey,
  mediaCachePrimaryKeyToEntityId,
  mediaCacheToEntityId,
  storyToMediaCacheAdapter,
} from './storyMedia'

export const STORY_SLICE_TOKEN = 'story'

/**
 * The operation that downloads a picture or video and gives its address. It belongs to the stories'
 * own folder; the slice follows its stages.
 */
export const FETCH_MEDIA = `${STORY_SLICE_TOKEN}/fetchMedia` as const
type FetchMediaStage<Stage extends string> = Action<`${typeof FETCH_MEDIA}/${Stage}`> & {
  meta: {arg: MediaCachePrimaryKey}
}

const mediaCacheAdapter = createEntityAdapter({selectId: mediaCacheToEntityId})

/** The three last are there together, and only while a story is open. */
const initialState = {
  /** a story may open by itself */
  isAutoPlayStoryEnabled: false,
  isInitialized: false,
  /** in the order in which they are shown */
  storyIdsInMediaCache: [] as number[],
  mediaCache: mediaCacheAdapter.getInitialState(),
  isSoundOn: false,
  storyId: undefined as number | undefined,
  storyMediaId: undefined as number | undefined,
  isPaused: undefined as boolean | undefined,
}

export type StorySliceState = typeof initialState

const changeMedia = (
  state: StorySliceState,
  key: MediaCachePrimaryKey,
  changes: Partial<MediaCacheEntity>,
) =>
  mediaCacheAdapter.updateOne(state.mediaCache, {id: mediaCachePrimaryKeyToEntityId(key), changes})

function fillMediaCache(state: StorySliceState, stories: StoryItem[]) {
  mediaCacheAdapter.setAll(state.mediaCache, stories.flatMap(storyToMediaCacheAdapter))
  state.storyIdsInMediaCache = stories.map(({storyId}) => storyId)
  state.isInitialized = true
}

const slice = createSlice({
  name: STORY_SLICE_TOKEN,
  initialState,
  reducers: {
    setAutoPlaySetting(state, {payload}: PayloadAction<boolean>) {
      state.isAutoPlayStoryEnabled = payload
    },
    /** Shows a picture or video, paused until it is ready; without a key the stories close. */
    setStoryMedia(state, {payload: key}: PayloadAction<MediaCachePrimaryKey | undefined>) {
      if (key && !state.mediaCache.entities[mediaCachePrimaryKeyToEntityId(key)]) return
      state.storyId = key?.storyId
      state.storyMediaId = key?.storyMediaId
      state.isPaused = key && true
    },
    pauseStory(state) {
      if (state.isPaused !== undefined) state.isPaused = true
    },
    playStory(state) {
      if (state.isPaused !== undefined) state.isPaused = false
    },
    toggleSoundOnOff(state) {
      state.isSoundOn = !state.isSoundOn
    },
    setMediaError(state, {payload}: PayloadAction<MediaCachePrimaryKey & {error?: string}>) {
      changeMedia(state, payload, {isReady: false, isError: true, error: payload.error})
    },
    /** Back to "not downloaded". */
    resetMediaCache(state, {payload: key}: PayloadAction<MediaCachePrimaryKey>) {
      changeMedia(state, key, {isReady: false, isError: false, error: undefined, path: undefined})
      if (state.storyId === key.storyId && state.storyMediaId === key.storyMediaId) {
        state.isPaused = true
      }
    },
    initMediaCache(state, {payload: stories}: PayloadAction<StoryItem[]>) {
      fillMediaCache(state, stories)
    },
    initStories(
      state,
      {payload}: PayloadAction<{stories: StoryItem[]; isAutoPlayEnabled: boolean}>,
    ) {
      state.isAutoPlayStoryEnabled = payload.isAutoPlayEnabled
      fillMediaCache(state, payload.stories)
    },
    resetStorySlice: () => initialState,

    // What these ask for is done by the listeners.
    openStory(_state, _action: PayloadAction<Pick<StoryItem, 'storyId'>>) {},
    nextStory() {},
    previousStory() {},
    nextMedia() {},
    previousMedia() {},
    refreshMediaCache(_state, _action: PayloadAction<MediaCachePrimaryKey>) {},
  },
  extraReducers: builder =>
    builder
      .addCase(`${FETCH_MEDIA}/pending`, (state, {meta}: FetchMediaStage<'pending'>) => {
        changeMedia(state, meta.arg, {isReady: false, isError: false, error: undefined})
      })
      .addCase(
        `${FETCH_MEDIA}/fulfilled`,
        (state, {meta, payload: path}: FetchMediaStage<'fulfilled'> & {payload: string}) => {
          changeMedia(state, meta.arg, {isReady: true, path})
        },
      )
      .addCase(
        `${FETCH_MEDIA}/rejected`,
        (state, {meta, error}: FetchMediaStage<'rejected'> & {error: {message?: string}}) => {
          changeMedia(state, meta.arg, {isError: true, error: error.message})
        },
      ),
})

export const StoryReducer = slice.reducer
/** @spare */
export const StoryActions = slice.actions
export const {
  setAutoPlaySetting,
  setStoryMedia,
  pauseStory,
  playStory,
  toggleSoundOnOff,
  setMediaError,
  resetMediaCache,
  initMediaCache,
  initStories,
  resetStorySlice,
  openStory,
  nextStory,
  previousStory,
  nextMedia,
  previousMedia,
  refreshMediaCache,
} = slice.actions

export const selectSliceState = (state: RootState) => state[STORY_SLICE_TOKEN]
export const selectIsInitialized = (state: RootState) => selectSliceState(state).isInitialized
export const selectCurrentStoryId = (state: RootState) => selectSliceState(state).storyId
export const selectIsPaused = (state: RootState) => selectSliceState(state).isPaused ?? true
export const selectIsSoundOn = (state: RootState) => selectSliceState(state).isSoundOn
/** @spare */
export const selectIsAutoPlayEnabled = (state: RootState) =>
  selectSliceState(state).isAutoPlayStoryEnabled
export const selectStoryIdsFromMediaCache = (state: RootState) =>
  selectSliceState(state).storyIdsInMediaCache

export const selectIsCurrentStory = (storyId: number) => (state: RootState) =>
  selectCurrentStoryId(state) === storyId

export const selectCurrentMediaCacheKey = createSelector(
  selectSliceState,
  ({storyId, storyMediaId}): MediaCachePrimaryKey | undefined =>
    storyId && storyMediaId ? {storyId, storyMediaId} : undefined,
)

/** Every picture and video, story after story. */
export const {selectAll: selectMediaCacheArray} = mediaCacheAdapter.getSelectors(
  (state: RootState) => selectSliceState(state).mediaCache,
)

const selectMedia = (state: RootState, key: MediaCachePrimaryKey): MediaCacheEntity | undefined =>
  selectSliceState(state).mediaCache.entities[mediaCachePrimaryKeyToEntityId(key)]

export const selectCurrentMedia = (state: RootState) => {
  const key = selectCurrentMediaCacheKey(state)
  return key && selectMedia(state, key)
}

/** The story's shown picture or video; the first one when the story isn't open. */
export const selectCurrentMediaForStory = (storyId: number) => (state: RootState) =>
  selectIsCurrentStory(storyId)(state)
    ? selectCurrentMedia(state)
    : selectMedia(state, {storyId, storyMediaId: 1})

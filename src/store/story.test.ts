import {applicationStore} from './applicationStore'
import {
  FETCH_MEDIA,
  initStories,
  pauseStory,
  playStory,
  resetMediaCache,
  selectCurrentMedia,
  selectCurrentMediaForStory,
  selectIsPaused,
  setStoryMedia,
} from './story'
import {MediaType} from './storyMedia'

const {dispatch, getState} = applicationStore

beforeEach(() =>
  dispatch(
    initStories({
      stories: [
        {storyId: 12, media: [{contentType: 'image/png'}, {contentType: 'video/mp4', duration: 7}]},
        {storyId: 13, media: [{contentType: 'Image/png', duration: 0}]},
      ],
      isAutoPlayEnabled: true,
    }),
  ),
)

test('a story shows its own picture or video, another one its first', () => {
  dispatch(setStoryMedia({storyId: 12, storyMediaId: 2}))
  dispatch(setStoryMedia({storyId: 99, storyMediaId: 1}))
  expect(selectCurrentMedia(getState())).toMatchObject({
    type: MediaType.Video,
    fileExtension: 'mp4',
    durationMs: 7000,
    isLast: true,
  })
  expect(selectCurrentMediaForStory(13)(getState())).toMatchObject({
    type: MediaType.UNKNOWN,
    durationMs: 5000,
    isFirst: true,
    isLast: true,
  })
})

test('what is downloaded anew waits, paused, until it is ready', () => {
  const key = {storyId: 12, storyMediaId: 1}
  dispatch(setStoryMedia(key))
  dispatch({type: `${FETCH_MEDIA}/fulfilled`, meta: {arg: key}, payload: 'file:///cache/12-1.png'})
  dispatch(playStory())
  expect(selectCurrentMedia(getState())).toMatchObject({isReady: true})
  expect(selectIsPaused(getState())).toBe(false)

  dispatch(resetMediaCache(key))
  expect(selectCurrentMedia(getState())).toMatchObject({isReady: false, path: undefined})
  expect(selectIsPaused(getState())).toBe(true)
})

test('closed stories stay closed', () => {
  dispatch(setStoryMedia())
  dispatch(pauseStory())
  expect(getState().story.isPaused).toBeUndefined()
  expect(selectCurrentMedia(getState())).toBeUndefined()
})

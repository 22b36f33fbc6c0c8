/*
 * Runs the real store and listeners with a mocked download, to see that a reset during a download
 * leaves no error behind.
 */
import {
  applicationStore,
  initStories,
  openStory,
  resetStorySlice,
  selectCurrentMedia,
  startListening,
} from '@/store'
import {downloadFile} from '@/utils/files'
import {addStoryMiddlewareListeners} from './listeners'

jest.mock('@/utils/files', () => ({downloadFile: jest.fn()}))
jest.mock('@/platform/files', () => jest.requireActual('../../../tests/unit/memoryDevice').files)
const {dispatch, getState} = applicationStore

test('a story that is opened again while its former download runs shows no failure', async () => {
  addStoryMiddlewareListeners(startListening)
  const story = {storyId: 1, media: [{contentType: 'image/png'}]}
  const open = () => {
    dispatch(initStories({stories: [story], isAutoPlayEnabled: false}))
    dispatch(openStory(story))
  }
  // Holds the resolver of the first download, so that the test decides when it ends.
  let breakOff = (_nothing: undefined) => {}
  jest
    .mocked(downloadFile)
    .mockReturnValueOnce(new Promise(resolve => (breakOff = resolve)))
    .mockResolvedValue({uri: '', status: 200, headers: {}})

  open()
  dispatch(resetStorySlice())
  open()
  // Ending with nothing would normally be a failure. The reset has raised the wipe counter,
  // though, so the thunk goes round again and gets the second, good result.
  breakOff(undefined)
  await new Promise(resolve => setTimeout(resolve, 50))
  expect(selectCurrentMedia(getState())).toMatchObject({isReady: true})
})

import {act, screen, waitFor} from '@testing-library/react'
import {
  applicationStore,
  resetStorySlice,
  selectCurrentStoryId,
  setStoryMedia,
  startListening,
} from '@/store'
import {drawInApp, signIn} from '../../../tests/unit/renderInApp'
import {failure, scriptPaths} from '../../../tests/unit/scriptedServer'
import {addStoryMiddlewareListeners} from './listeners'
import {StoryWidget} from './StoryWidget'

jest.mock('@/platform/files', () => jest.requireActual('../../../tests/unit/memoryDevice').files)
const {dispatch, getState} = applicationStore

test('a story opens by itself, but not again out of a list from before it was seen', async () => {
  signIn()
  addStoryMiddlewareListeners(startListening)
  const story = {storyId: 1, autoShow: true, isOpened: false, media: [{contentType: 'image/png'}]}
  scriptPaths({'/story/list': {stories: [story]}})
  drawInApp(<StoryWidget isAutoPlayStoryEnabled />)
  await waitFor(() => expect(selectCurrentStoryId(getState())).toBe(1))

  act(() => void dispatch(setStoryMedia()))
  scriptPaths({'/story/list': failure(400)})
  act(() => void dispatch(resetStorySlice()))
  expect(screen.queryByRole('button')).toBeNull()
  await screen.findByRole('button')
  expect(selectCurrentStoryId(getState())).toBeUndefined()
})

/*
 * Checks when `StoryWidget` may open a story by itself. The widget runs with the real store and
 * the story listeners, against scripted server answers, and the tests read the current story id
 * from the store.
 */
import {NavigationContext} from '@react-navigation/native'
import {act, screen, waitFor} from '@testing-library/react'
import {
  applicationStore,
  resetStorySlice,
  selectCurrentStoryId,
  setChatsState,
  setStoryMedia,
  startListening,
} from '@/store'
import {showInApp, signIn} from '../../../tests/unit/renderInApp'
import {failure, scriptPaths} from '../../../tests/unit/scriptedServer'
import {addStoryMiddlewareListeners} from './listeners'
import {StoryWidget} from './StoryWidget'

jest.mock('@/platform/files', () => jest.requireActual('../../../tests/unit/memoryDevice').files)
const {dispatch, getState} = applicationStore

const story = {storyId: 1, autoShow: true, isOpened: false, media: [{contentType: 'image/png'}]}

/** The widget on a home tab that is or isn't in front. */
const draw = (isInFront: boolean) => {
  const navigation = {isFocused: () => isInFront, addListener: () => () => {}}
  return showInApp(
    <NavigationContext value={navigation as never}>
      <StoryWidget isAutoPlayStoryEnabled />
    </NavigationContext>,
  )
}

// The listeners are added once, as the store is shared by the tests; its state is reset before
// each.
beforeAll(() => addStoryMiddlewareListeners(startListening))
beforeEach(() => {
  signIn()
  dispatch(resetStorySlice())
  dispatch(setChatsState({isActive: false}))
})

test.each([
  {cover: 'another scene', isInFront: false},
  {cover: 'the chat', isInFront: true, chat: {isActive: true, isVisible: true}},
])('no story opens by itself over $cover', async ({isInFront, chat}) => {
  if (chat) dispatch(setChatsState(chat))
  scriptPaths({'/story/list': {stories: [story]}})
  draw(isInFront)
  // The button shows that the list has arrived. Without this wait the check below would pass
  // before a story had a chance to open.
  await screen.findByRole('button')
  expect(selectCurrentStoryId(getState())).toBeUndefined()
})

test('a story opens by itself, but not again out of a list from before it was seen', async () => {
  scriptPaths({'/story/list': {stories: [story]}})
  draw(true)
  await waitFor(() => expect(selectCurrentStoryId(getState())).toBe(1))

  // Closes the story, then makes the server fail and empties the slice. The button that comes back
  // must stem from the earlier answer, where `isOpened` is still false.
  act(() => void dispatch(setStoryMedia()))
  scriptPaths({'/story/list': failure(400)})
  act(() => void dispatch(resetStorySlice()))
  // Proves that the old button is gone, so the one awaited next belongs to the restored list.
  expect(screen.queryByRole('button')).toBeNull()
  await screen.findByRole('button')
  expect(selectCurrentStoryId(getState())).toBeUndefined()
})

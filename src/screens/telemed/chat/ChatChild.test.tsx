import {act} from '@testing-library/react'
import {ChatStoreContext} from '@/chat'
import {createChatStore} from '@/chat/store/chatStore'
import {emptyChatState} from '@/chat/store/records'
import {applicationStore, selectChatsState, setChatsState} from '@/store'
import {drawInApp} from '../../../../tests/unit/renderInApp'
import {ChatChild} from './ChatChild'

const {dispatch, getState} = applicationStore

test.each([
  ['their room', {contactId: 7}, undefined],
  ['a group of the same number', {groupId: 7}, 7],
  ['no room', {}, 7],
])('the wish for doctor 7 lasts until their room is open; there is %s', (_, room, wish) => {
  dispatch(setChatsState({isActive: true, activeChatUserId: 7, activeGroupId: null}))
  const store = createChatStore(emptyChatState)
  store.getState().setActiveRoom(room)
  drawInApp(
    <ChatStoreContext value={store}>
      <ChatChild />
    </ChatStoreContext>,
  )
  expect(selectChatsState(getState()).activeChatUserId).toBe(wish)
})

test.each([
  ['opens another room', 'room'],
  ['leaves the chat', 'leave'],
])('a wish for a room that isn’t there is given up by whoever %s', (_, way) => {
  dispatch(setChatsState({isActive: true, activeChatUserId: 7, activeGroupId: null}))
  const store = createChatStore(emptyChatState)
  drawInApp(
    <ChatStoreContext value={store}>
      <ChatChild />
    </ChatStoreContext>,
  )
  act(() => {
    if (way === 'room') store.getState().setActiveRoom({contactId: 5})
    else dispatch(setChatsState({isVisible: false, isMinimized: true}))
  })
  expect(selectChatsState(getState()).activeChatUserId).toBeUndefined()
})

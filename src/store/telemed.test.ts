import {applicationStore} from './applicationStore'
import {
  selectChatsState,
  selectUnreadChatsCount,
  setChatComponentState,
  setChatsState,
} from './telemed'

const {dispatch, getState} = applicationStore

test.each([
  ['opening shows the window', [{isActive: true}], {isActive: true, isVisible: true}],
  [
    'hiding forgets that back closes the window',
    [
      {isActive: true, shouldCloseChatsWindowOnBack: true},
      {isVisible: false, isMinimized: true},
    ],
    {isMinimized: true, shouldCloseChatsWindowOnBack: false},
  ],
  [
    'closing leaves no bubble',
    [
      {isVisible: false, isMinimized: true},
      {isActive: false, isMinimized: true},
    ],
    {isActive: false, isMinimized: false},
  ],
  [
    'a chat given as empty is cleared, one not given stays',
    [{activeChatUserId: 7, activeGroupId: 8}, {activeChatUserId: undefined}],
    {activeChatUserId: undefined, activeGroupId: 8},
  ],
])('chat window: %s', (_, changes, expected) => {
  for (const change of changes) dispatch(setChatsState(change))
  expect(selectChatsState(getState())).toMatchObject(expected)
})

test('counts chats with unread messages', () => {
  expect(selectUnreadChatsCount(getState())).toBe(0)
  dispatch(
    setChatComponentState({
      user: {userId: 1},
      contactGather: {2: {unreadCount: 3}, 3: {unreadCount: 0}, 4: {}},
      groupGather: {5: {unreadCount: 1}},
    }),
  )
  expect(selectUnreadChatsCount(getState())).toBe(2)
})

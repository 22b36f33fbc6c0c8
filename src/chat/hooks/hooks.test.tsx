import {act, renderHook} from '@testing-library/react'
import type {ComponentProps, PropsWithChildren} from 'react'
import {RestContext} from '../connection/RestProvider'
import {SocketContext} from '../connection/SocketProvider'
import {getDraft, setDraft} from '../device/drafts'
import {ChatStoreContext} from '../store/ChatStoreContext'
import {createChatStore} from '../store/chatStore'
import {type ChatMessage, emptyChatState} from '../store/records'
import {ChatLanguageProvider} from '../texts/ChatLanguageProvider'
import type {SearchAnswer, WireMessage} from '../wire'
import {useChatNavigation} from './useChatNavigation'
import {useChatSearch} from './useChatSearch'
import {useDraft} from './useDraft'
import {useBubbleActions} from './useMessageMenus'
import {useSendPermissions} from './useSendPermissions'
import {useUnreadTracking} from './useUnreadTracking'

beforeEach(() => {
  jest.useFakeTimers()
  localStorage.clear()
})
afterEach(() => jest.useRealTimers())

const contact = (userId: number) => ({
  userId,
  username: `Doctor ${userId}`,
  avatar: '',
})

/** Renders a hook inside a chat whose server does what the test says. */
function renderInChat<Props, Result>(hook: (props: Props) => Result, initialProps: Props) {
  const store = createChatStore({...emptyChatState, user: {...emptyChatState.user, userId: 1}})
  const sendMessage = jest.fn()
  const refresh = jest.fn(async () => true)
  const answers: ((answer: SearchAnswer) => void)[] = []
  const searchMessages = jest.fn(() => new Promise(resolve => answers.push(resolve as never)))
  const socket = {sendMessage, refresh} as unknown as ComponentProps<typeof SocketContext>['value']
  const reads = {searchMessages} as unknown as ComponentProps<typeof RestContext>['value']

  const wrapper = ({children}: PropsWithChildren) => (
    <ChatLanguageProvider locale="en">
      <ChatStoreContext value={store}>
        <RestContext value={reads}>
          <SocketContext value={socket}>{children}</SocketContext>
        </RestContext>
      </ChatStoreContext>
    </ChatLanguageProvider>
  )
  const rendered = renderHook(hook, {initialProps, wrapper})
  return {...rendered, ...store, sendMessage, refresh, searchMessages, answers}
}

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds))

describe('a room that the host asks for', () => {
  const open = (request: Parameters<typeof useChatNavigation>[0]) =>
    renderInChat(useChatNavigation, request)

  test('opens as soon as it arrives, once for each request', async () => {
    const request = {}
    const {getState, rerender, sendMessage} = open({activeChatUserId: 7, request})
    await pass(100)
    const message = {_id: 'm1', userId: 7, contactId: 1, content: 'Hello', cdate: '2030-05-02'}
    act(() => getState().setContactGather({...contact(7), messages: [message]}))
    await pass(100)
    expect(getState().activeRoomKey).toEqual({type: 'contact', id: 7})
    expect(sendMessage.mock.calls).toEqual([['markAsRead', {contactId: 7, _id: 'm1'}]])

    act(() => getState().setActiveRoom({}))
    act(() => getState().setContactGather(contact(8)))
    rerender({activeChatUserId: 7, request})
    await pass(100)
    expect(getState().activeRoomKey).toBe(null)
    rerender({activeChatUserId: 7, request: {}})
    await pass(100)
    expect(getState().activeRoomKey).toEqual({type: 'contact', id: 7})
  })

  test('is asked for when the server’s rooms lack it', async () => {
    const {getState, refresh} = open({activeChatUserId: 7, request: {}})
    await pass(100)
    expect(refresh).not.toHaveBeenCalled()
    act(() => getState().setIsChatsLoaded(true))
    expect(refresh).toHaveBeenCalledTimes(1)
  })

  test('is given up by whoever opens another one', async () => {
    const {getState, result} = open({activeChatUserId: 7, request: {}})
    act(() => getState().setContactGather(contact(5)))
    act(() => result.current.onChangeChat(contact(5)))
    act(() => getState().setContactGather(contact(7)))
    await pass(100)
    expect(getState().activeRoomKey).toEqual({type: 'contact', id: 5})
  })
})

test('the search asks after a pause, and an older answer never replaces a newer one', async () => {
  const {result, getState, searchMessages, answers} = renderInChat(useChatSearch, undefined)
  act(() => getState().setActiveRoom({contactId: 7}))
  const type = (text: string) => act(() => result.current.handleSearch(text))
  const found = (...ids: string[]) => ids.map(_id => ({_id}) as WireMessage)
  type('p')
  type('pa')
  await pass(300)
  type('pain')
  await pass(300)
  expect(searchMessages.mock.calls).toEqual([
    [{contactId: 7, search: 'pa'}],
    [{contactId: 7, search: 'pain'}],
  ])
  answers[1]?.({messages: found('new', 'newer')} as never)
  answers[0]?.({messages: found('old')} as never)
  await pass(0)
  expect(result.current).toMatchObject({
    searchResults: found('new', 'newer'),
    currentSearchIndex: 0,
  })
  for (const step of ['prev', 'next', 'next'] as const) {
    act(() => result.current.handleSearchNavigate(step))
  }
  expect(result.current.currentSearchIndex).toBe(1)

  type('knee')
  expect(result.current.isSearching).toBe(true)
  await pass(300)
  answers[2]?.(null as never)
  await pass(0)
  expect(result.current).toMatchObject({isSearching: false, hasSearchFailed: true})

  act(() => getState().setActiveRoom({contactId: 8}))
  expect(result.current).toMatchObject({isSearchVisible: false, searchQuery: '', searchResults: []})
})

test('a typed text is kept at once, and stays with its room', () => {
  setDraft('user:8', 'About my knee')
  const {result, rerender} = renderHook(useDraft, {initialProps: 'user:7'})
  act(() => result.current.onInputTextChanged('About my '))
  rerender('user:8')
  expect(result.current.inputText).toBe('About my knee')
  expect(getDraft('user:7')).toBe('About my ')

  const {clearDraft} = result.current
  act(() => expect([clearDraft(), clearDraft()]).toEqual([true, false]))
  expect([result.current.inputText, getDraft('user:8')]).toEqual(['', ''])
  act(() => result.current.onInputTextChanged('One more thing'))
  expect(getDraft('user:8')).toBe('One more thing')
  act(() => result.current.onInputTextChanged('  '))
  expect(getDraft('user:8')).toBe('')
})

test('the host’s answer about one doctor never holds for another, and is asked for again', async () => {
  let hours = [7]
  const rule = jest.fn(room => hours.includes(room.userId))
  const {result, rerender} = renderHook(room => useSendPermissions(room, rule), {
    initialProps: contact(7),
  })
  expect(result.current.isChatSendingMessagesEnabled).toBe(true)
  rerender(contact(8))
  expect(result.current.isChatSendingMessagesEnabled).toBe(false)
  hours = [8]
  await pass(30_000)
  expect(result.current.isChatSendingMessagesEnabled).toBe(true)
})

test('new messages are counted while the patient reads older ones', () => {
  const message = (_id: string) => ({_id, createdAt: new Date(_id.charCodeAt(0))}) as ChatMessage
  const list = (...ids: string[]) => ids.map(message)
  const {result, rerender} = renderHook(({messages, isUp}) => useUnreadTracking(messages, isUp), {
    initialProps: {messages: list('b', 'a'), isUp: false},
  })
  act(() => result.current.onScrolledUp())
  rerender({messages: list('e', 'd', 'c', 'b', 'a'), isUp: true})
  expect(result.current).toMatchObject({unreadInViewCount: 3, firstUnreadMessageId: 'c'})
  act(() =>
    result.current.onViewableItemsChanged({
      viewableItems: [{item: message('c')}, {item: message('a')}],
    }),
  )
  expect(result.current).toMatchObject({unreadInViewCount: 2, firstUnreadMessageId: 'c'})
  act(() => result.current.onScrolledToBottom())
  expect(result.current).toMatchObject({unreadInViewCount: 0, firstUnreadMessageId: undefined})
})

test.each([
  ['a phone number', {text: '+7 900 000-00-01', position: 'left'}, 'call sms copy'],
  ['an own text', {text: 'Hello', position: 'right'}, 'copy delete'],
  ['an own photo', {text: '', position: 'right'}, 'delete'],
  ['a deleted message', {text: 'Message deleted', position: 'right', isRevoke: true}, ''],
] as const)('the menu of %s', (_, bubble, ids) => {
  const message = {} as ChatMessage
  const {result} = renderInChat(useBubbleActions, {
    ...bubble,
    currentMessage: message,
    onMessageDelete: () => {},
  })
  expect(result.current.actions.map(({id}) => id).join(' ')).toBe(ids)
})

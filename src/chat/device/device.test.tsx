import {act, fireEvent, getConfig, render, screen} from '@testing-library/react'
import {createNewsListener} from '../connection/newsListener'
import {useDraft} from '../hooks/useDraft'
import {useChatStore, useChatStoreApi} from '../store/ChatStoreContext'
import {ChatStoreProvider} from '../store/ChatStoreProvider'
import type {ChatStore} from '../store/chatStore'
import {forgetChat} from './forgetChat'
import {addFailedMessage} from './unsentMessages'

jest.mock('@/platform/files', () => jest.requireActual('../../../tests/unit/memoryDevice').files)

let store: ChatStore

function Room() {
  store = useChatStoreApi()
  return useChatStore(state => state.activeRoomKey) ? <Input /> : null
}

function Input() {
  const {inputText, onInputTextChanged} = useDraft('user:5')
  return <input value={inputText} onChange={event => onInputTextChanged(event.target.value)} />
}

const openChat = () =>
  render(
    <ChatStoreProvider baseURLApi="https://chat.example/" authToken="secret token">
      <Room />
    </ChatStoreProvider>,
  )

const at = (minute: number) => new Date(Date.UTC(2030, 4, 2, 9, minute)).toISOString()
const messages = Array.from({length: 25}, (_, minute) => ({
  _id: String(minute),
  userId: 5,
  contactId: 1,
  content: `Text ${minute}`,
  cdate: at(minute),
}))
const unsent = {_id: 'x', _internalId: 'a1', userId: 1, content: 'Hello', createdAt: at(24.5)}

/** The server's data, with secrets that mustn't be kept. */
const chatData = {
  user: {userId: 1, username: 'Anna', avatar: '', password: 'secret'},
  contacts: [{userId: 5, username: 'Dr Green', avatar: '', accessToken: 'secret', messages}],
}

test('the next opening begins with the newest messages and the unsent ones, and nothing secret is kept', () => {
  const {unmount} = openChat()
  act(() => {
    store.getState().setBulkChatData(chatData)
    store.getState().addPrivateMessages({contactId: 5, messages: [], pageSize: 10})
    store.getState().setIsChatsLoaded(true)
    store.getState().sendMessage({...unsent, contactId: 5})
    addFailedMessage(unsent, {contactId: 5})
    // The page empties the store when it goes away.
    store.getState().clearChatData()
  })
  unmount()
  expect(JSON.stringify({...localStorage})).not.toMatch('secret')

  openChat()
  const {isChatsLoaded, isCachedData, contactGather} = store.getState()
  expect({isChatsLoaded, isCachedData}).toEqual({isChatsLoaded: true, isCachedData: true})
  const kept = contactGather[5]?.messages ?? []
  expect(kept).toHaveLength(21)
  // The older ones can be read again.
  expect(contactGather[5]?.noMoreData).toBeFalsy()
  expect(kept.slice(0, 2)).toMatchObject([{text: 'Hello', isSendError: true}, {text: 'Text 24'}])
  expect(kept[1]?.createdAt).toEqual(new Date(at(24)))
})

test('the first rooms are kept at once, for the app may end right after', async () => {
  openChat()
  act(() => {
    store.getState().setBulkChatData(chatData)
    store.getState().setIsChatsLoaded(true)
  })
  await new Promise(resolve => setTimeout(resolve, 10))
  expect(JSON.stringify({...localStorage})).toMatch('Text 24')
})

test('forgetting the patient ends the open chat first, for it keeps its rooms then', async () => {
  openChat()
  act(() => store.getState().setIsChatsLoaded(true))
  act(() => store.getState().setBulkChatData(chatData))
  act(() => store.getState().setActiveRoom({contactId: 5}))
  fireEvent.change(screen.getByRole('textbox'), {target: {value: 'It still hurts'}})
  // As in the app: React renders by itself, without `act`.
  await getConfig().asyncWrapper(forgetChat)
  expect(screen.queryByRole('textbox')).toBeNull()
  expect({...localStorage}).toEqual({})

  openChat()
  expect(store.getState().contactGather).toEqual({})
})

test('what was typed under another account is gone with its open room', async () => {
  openChat()
  const connection = {sendMessage: () => {}, askChatData: () => {}, onChatData: () => {}}
  const {listen} = createNewsListener(store, connection as never)
  const tell = (user: object) => listen('chatData', {data: {user, contactData: chatData.contacts}})
  act(() => tell(chatData.user))
  act(() => store.getState().setActiveRoom({contactId: 5}))
  fireEvent.change(screen.getByRole('textbox'), {target: {value: 'It still hurts'}})

  await getConfig().asyncWrapper(async () => {
    tell({userId: 2, username: 'Boris', avatar: ''})
    await new Promise(resolve => setTimeout(resolve))
  })
  expect(JSON.stringify({...localStorage})).not.toMatch('hurts')
})

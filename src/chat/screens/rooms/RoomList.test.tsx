import {act, render, screen} from '@testing-library/react'
import type {SharedValue} from 'react-native-reanimated'
import {ChatStoreContext} from '../../store/ChatStoreContext'
import {createChatStore} from '../../store/chatStore'
import {emptyChatState} from '../../store/records'
import {ChatLanguageProvider} from '../../texts/ChatLanguageProvider'
import {ChatThemeProvider} from '../../theme/ChatThemeProvider'
import {ChatAvatar} from '../header/ChatAvatar'
import {RoomList} from './RoomList'

jest.mock('../header/ChatAvatar', () => ({ChatAvatar: jest.fn(() => null)}))

const doctor = (userId: number) => ({userId, username: `Dr ${userId}`, avatar: ''})

test('a message renders only its own room in the list', () => {
  const store = createChatStore({...emptyChatState, user: {...emptyChatState.user, userId: 1}})
  store.getState().setBulkChatData({user: doctor(1), contacts: [doctor(5), doctor(6), doctor(7)]})
  store.getState().setIsChatsLoaded(true)
  const slide = {get: () => 0, value: 0} as SharedValue<number>
  render(
    <ChatThemeProvider>
      <ChatLanguageProvider locale="en">
        <ChatStoreContext value={store}>
          <RoomList isVpnConnected={false} roomSlide={slide} onChangeChat={jest.fn()} />
        </ChatStoreContext>
      </ChatLanguageProvider>
    </ChatThemeProvider>,
  )
  jest.mocked(ChatAvatar).mockClear()
  const message = {_id: 'm', userId: 6, contactId: 1, content: 'Hello', cdate: '2030-05-02T09:00Z'}
  act(() => store.getState().addMessage({...message, messageType: 'text'}))
  screen.getByText('Hello')
  expect(ChatAvatar).toHaveBeenCalledTimes(1)
})

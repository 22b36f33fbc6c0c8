import {type PropsWithChildren, useEffect, useState, useSyncExternalStore} from 'react'
import {forgettings} from '../device/forgetChat'
import {keepRooms, loadCachedChatState} from '../device/savedRooms'
import {getFailedMessages} from '../device/unsentMessages'
import {ChatStoreContext} from './ChatStoreContext'
import {createChatStore} from './chatStore'
import {formatMessages} from './messages'
import {type ChatRoom, type ChatState, emptyChatState, emptyUser} from './records'
import {restoreFailedMessages} from './sendStates'

interface Host {
  /** the language of the app */
  locale?: string
  tokenKey?: string
  /** Hand on each new token: it counts from the next connection and the next read. */
  authToken?: string
  /** the chat server */
  baseURLApi?: string
  onTokenChange?: ChatState['onTokenChange']
  /** The chat server refuses the token: get another one and hand it on as `authToken`. */
  onTokenClear?: ChatState['onTokenClear']
}

/** Holds the chat as long as it is shown. When the patient is forgotten, it ends at once. */
export function ChatStoreProvider(props: PropsWithChildren<Host>) {
  const count = useSyncExternalStore(forgettings.subscribe, forgettings.get)
  const [countAtOpening] = useState(count)
  return count === countAtOpening ? <OpenChat {...props} /> : null
}

function OpenChat({children, authToken = '', ...host}: PropsWithChildren<Host>) {
  const [store] = useState(() => createChatStore(createInitialState({authToken, ...host})))

  useEffect(() => keepRooms(store), [store])
  useEffect(() => {
    if (store.getState().token !== authToken) store.getState().setToken(authToken)
  }, [store, authToken])

  return <ChatStoreContext value={store}>{children}</ChatStoreContext>
}

/** With the rooms and the unsent messages that the device has kept. */
function createInitialState({
  authToken = '',
  baseURLApi = '',
  tokenKey = '',
  locale = '',
  onTokenChange,
  onTokenClear,
}: Host): ChatState {
  const state: ChatState = {
    ...emptyChatState,
    tokenKey,
    onTokenChange,
    onTokenClear,
    token: authToken,
    baseURLApi: baseURLApi.replace(/\/$/, ''),
    user: {...emptyUser, langCode: locale},
  }
  const copy = loadCachedChatState()
  if (!copy) return state

  const readRoom = <Room extends ChatRoom>(room: Room) => {
    const messages = (room.messages ?? []).map(message => ({...message, isOfCopy: true}))
    return {...room, messages: formatMessages(messages, state.baseURLApi)}
  }
  const readGather = <Room extends ChatRoom>(gather: Record<number, Room>) =>
    Object.fromEntries(Object.entries(gather).map(([id, room]) => [id, readRoom(room)]))
  const {user, groupGather, contactGather, userGather, operators} = copy
  const known: ChatState = {
    ...state,
    user,
    userGather,
    operators,
    groupGather: readGather(groupGather),
    contactGather: readGather(contactGather),
    isChatsLoaded: true,
    isCachedData: true,
  }
  return restoreFailedMessages(known, {messages: getFailedMessages()})
}

import {makeObservable} from '@/utils/observable'
import type {ServerNews} from '../wire'
import {setActiveRoom, updateActiveRoom} from './activeRoom'
import {change} from './change'
import {setConference, setConferenceTimer} from './conference'
import {
  addGroupMember,
  addUsers,
  delGroupMember,
  setUserOnline,
  updateGroupInfo,
  updateUserInfo,
} from './people'
import type {ChatState} from './records'
import {
  addGroupMessages,
  addMessage,
  addPrivateMessages,
  clearUnread,
  markPrivateMessagesRead,
  restoreRevokedMessages,
  revokeMessage,
  sendMessage,
} from './roomMessages'
import {
  clearChatData,
  delContact,
  delGroup,
  setBulkChatData,
  setContactGather,
  setGroupGather,
} from './roomRecords'
import {
  cancelMessage,
  confirmSentMessage,
  restoreFailedMessages,
  setMessageSendError,
  setUploadProgress,
} from './sendStates'

/** Each returns the next state, or the very same one when nothing changes. */
const operations = {
  // All that the server tells
  setBulkChatData,
  clearChatData,
  setGroupGather,
  setContactGather,
  delGroup,
  delContact,
  updateGroupInfo,
  setUserGather: (state: ChatState, user: Parameters<typeof addUsers>[1][number]) =>
    addUsers(state, [user]),
  updateUserInfo,
  setUserOnline,
  addGroupMember,
  delGroupMember,
  setConference,
  setConferenceTimer,
  setTyping: (state: ChatState, typing: ServerNews['typing'] | null) => change(state, {typing}),

  // Rooms and their messages
  setActiveRoom,
  updateActiveRoom,
  addMessage,
  addGroupMessages,
  addPrivateMessages,
  markPrivateMessagesRead,
  clearUnread,
  revokeMessage,
  restoreRevokedMessages,

  // Own messages on their way
  sendMessage,
  setMessageSendError,
  confirmSentMessage,
  cancelMessage,
  restoreFailedMessages,
  setUploadProgress,

  // What the screens ask
  setIsVisible: (state: ChatState, isVisible: boolean) => change(state, {isVisible}),
  setIsChatsLoaded: (state: ChatState, isChatsLoaded: boolean) =>
    change(state, {isChatsLoaded, isCachedData: false}),
  setError: (state: ChatState, error?: string) => change(state, {error}),
}
type Operations = typeof operations

export type ChatStoreActions = {
  [Name in keyof Operations]: Operations[Name] extends (
    state: ChatState,
    ...details: infer Details
  ) => ChatState
    ? (...details: Details) => void
    : never
} & {
  setToken: (token: string) => void
  /** The server refuses the token. The rooms and the user stay: another token will come. */
  clearToken: () => void
}

type State = ChatState & ChatStoreActions
export type ChatStore = ReturnType<typeof createChatStore>

type Operation = (state: ChatState, ...details: never[]) => ChatState

export function createChatStore(initial: ChatState) {
  const apply = (operate: Operation, ...details: unknown[]) =>
    store.set(operate(store.get(), ...(details as never[])) as State)

  const actions = Object.entries<Operation>(operations).map(([name, operate]) => [
    name,
    (...details: unknown[]) => apply(operate, ...details),
  ])
  const setToken = (token: string) => apply(state => change(state, {token}))
  const store = makeObservable<State>({
    ...initial,
    ...(Object.fromEntries(actions) as Omit<ChatStoreActions, 'setToken' | 'clearToken'>),
    // The host is told last, for it may answer with another token at once.
    setToken(token) {
      setToken(token)
      initial.onTokenChange?.(initial.tokenKey, token)
    },
    clearToken() {
      setToken('')
      initial.onTokenClear?.(initial.tokenKey)
    },
  })
  return {getState: store.get, subscribe: store.subscribe}
}

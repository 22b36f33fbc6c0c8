import type {ChatStore} from '../store/chatStore'
import type {
  ChatContact,
  ChatGroup,
  ChatRoom,
  ChatState,
  ChatUser,
  ChatUserRecord,
} from '../store/records'
import {chatStorage, readStored} from './storages'

const KEY = 'chat_state'
const OWNER_KEY = 'owner'
const MOST_MESSAGES = 20

/** The rooms as they were, to show until the server answers. Dates are texts in here. */
export interface CachedChatState {
  userId: number
  user: ChatUser
  groupGather: Record<number, ChatGroup>
  contactGather: Record<number, ChatContact>
  userGather: Record<number, ChatUserRecord>
  operators: ChatUserRecord[]
  timestamp: number
}

const trimGather = <Room extends ChatRoom>(gather: Record<number, Room>) =>
  Object.fromEntries(
    Object.entries(gather).map(([id, room]) => {
      const confirmed = (room.messages ?? []).filter(message => !message.pending)
      const messages = confirmed.slice(0, MOST_MESSAGES)
      // What is cut off here can be had from the server again.
      const noMoreData = room.noMoreData && messages.length === confirmed.length
      return [id, {...room, messages, noMoreData}]
    }),
  )

/** The server's records are kept whole, except for passwords, tokens and secrets. */
const withoutSecrets = (key: string, value: unknown) =>
  /password|token|secret/i.test(key) ? undefined : value

function saveChatState(state: ChatState) {
  const {user, groupGather, contactGather, userGather, operators} = state
  const copy: CachedChatState = {
    userId: user.userId,
    user,
    groupGather: trimGather(groupGather),
    contactGather: trimGather(contactGather),
    userGather,
    operators,
    timestamp: Date.now(),
  }
  chatStorage('rooms').set(KEY, JSON.stringify(copy, withoutSecrets))
}

export function loadCachedChatState(): CachedChatState | null {
  const copy = readStored<CachedChatState>('rooms', KEY)
  const rooms = [copy?.groupGather, copy?.contactGather].map(
    gather => gather && Object.values(gather),
  )
  const isWhole = rooms.every(list => list?.every(room => Array.isArray(room?.messages)))
  return copy && isWhole ? copy : null
}

const SAVE_DELAY = 2000

/**
 * Keeps the copy up to date while the chat is open. Returns a function that ends this. Nothing is saved
 * while the store is empty or still shows the copy itself.
 */
export function keepRooms(store: ChatStore) {
  let unsaved: ChatState | undefined
  let timer: ReturnType<typeof setTimeout> | undefined
  /** The first copy is made at once: the app may be ended right after it was opened. */
  let delay = 0
  let seen = store.getState()

  const save = () => {
    clearTimeout(timer)
    timer = undefined
    if (unsaved) saveChatState(unsaved)
    unsaved = undefined
  }
  const stopListening = store.subscribe(() => {
    const state = store.getState()
    const isSame =
      state.groupGather === seen.groupGather && state.contactGather === seen.contactGather
    if (!state.isChatsLoaded || state.isCachedData || isSame) return
    seen = unsaved = state
    timer ??= setTimeout(save, delay)
    delay = SAVE_DELAY
  })
  return () => {
    stopListening()
    save()
  }
}

/** Whose chats are on this device. Earlier versions have kept the user's id only in the copy. */
export const getChatOwner = () =>
  chatStorage('rooms').getNumber(OWNER_KEY) ?? loadCachedChatState()?.userId
export const setChatOwner = (userId: number) => chatStorage('rooms').set(OWNER_KEY, userId)

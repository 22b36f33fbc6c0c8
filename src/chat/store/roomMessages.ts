import type {RoomIds, WireMessage, WireUser} from '../wire'
import {isActiveRoom} from './activeRoom'
import {change, changeEach, changeMessages, changeRoom} from './change'
import {
  createLookup,
  formatMessage,
  formatMessages,
  insertMessage,
  joinPage,
  revoke,
} from './messages'
import {addUsers} from './people'
import {type ChatMessage, type ChatState, MessageStatus, type RawMessage} from './records'

/** A private message belongs into the room with the other person, whoever wrote it. */
export function getRoomIds({user}: ChatState, message: WireMessage): RoomIds {
  if ('groupId' in message) return {groupId: message.groupId}
  return {contactId: message.contactId === user.userId ? message.userId : message.contactId}
}

/** While the list of rooms shows, a new message counts in a private room, but not in a group. */
function isUnread(state: ChatState, ids: RoomIds, {userId}: WireMessage) {
  const isSeen = state.isVisible && isActiveRoom(state, ids)
  const counts = !ids.groupId || state.activeRoomKey !== null
  return counts && !isSeen && userId !== state.user.userId
}

/**
 * The server's copy of an own message replaces the waiting one. While the user reads older messages, a new
 * one counts as unread, also in the open room.
 */
export function addMessage(state: ChatState, raw: WireMessage, isScrolledUp = false): ChatState {
  const ids = getRoomIds(state, raw)
  const status = ids.groupId ? MessageStatus.read : raw.status
  const message = formatMessage({...raw, status}, state.baseURLApi)
  const isSame = createLookup([message])
  return changeRoom(state, ids, room => {
    const {messages = [], unreadCount = 0, totalCount = 0} = room
    const former = messages.find(isSame)
    return {
      ...room,
      messages: former
        ? messages.map(stored => (isSame(stored) ? message : stored))
        : insertMessage(messages, message),
      unreadCount:
        unreadCount +
        (isUnread({...state, isVisible: state.isVisible && !isScrolledUp}, ids, raw) ? 1 : 0),
      totalCount: totalCount + (former?._id === message._id ? 0 : 1),
    }
  })
}

interface Page {
  messages?: RawMessage[] | null
  pageSize: number
}

const addPage = (state: ChatState, ids: RoomIds, {messages, pageSize}: Page) =>
  changeRoom(state, ids, room => {
    const page = formatMessages(messages ?? [], state.baseURLApi)
    const joined = joinPage(room.messages ?? [], page)
    return {...room, messages: joined, noMoreData: page.length < pageSize}
  })

export function addGroupMessages(
  state: ChatState,
  {groupId, userArr, ...page}: Page & {groupId: number; userArr?: WireUser[] | null},
): ChatState {
  const next = addPage(state, {groupId}, page)
  const isNew = ({userId}: WireUser) => !state.userGather[userId]
  return next === state ? state : addUsers(next, (userArr ?? []).filter(isNew))
}

export const addPrivateMessages = (
  state: ChatState,
  {contactId, ...page}: Page & {contactId: number},
) => addPage(state, {contactId}, page)

/** Puts an own message into its room, where it waits for the server. */
export function sendMessage(state: ChatState, raw: RawMessage): ChatState {
  const message = formatMessage({...raw, pending: true}, state.baseURLApi)
  return changeRoom(state, raw, room => ({
    ...room,
    messages: insertMessage(room.messages ?? [], message),
  }))
}

function changeAllMessages(state: ChatState, changeIt: (message: ChatMessage) => ChatMessage) {
  const rooms: RoomIds[] = [
    ...Object.keys(state.groupGather).map(id => ({groupId: Number(id)})),
    ...Object.keys(state.contactGather).map(id => ({contactId: Number(id)})),
  ]
  const changeRoomMessages = (next: ChatState, ids: RoomIds) =>
    changeMessages(next, ids, messages => changeEach(messages, changeIt))
  return rooms.reduce(changeRoomMessages, state)
}

/** Looks in every room: nobody may read, or follow, advice that the doctor has taken back. */
export const revokeMessage = (state: ChatState, {_id}: {_id: string}, pending = false) =>
  changeAllMessages(state, message =>
    message._id === _id
      ? {...revoke(message, pending), original: pending ? message : undefined}
      : message,
  )

/** Shows messages again whose deletion may not have reached the server. */
export const restoreRevokedMessages = (state: ChatState) =>
  changeAllMessages(state, message => message.original ?? message)

/** The other person has read the room. */
export const markPrivateMessagesRead = (state: ChatState, contactId: number) =>
  changeMessages(state, {contactId}, messages =>
    changeEach(messages, message => {
      const hasArrived = !message.pending && !message.isSendError
      return change(message, {
        status: MessageStatus.read,
        sent: hasArrived,
        received: hasArrived,
      })
    }),
  )

export const clearUnread = (state: ChatState, ids: RoomIds) =>
  changeRoom(state, ids, room => change(room, {unreadCount: 0}))

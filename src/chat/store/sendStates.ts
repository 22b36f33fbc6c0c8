/*
 * Follows a device's own messages through sending: failed or retrying, uploading, confirmed by the
 * server, cancelled. Each exported function takes a chat state and gives back a state. A message
 * is found by `_internalId` within the room that the other ids of the key name. Messages that the
 * device has kept come back through `restoreFailedMessages`, which adds them one after another to
 * the rooms they belong to.
 */
import {change, changeEach, changeMessages, changeRoom, findRoom} from './change'
import {createLookup, formatMessage, insertMessage, isUnsent} from './messages'
import type {ChatMessage, ChatState, OwnMessageKey, RawMessage} from './records'

/**
 * `_internalId` is split off so that only the room's ids reach `changeMessages`. A message with
 * another id is returned as the same object.
 */
const changeOwnMessage = (
  state: ChatState,
  {_internalId, ...ids}: OwnMessageKey,
  changeIt: (message: ChatMessage) => ChatMessage,
) =>
  changeMessages(state, ids, messages =>
    changeEach(messages, message =>
      message._internalId === _internalId ? changeIt(message) : message,
    ),
  )

/** Failed, or about to be tried again. What the server has confirmed meanwhile hasn't failed. */
export const setMessageSendError = (
  state: ChatState,
  {isSendError, ...key}: OwnMessageKey & {isSendError: boolean},
) =>
  changeOwnMessage(state, key, message =>
    isSendError && !message.pending
      ? message
      : change(message, {isSendError, pending: true, sent: false, received: false}),
  )

/** What the other person has read by now stays read. */
export const confirmSentMessage = (state: ChatState, key: OwnMessageKey) =>
  changeOwnMessage(state, key, message =>
    isUnsent(message)
      ? change(message, {pending: false, isSendError: false, sent: true, received: false})
      : message,
  )

/**
 * `filter` makes a new array even when it drops nothing, so `some` asks first: without a match the
 * same list goes back.
 */
export const cancelMessage = (state: ChatState, {_internalId, ...ids}: OwnMessageKey) =>
  changeMessages(state, ids, messages =>
    messages.some(message => message._internalId === _internalId)
      ? messages.filter(message => message._internalId !== _internalId)
      : messages,
  )

/**
 * A call without `fileSizeBytes` keeps the size already known, so later progress needn't repeat
 * it.
 */
export const setUploadProgress = (
  state: ChatState,
  {progress, fileSizeBytes, ...key}: OwnMessageKey & {progress: number; fileSizeBytes?: number},
) =>
  changeOwnMessage(state, key, message =>
    change(message, {
      uploadProgress: progress,
      fileSizeBytes: fileSizeBytes ?? message.fileSizeBytes,
    }),
  )

export interface UnsentMessage {
  message: RawMessage
  groupId?: number
  contactId?: number
}

/** Brings back into their rooms the messages that the device has kept. */
export const restoreFailedMessages = (
  state: ChatState,
  {messages}: {messages: UnsentMessage[]},
): ChatState => messages.reduce(restoreMessage, state)

/**
 * Used as a reducer, so it gets the state that the previous message left and sees what was
 * restored before it.
 */
function restoreMessage(state: ChatState, {message, groupId, contactId}: UnsentMessage) {
  const ids = {groupId, contactId}
  // `isSendError` stands before the spread, so a value kept in the message wins over it. Just one
  // room id is written after the spread, the group's if there is one.
  const failed = formatMessage(
    {isSendError: true, ...message, ...(groupId ? {groupId} : {contactId})},
    state.baseURLApi,
  )
  const stored = findRoom(state, ids)?.messages
  // The state stays as it was when the room has no list of messages, or when the lookup finds this
  // message there already.
  if (!stored || createLookup(stored)({...failed, _id: ''})) return state
  return changeRoom(state, ids, room => ({...room, messages: insertMessage(stored, failed)}))
}

import {getFileSize, readFile} from '@/platform/files'
import {newId} from '@/platform/ids'
import {LARGEST_FILE} from '@/platform/socketTransports'
import type {ChatConnection} from '../connection/chatConnection'
import type {ChatReads} from '../connection/chatReads'
import {getTimeLimit, isSocketSendError} from '../connection/socketAnswers'
import {dropUnsentFile, keepUnsentFile} from '../device/unsentFiles'
import {
  addFailedMessage,
  getFailedMessages,
  noteTry,
  removeFailedMessage,
  updateFailedMessage,
} from '../device/unsentMessages'
import {findRoom} from '../store/change'
import type {ChatStore} from '../store/chatStore'
import {isUnsent} from '../store/messages'
import type {ChatMessage, OwnMessageKey} from '../store/records'
import {chatTranslate} from '../texts/translate'
import {FILE_MESSAGES, type MessageType, type OutgoingChatMessage, type RoomIds} from '../wire'
import {describeFile, type PickedChatFile, prepareFileForUpload} from './pickedFile'

/** How long after its answer the server's copy of a message may come, in milliseconds. */
const ECHO_DELAY = 3000
/** How long a message may still arrive after its connection was closed, in milliseconds. */
const LONGEST_DELIVERY = 60_000
const DAY = 86_400_000

type Socket = Pick<ChatConnection, 'getIsOnline' | 'sendMessage' | 'sendMessageWithAck' | 'refresh'>

type FileMessage = Omit<OutgoingChatMessage, 'content'> & {localFileUri: string}

const isFileMessage = (
  message: OutgoingChatMessage,
): message is OutgoingChatMessage & FileMessage => FILE_MESSAGES.includes(message.messageType)

/** Until the server has it, the bubble shows the picture or the film of this device. */
const showFile = (messageType: MessageType, address: string) =>
  messageType === 'file' ? {} : {[messageType]: address}

/** Nothing when the file is too large for the socket. */
async function readForSocket(address: string) {
  if ((await getFileSize(address)) > LARGEST_FILE) return
  const content = await readFile(address)
  return content.length > LARGEST_FILE ? undefined : content
}

/**
 * Own messages on their way. None is lost: what is to be sent lies on the device first, and leaves it
 * when the server shows that it has the message, or when the user gives it up. None comes twice: before
 * a message is tried again, the server is asked whether it has arrived after all.
 */
export function createOutbox(
  store: ChatStore,
  socket: Socket,
  reads: Pick<ChatReads, 'hasMessage'>,
) {
  const {getState} = store

  const find = ({_internalId, ...ids}: OwnMessageKey) =>
    findRoom(getState(), ids)?.messages?.find(message => message._internalId === _internalId)

  function createMessage(ids: RoomIds) {
    const {userId} = getState().user
    // With a phone's slow clock an answer would stand above its question.
    const newest = findRoom(getState(), ids)?.messages?.[0]?.createdAt.getTime() ?? 0
    const createdAt = new Date(Math.max(Date.now(), newest + 1))
    return {
      _id: newId(),
      _internalId: newId(),
      cdate: String(createdAt),
      createdAt,
      userId,
      user: {_id: userId},
      ...ids,
    }
  }

  function deliver(message: OutgoingChatMessage) {
    const {_id, _internalId, groupId, contactId} = message
    const key = {_internalId, groupId, contactId}
    noteTry(_internalId, Date.now() + getTimeLimit([message]))
    socket.sendMessageWithAck(groupId ? 'groupMessage' : 'privateMessage', message, (error, ok) => {
      if (isSocketSendError(error, ok)) {
        noteTry(_internalId)
        getState().setMessageSendError({...key, isSendError: true})
        return
      }
      removeFailedMessage(_internalId)
      getState().confirmSentMessage(key)
      setTimeout(() => {
        // Only the server's copy has the id by which a message can be deleted.
        if (find(key)?._id === _id) socket.refresh()
      }, ECHO_DELAY)
    })
  }

  async function deliverFile(message: FileMessage) {
    const {_internalId, groupId, contactId, messageType, localFileUri: source} = message
    const key = {_internalId, groupId, contactId}
    const {uri, width, height} = await prepareFileForUpload({...message, uri: source}, messageType)
    getState().setUploadProgress({...key, progress: 0.3})
    const content = await readForSocket(uri)
    if (!content) {
      getState().setError(chatTranslate('fileTooLarge'))
      return cancel(key)
    }
    const size = content.length
    getState().setUploadProgress({...key, progress: 0.7, fileSizeBytes: size})

    // What was picked may be gone at the next try.
    const localFileUri = await keepUnsentFile(_internalId, content).catch(() => source)
    const whole = {
      ...message,
      ...showFile(messageType, localFileUri),
      ...(messageType === 'image' ? {width, height} : {size}),
      localFileUri,
    }
    // Given up meanwhile, or forgotten with the patient.
    if (!updateFailedMessage(_internalId, whole)) await dropUnsentFile(_internalId)
    if (find(key)) deliver({...whole, content})
  }

  const findRecord = (_internalId: string) =>
    getFailedMessages().find(({message}) => message._internalId === _internalId)

  /** What was sent right before the chat was closed may arrive after it is open again. */
  async function waitForArrival(_internalId: string) {
    const {onItsWayUntil = 0} = findRecord(_internalId) ?? {}
    const left = Math.min(onItsWayUntil - Date.now(), LONGEST_DELIVERY)
    if (left > 0) await new Promise(resolve => setTimeout(resolve, left))
  }

  /** Asks the server only if the message may be older than the loaded ones. A phone's clock may be wrong. */
  async function hasArrived(message: ChatMessage, ids: RoomIds) {
    const room = findRoom(getState(), ids)
    const listed = room?.messages?.filter(other => !isUnsent(other)) ?? []
    const isAllLoaded = listed.length >= (room?.totalCount ?? 0)
    const oldest = listed.at(-1)?.createdAt.getTime() ?? 0
    if (isAllLoaded || oldest < message.createdAt.getTime() - DAY) return false
    return reads.hasMessage(ids, message._internalId as string)
  }

  const cancel = (key: OwnMessageKey) => {
    removeFailedMessage(key._internalId)
    getState().cancelMessage(key)
  }

  return {
    sendText(text: string, ids: RoomIds) {
      const content = text.trim()
      if (!content) return
      const message = {...createMessage(ids), content, messageType: 'text' as const}
      addFailedMessage(message, ids)
      getState().sendMessage(message)
      deliver(message)
    },

    async sendFile(file: PickedChatFile, ids: RoomIds) {
      const {name, messageType} = describeFile(file)
      const {uri, width, height} = file
      const message = {
        ...createMessage(ids),
        text: messageType === 'file' ? name : '',
        ...showFile(messageType, uri),
        ...(messageType === 'image' ? {width, height} : {fileName: name}),
        messageType,
        localFileUri: uri,
      }
      const {_internalId} = message
      const key = {_internalId, ...ids}
      addFailedMessage(message, ids)
      getState().sendMessage(message)
      getState().setUploadProgress({...key, progress: 0.1})
      try {
        await deliverFile(message)
      } catch {
        getState().setMessageSendError({...key, isSendError: true})
      }
    },

    async retry({_internalId = ''}: ChatMessage, ids: RoomIds) {
      const key = {_internalId, ...ids}
      if (!find(key)?.isSendError) return
      getState().setMessageSendError({...key, isSendError: false})
      try {
        await waitForArrival(_internalId)
        if (!(await socket.refresh())) throw new Error('No answer')
        const waiting = find(key)
        if (!waiting || !isUnsent(waiting)) return
        if (await hasArrived(waiting, ids)) {
          getState().confirmSentMessage(key)
          return
        }
        // Given up meanwhile.
        if (!find(key)) return
        // A full device has kept no record.
        const kept = findRecord(_internalId)?.message ?? waiting
        const message = {...kept, ...ids} as OutgoingChatMessage
        if (isFileMessage(message)) await deliverFile(message)
        else deliver(message)
      } catch {
        getState().setMessageSendError({...key, isSendError: true})
      }
    },

    cancel({_internalId}: ChatMessage, ids: RoomIds) {
      if (_internalId) cancel({_internalId, ...ids})
    },

    /**
     * Unsent messages go at once. The server is asked to delete others, for everybody. False when it can't
     * be asked.
     */
    remove(message: ChatMessage, ids: RoomIds) {
      const {_id, _internalId} = message
      if (isUnsent(message)) {
        if (_internalId) cancel({_internalId, ...ids})
        return true
      }
      if (!socket.getIsOnline()) {
        getState().setError(chatTranslate('connectionError.message'))
        return false
      }
      socket.sendMessage('revokeMessage', {...ids, _id})
      getState().revokeMessage({_id}, true)
      return true
    },
  }
}

import {deleteFile, readFile} from '@/platform/files'
import {newId} from '@/platform/ids'
import type {ChatConnection} from '../connection/chatConnection'
import type {ChatReads} from '../connection/chatReads'
import {isSocketSendError} from '../connection/socketAnswers'
import {dropUnsentFile, keepUnsentFile} from '../device/unsentFiles'
import {
  addFailedMessage,
  getFailedMessages,
  removeFailedMessage,
  updateFailedMessage,
} from '../device/unsentMessages'
import {findRoom} from '../store/change'
import type {ChatStore} from '../store/chatStore'
import {isUnsent} from '../store/messages'
import type {ChatMessage, OwnMessageKey} from '../store/records'
import {chatTranslate} from '../texts/translate'
import {FILE_MESSAGES, type OutgoingChatMessage, type RoomIds} from '../wire'
import {describeFile, type PickedChatFile, prepareFileForUpload} from './pickedFile'

/** How long the server's own copy may come after its answer. */
const ECHO_DELAY = 3000
const DAY = 86_400_000

type Way = Pick<ChatConnection, 'getIsOnline' | 'sendMessage' | 'sendMessageWithAck' | 'refresh'>

/**
 * Own messages on their way. None is lost: what is to be sent lies on the device first, and leaves it
 * when the server shows that it has the message, or when the user gives it up. None comes twice: before
 * a message is tried again, the server is asked whether it has arrived after all.
 */
export function createOutbox(store: ChatStore, way: Way, reads: Pick<ChatReads, 'hasMessage'>) {
  const {getState} = store

  const find = ({_internalId, ...ids}: OwnMessageKey) =>
    findRoom(getState(), ids)?.messages?.find(message => message._internalId === _internalId)

  function createMessage(ids: RoomIds) {
    const {userId} = getState().user
    const createdAt = new Date()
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
    way.sendMessageWithAck(groupId ? 'groupMessage' : 'privateMessage', message, (error, ok) => {
      if (isSocketSendError(error, ok)) {
        getState().setMessageSendError({...key, isSendError: true})
        return
      }
      removeFailedMessage(_internalId)
      getState().confirmSentMessage(key)
      setTimeout(() => {
        // Only the server's copy has the id by which a message can be deleted.
        if (find(key)?._id === _id) way.refresh()
      }, ECHO_DELAY)
    })
  }

  async function readBytes(address: string, key: OwnMessageKey) {
    getState().setUploadProgress({...key, progress: 0.3})
    const bytes = await readFile(address)
    getState().setUploadProgress({...key, progress: 0.7, fileSizeBytes: bytes.length})
    return bytes
  }

  /** It may lie further back than the messages that are loaded. Clocks of phones are wrong at times. */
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
      const shown = (address: string) =>
        messageType === 'file' ? {text: name} : {text: '', [messageType]: address}
      const message = {
        ...createMessage(ids),
        ...shown(file.uri),
        messageType,
        localFileUri: file.uri,
      }
      const {_internalId} = message
      const key = {_internalId, ...ids}
      addFailedMessage(message, ids)
      getState().sendMessage(message)
      getState().setUploadProgress({...key, progress: 0.1})
      try {
        const {uri, width, height} = await prepareFileForUpload(file, messageType)
        const content = await readBytes(uri, key)
        const details =
          messageType === 'image' ? {width, height} : {fileName: name, size: content.length}
        const localFileUri = await keepUnsentFile(_internalId, content).catch(() => file.uri)
        const isKept = updateFailedMessage(_internalId, {
          ...details,
          ...shown(localFileUri),
          localFileUri,
        })
        // Given up meanwhile, or the chat is closed: then its record waits for the next time.
        if (find(key)) deliver({...message, ...details, localFileUri, content})
        else if (!isKept) await dropUnsentFile(_internalId)
        if (file.isLocalCopy) await deleteFile(file.uri)
      } catch {
        getState().setMessageSendError({...key, isSendError: true})
      }
    },

    async retry({_internalId = ''}: ChatMessage, ids: RoomIds) {
      const key = {_internalId, ...ids}
      if (!find(key)?.isSendError) return
      getState().setMessageSendError({...key, isSendError: false})
      try {
        if (!(await way.refresh())) throw new Error('No answer')
        const waiting = find(key)
        if (!waiting || !isUnsent(waiting)) return
        if (await hasArrived(waiting, ids)) {
          getState().confirmSentMessage(key)
          return
        }
        // A device that was full has kept none.
        const kept = getFailedMessages().find(({message}) => message._internalId === _internalId)
        const message = (kept?.message ?? waiting) as OutgoingChatMessage
        const {localFileUri = '', content} = message
        const isFile = FILE_MESSAGES.includes(message.messageType)
        deliver({
          ...message,
          ...ids,
          content: isFile ? await readBytes(localFileUri, key) : content,
        })
      } catch {
        getState().setMessageSendError({...key, isSendError: true})
      }
    },

    cancel({_internalId}: ChatMessage, ids: RoomIds) {
      if (_internalId) cancel({_internalId, ...ids})
    },

    /** Unsent ones go at once. The server is asked to delete the others, for everybody. */
    remove(message: ChatMessage, ids: RoomIds) {
      const {_id, _internalId} = message
      if (isUnsent(message)) {
        if (_internalId) cancel({_internalId, ...ids})
      } else if (way.getIsOnline()) {
        way.sendMessage('revokeMessage', {...ids, _id})
        getState().revokeMessage({_id}, true)
      } else {
        getState().setError(chatTranslate('connectionError.message'))
      }
    },
  }
}

import {useContext, useState} from 'react'
import {useChatReads} from '../connection/RestProvider'
import {SocketContext} from '../connection/SocketProvider'
import {createOutbox} from '../sending/outbox'
import type {PickedChatFile} from '../sending/pickedFile'
import {useChatStoreApi} from '../store/ChatStoreContext'
import type {ChatMessage, ChatRoom} from '../store/records'
import {getChatIdentifiers} from '../utils/rooms'

/** Made once, so that its functions stay the same and cause no rendering of the rows that get them. */
function useOutbox() {
  const store = useChatStoreApi()
  const connection = useContext(SocketContext)
  const reads = useChatReads()
  const [outbox] = useState(() => createOutbox(store, connection, reads))
  return outbox
}

/** The message shows at once. Its record in the store tells later whether it was sent. */
export function useMessageSend() {
  const {sendText} = useOutbox()
  return {onSendMessage: (room: ChatRoom, text: string) => sendText(text, getChatIdentifiers(room))}
}

export function useFileUpload(room: ChatRoom) {
  const {sendFile} = useOutbox()
  return {handleUploadFile: (file: PickedChatFile) => sendFile(file, getChatIdentifiers(room))}
}

/** What the user can do to an own message after it was written. */
export function useMessageActions(room: ChatRoom) {
  const {retry, cancel, remove} = useOutbox()
  const {groupId, contactId} = getChatIdentifiers(room)
  return {
    onMessageRetry: (message: ChatMessage) => retry(message, {groupId, contactId}),
    onMessageCancel: (message: ChatMessage) => cancel(message, {groupId, contactId}),
    onMessageDelete: (message: ChatMessage) => remove(message, {groupId, contactId}),
  }
}

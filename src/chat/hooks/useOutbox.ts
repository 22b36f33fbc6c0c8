import {useContext} from 'react'
import {useChatReads} from '../connection/RestProvider'
import {SocketContext} from '../connection/SocketProvider'
import {createOutbox} from '../sending/outbox'
import type {PickedChatFile} from '../sending/pickedFile'
import {useChatStoreApi} from '../store/ChatStoreContext'
import type {ChatMessage, ChatRoom} from '../store/records'
import {getChatIdentifiers} from '../utils/rooms'

const useOutbox = () => createOutbox(useChatStoreApi(), useContext(SocketContext), useChatReads())

/** The message shows at once, and its record tells how it ends. */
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
  const ids = getChatIdentifiers(room)
  return {
    onMessageRetry: (message: ChatMessage) => retry(message, ids),
    onMessageCancel: (message: ChatMessage) => cancel(message, ids),
    onMessageDelete: (message: ChatMessage) => remove(message, ids),
  }
}

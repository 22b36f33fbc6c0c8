import {useContext, useEffect, useEffectEvent, useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {KeyboardAvoidingView} from '@/primitives/keyboard'
import {
  SocketContext,
  useChatReads,
  useDraft,
  useFileUpload,
  useMessageActions,
  useMessageSend,
  useSendPermissions,
  useUnreadTracking,
} from '../../hooks'
import {useChatStore} from '../../store/ChatStoreContext'
import {formatMessage} from '../../store/messages'
import type {ChatMessage, ChatRoom} from '../../store/records'
import {useChatTranslation} from '../../texts/ChatLanguageProvider'
import {chatRem, createChatStylesHook} from '../../theme/chatStyles'
import {getChatId, getChatIdentifiers, hasOlderMessages, isGroup} from '../../utils/rooms'
import type {WireMessage} from '../../wire'
import {ChatText} from '../parts/ChatText'
import {covered} from '../parts/covered'
import {CallStatus} from './CallStatus'
import {Composer} from './Composer'
import {MessageList} from './MessageList'
import {useAttach} from './useAttach'

interface RoomProps {
  room: ChatRoom
  getIsChatSendingMessagesEnabled?: (room: ChatRoom) => boolean
  search: {
    isCovering: boolean
    query: string
    results: WireMessage[]
    isSearching: boolean
    hasFailed: boolean
    onClose: () => void
    onDeleted: (message: ChatMessage) => void
  }
  onPressCallStatus: () => void
  /** What lies above the room, for the keyboard. */
  offsetTop: number
}

/** One conversation. */
export function Room({
  room,
  getIsChatSendingMessagesEnabled,
  search,
  onPressCallStatus,
  offsetTop,
}: RoomProps) {
  const {t} = useChatTranslation()
  const styles = useStyles()
  const ownId = useChatStore(state => state.user.userId)
  const baseAddress = useChatStore(state => state.baseURLApi)
  const {messages = []} = room
  const {inputText, onInputTextChanged, clearDraft} = useDraft(getChatId(room) ?? '')
  const {isChatSendingMessagesEnabled} = useSendPermissions(room, getIsChatSendingMessagesEnabled)
  const {onSendMessage} = useMessageSend()
  const {handleUploadFile} = useFileUpload(room)
  const {isScrolledUp, scroll, unread} = useReadingPlace(room)
  const older = useOlderMessages(room)

  // A message that was found may have been deleted meanwhile. The room's own copy shows that.
  const known = new Map(messages.map(message => [message._id, message]))
  const found = search.results.map(
    message => known.get(message._id) ?? formatMessage(message, baseAddress),
  )
  const actions = useStableActions(room)
  const deleteFound = (message: ChatMessage) => {
    if (actions.onMessageDelete(message)) search.onDeleted(message)
  }

  const send = () => {
    const text = inputText.trim()
    if (!text || !clearDraft()) return
    search.onClose()
    unread.reset()
    onSendMessage(room, text)
  }

  const attach = useAttach(file => {
    search.onClose()
    unread.reset()
    return handleUploadFile(file)
  })

  return (
    <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={offsetTop} style={styles.room}>
      <View style={styles.room}>
        <View {...covered(search.isCovering)} style={styles.room}>
          <MessageList
            messages={messages}
            ownId={ownId}
            firstUnreadMessageId={isScrolledUp ? unread.firstUnreadMessageId : undefined}
            unreadCount={unread.unreadInViewCount}
            hasOlder={hasOlderMessages(room)}
            onNeedOlder={search.isCovering ? undefined : older.read}
            hasOlderFailed={older.hasFailed}
            onScrolledUp={scroll}
            onViewableItemsChanged={unread.onViewableItemsChanged}
            actions={actions}
          />
        </View>
        {/* Over the conversation, which is found again at the place where it was left. */}
        {search.isCovering && (
          <View style={[StyleSheet.absoluteFill, styles.room]}>
            {found.length || search.isSearching ? (
              <MessageList
                // Other results are shown from their newest one on.
                key={`${found.length} ${found[0]?._id}`}
                messages={found}
                ownId={ownId}
                actions={{...actions, onMessageDelete: deleteFound}}
              />
            ) : (
              <ChatText role="status" style={styles.nothingFound}>
                {search.hasFailed
                  ? t('connectionError.message')
                  : t('search.noResultsWithQuery', {query: search.query.trim()})}
              </ChatText>
            )}
          </View>
        )}
        <CallStatus onPress={onPressCallStatus} />
      </View>
      <Composer
        text={inputText}
        onChangeText={onInputTextChanged}
        onSend={send}
        onAttach={attach}
        isAllowed={isChatSendingMessagesEnabled}
      />
    </KeyboardAvoidingView>
  )
}

/** Whoever reads older messages hasn't seen the new ones yet. */
function useReadingPlace(room: ChatRoom) {
  const {setIsScrolledUp, sendMessage} = useContext(SocketContext)
  const ownId = useChatStore(state => state.user.userId)
  const [isScrolledUp, setScrolledUp] = useState(false)
  const {messages = []} = room
  const unread = useUnreadTracking(messages, isScrolledUp)

  const scroll = (isUp: boolean) => {
    setScrolledUp(isUp)
    setIsScrolledUp(isUp)
    if (isUp) return unread.onScrolledUp()
    unread.onScrolledToBottom()
    const newest = messages.find(({userId}) => userId !== ownId)
    if (newest && (newest === messages[0] || room.unreadCount)) {
      sendMessage('markAsRead', {...getChatIdentifiers(room), _id: newest._id})
    }
  }

  const leave = useEffectEvent(() => setIsScrolledUp(false))
  useEffect(() => () => leave(), [])
  return {isScrolledUp, scroll, unread}
}

/** Reads one page at a time in each room. */
function useOlderMessages(room: ChatRoom) {
  const {getGroupMessages, getPrivateMessages} = useChatReads()
  const isReading = useRef(false)
  const [hasFailed, setHasFailed] = useState(false)

  const read = async () => {
    if (isReading.current) return
    isReading.current = true
    setHasFailed(false)
    const isRead = await (isGroup(room) ? getGroupMessages(room) : getPrivateMessages(room))
    isReading.current = false
    setHasFailed(!isRead)
  }
  return {read, hasFailed}
}

/** The same functions as long as the room is open, so that they cause no rendering of the rows. */
function useStableActions(room: ChatRoom) {
  const actions = useMessageActions(room)
  const [first] = useState(actions)
  return first
}

const useStyles = createChatStylesHook(colors => ({
  room: {flex: 1, backgroundColor: colors.white},
  nothingFound: {
    margin: 'auto',
    paddingHorizontal: chatRem(40),
    fontSize: chatRem(16),
    lineHeight: chatRem(22),
    textAlign: 'center',
    color: colors.darkGrey,
  },
}))

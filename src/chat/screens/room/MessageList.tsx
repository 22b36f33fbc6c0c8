import {FlashList, type FlashListRef} from '@shopify/flash-list'
import dayjs from 'dayjs'
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {type NativeScrollEvent, View} from 'react-native'
import {useToday} from '@/platform/today'
import {useChatListIndicatorStyle} from '../../hooks'
import type {ChatMessage} from '../../store/records'
import {useChatTranslation} from '../../texts/ChatLanguageProvider'
import {useChatTheme} from '../../theme/ChatThemeProvider'
import {chatRem, createChatStylesHook} from '../../theme/chatStyles'
import {formatDay} from '../../utils/rooms'
import {ChatIcon} from '../parts/ChatIcon'
import {ChatText} from '../parts/ChatText'
import {ChatTouchable} from '../parts/ChatTouchable'
import {Loading} from '../parts/Loading'
import type {MessageBubbleProps} from './MessageBubble'
import {MessageRow} from './MessageRow'

interface MessageListProps {
  /** the newest first */
  messages: ChatMessage[]
  ownId: number
  firstUnreadMessageId?: string
  unreadCount?: number
  hasOlder?: boolean
  onNeedOlder?: () => void
  /** The last attempt to read older messages has failed. */
  hasOlderFailed?: boolean
  /** The reader has left the newest messages, or come back to them. */
  onScrolledUp?: (isScrolledUp: boolean) => void
  onViewableItemsChanged?: (info: {viewableItems: {item: ChatMessage}[]}) => void
  actions: Omit<MessageBubbleProps, 'message' | 'isOwn'>
}

/** Points between the reader and the newest message. */
const SCROLLED_UP = 100
const BUTTON_SHOWN = 200
/** Screens between the reader and the oldest message when those before it are asked for. */
const NEAR_START = 0.5
/** How long the list takes to lay out a new page of messages, in milliseconds. */
const PAGE_SETTLES = 100

/** A conversation, read from the bottom. It stays where it is while messages come on both ends. */
export function MessageList({
  messages,
  ownId,
  firstUnreadMessageId,
  unreadCount = 0,
  hasOlder = false,
  onNeedOlder,
  hasOlderFailed = false,
  onScrolledUp,
  onViewableItemsChanged,
  actions,
}: MessageListProps) {
  const list = useRef<FlashListRef<ChatMessage>>(null)
  const indicatorStyle = useChatListIndicatorStyle()
  const [isFar, setIsFar] = useState(false)
  const language = useChatTranslation()
  const today = useToday()
  // The oldest message stays hidden until more are loaded: it tells whether the next one begins a day. So no
  // label comes or goes later and moves what is being read.
  const held = hasOlder && messages.length > 1 ? messages.at(-1) : undefined
  const rows = messages.slice(0, held && -1).toReversed()

  // After a failure only the button reads more, or it would vanish from under the patient's finger.
  const readOlder = hasOlder && !hasOlderFailed ? onNeedOlder : undefined
  const olderState = hasOlderFailed ? <OlderFailed onRetry={onNeedOlder} /> : <Loading />
  /** The label above the first message of a day. */
  const getDay = ({createdAt}: ChatMessage, before?: ChatMessage) =>
    dayjs(createdAt).isSame(before?.createdAt ?? 0, 'day')
      ? undefined
      : formatDay(createdAt, today, language)

  const place = useRef({isUp: false, y: 0})
  const follow = ({contentOffset: {y}, contentSize, layoutMeasurement}: NativeScrollEvent) => {
    const {isUp, y: lastY} = place.current
    const distance = contentSize.height - layoutMeasurement.height - y
    setIsFar(distance > BUTTON_SHOWN)
    // New messages also increase the distance. Only a reader who scrolls up has left the newest ones.
    const isNowUp = distance > SCROLLED_UP && (isUp || y < lastY)
    place.current = {isUp: isNowUp, y}
    if (isNowUp !== isUp) onScrolledUp?.(isNowUp)
  }

  const scrollToNewest = () => list.current?.scrollToEnd({animated: false})
  const stayAtNewest = () => {
    if (!place.current.isUp) scrollToNewest()
  }

  // The list itself doesn't follow several messages that come at once. An own new message always shows.
  const [newest] = messages
  const showNewest = useEffectEvent(() => {
    if (newest?.pending && newest.userId === ownId) scrollToNewest()
    else stayAtNewest()
  })
  const newestKey = newest && getKey(newest)
  useEffect(() => showNewest(), [newestKey])

  // The list tells only once that its start is near, even if it still is after a page of short messages.
  const readOn = useEffectEvent(() => {
    const {current: view} = list
    const isNear =
      !!view && view.getAbsoluteLastScrollOffset() < NEAR_START * view.getWindowSize().height
    if (isNear) readOlder?.()
  })
  const oldest = messages.at(-1)
  const oldestKey = oldest && getKey(oldest)
  useEffect(() => {
    const timer = setTimeout(() => readOn(), PAGE_SETTLES)
    return () => clearTimeout(timer)
  }, [oldestKey])

  return (
    // The keyboard and a longer text take space from the newest messages.
    <View onLayout={stayAtNewest} style={{flex: 1}}>
      <FlashList
        ref={list}
        data={rows}
        extraData={firstUnreadMessageId}
        keyExtractor={getKey}
        getItemType={getType}
        maintainVisibleContentPosition={{
          startRenderingFromBottom: true,
          autoscrollToBottomThreshold: 0.1,
          animateAutoScrollToBottom: false,
        }}
        keyboardShouldPersistTaps="handled"
        indicatorStyle={indicatorStyle}
        scrollEventThrottle={32}
        onScroll={({nativeEvent}) => follow(nativeEvent)}
        onStartReached={readOlder}
        onStartReachedThreshold={NEAR_START}
        viewabilityConfig={VIEWABILITY}
        onViewableItemsChanged={onViewableItemsChanged}
        ListHeaderComponent={hasOlder ? olderState : null}
        contentContainerStyle={{paddingVertical: chatRem(10)}}
        renderItem={({item, index}) => (
          <MessageRow
            message={item}
            isOwn={item.userId === ownId}
            day={getDay(item, rows[index - 1] ?? held)}
            isFirstUnread={item._id === firstUnreadMessageId}
            {...actions}
          />
        )}
      />
      {isFar && (
        <ScrollToBottomButton
          unreadCount={unreadCount}
          onPress={() => list.current?.scrollToEnd({animated: true})}
        />
      )}
    </View>
  )
}

const VIEWABILITY = {itemVisiblePercentThreshold: 50}

/** An own message gets the server's id later. The id that this device gave it stays the same. */
const getKey = ({_internalId, _id}: ChatMessage) => _internalId || _id

function getType({system, image, video}: ChatMessage) {
  if (system) return 'system'
  return image || video ? 'media' : 'text'
}

function OlderFailed({onRetry}: {onRetry?: () => void}) {
  const {t} = useChatTranslation()
  const styles = useStyles()
  return (
    <View style={styles.olderFailed}>
      <ChatText role="alert" style={styles.olderFailedText}>
        {t('olderError.message')}
      </ChatText>
      <ChatTouchable onPress={onRetry} style={styles.retry}>
        <ChatText style={styles.retryText}>{t('olderError.retry')}</ChatText>
      </ChatTouchable>
    </View>
  )
}

interface ScrollToBottomButtonProps {
  unreadCount: number
  onPress: () => void
}

function ScrollToBottomButton({unreadCount, onPress}: ScrollToBottomButtonProps) {
  const {t} = useChatTranslation()
  const {colors} = useChatTheme()
  const styles = useStyles()
  return (
    <View style={styles.button}>
      <ChatTouchable accessibilityLabel={t('toNewest')} onPress={onPress} style={styles.face}>
        <ChatIcon name="chevron-down" size={chatRem(20)} color={colors.basedBlue} />
      </ChatTouchable>
      {unreadCount > 0 && (
        <View style={styles.badge}>
          <ChatText style={styles.count}>{unreadCount > 99 ? '99+' : unreadCount}</ChatText>
        </View>
      )}
    </View>
  )
}

const useStyles = createChatStylesHook(colors => ({
  olderFailed: {alignItems: 'center', paddingTop: chatRem(10), paddingHorizontal: chatRem(40)},
  olderFailedText: {fontSize: chatRem(14), textAlign: 'center', color: colors.darkGrey},
  retry: {paddingVertical: chatRem(10), paddingHorizontal: chatRem(16)},
  retryText: {fontSize: chatRem(16), color: colors.basedBlue},
  button: {position: 'absolute', right: chatRem(10), bottom: chatRem(10)},
  face: {
    width: chatRem(40),
    height: chatRem(40),
    borderRadius: chatRem(20),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.lightGrey,
    backgroundColor: colors.white,
  },
  badge: {
    position: 'absolute',
    top: -chatRem(8),
    alignSelf: 'center',
    minWidth: chatRem(23),
    borderRadius: 7.5,
    pointerEvents: 'none',
    backgroundColor: colors.red,
  },
  count: {
    fontSize: chatRem(11),
    lineHeight: chatRem(15),
    fontWeight: '600',
    textAlign: 'center',
    color: '#fff',
  },
}))

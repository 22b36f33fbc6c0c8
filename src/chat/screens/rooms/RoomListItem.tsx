import {memo} from 'react'
import {useWindowDimensions, View} from 'react-native'
import Animated, {
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated'
import type {ChatMessage, ChatRoom} from '../../store/records'
import {useChatTranslation} from '../../texts/ChatLanguageProvider'
import {useChatTheme} from '../../theme/ChatThemeProvider'
import {chatRem, createChatStylesHook} from '../../theme/chatStyles'
import {getChatName} from '../../utils/rooms'
import {ChatAvatar} from '../header/ChatAvatar'
import {ChatIcon} from '../parts/ChatIcon'
import {ChatText} from '../parts/ChatText'
import {ChatTouchable} from '../parts/ChatTouchable'

interface RoomListItemProps {
  room: ChatRoom
  /** when somebody last wrote there: a time today, otherwise a day */
  time: string | null
  isPinned: boolean
  /** What was typed there and not sent. */
  draft: string
  isActive: boolean
  /** 0 to 1 while the room comes over the list. */
  roomSlide: SharedValue<number>
  onPress: (room: ChatRoom) => void
}

/** Renders only when its own room changes, not for every message of another room. */
export const RoomListItem = memo(function RoomListItem({
  room,
  time,
  isPinned,
  draft,
  isActive,
  roomSlide,
  onPress,
}: RoomListItemProps) {
  const language = useChatTranslation()
  const {t} = language
  const {colors} = useChatTheme()
  const styles = useStyles()
  const newest = room.messages?.[0]
  const preview = useMessageText(newest)
  const {grey} = colors
  const background = isPinned ? colors.extraLightBlue : 'transparent'

  const backgroundStyle = useAnimatedStyle(() => ({
    backgroundColor: isActive
      ? interpolateColor(roomSlide.get(), [0, 1], ['transparent', grey])
      : background,
  }))

  return (
    <Animated.View style={[styles.row, backgroundStyle]}>
      <ChatTouchable onPress={() => onPress(room)} style={styles.button}>
        <ChatAvatar room={room} />
        <View style={styles.texts}>
          <View style={styles.line}>
            <ChatText numberOfLines={1} style={styles.name}>
              {getChatName(room, language)}
            </ChatText>
            <ChatText style={styles.time}>{time}</ChatText>
          </View>
          <View style={styles.line}>
            <ChatText numberOfLines={1} style={styles.preview}>
              {draft ? (
                <>
                  <ChatText style={styles.draft}>{`${t('draft')}: `}</ChatText>
                  {draft}
                </>
              ) : (
                preview
              )}
            </ChatText>
            {room.unreadCount ? (
              <UnreadCount count={room.unreadCount} />
            ) : (
              isPinned && <ChatIcon name="pin" size={chatRem(14)} color={colors.greyMedium} />
            )}
          </View>
        </View>
      </ChatTouchable>
    </Animated.View>
  )
})

function UnreadCount({count}: {count: number}) {
  const styles = useStyles()
  // As wide as high, in larger letters too.
  const minWidth = COUNT_HEIGHT * useWindowDimensions().fontScale
  return <ChatText style={[styles.count, {minWidth}]}>{count}</ChatText>
}

/** What a message says in one line. */
function useMessageText(message?: ChatMessage) {
  const {t} = useChatTranslation()
  if (message?.isRevoke) return t('MESSAGE.REVOKED')
  switch (message?.messageType) {
    case 'text':
      return message.content
    case 'notify':
      return message.text || message.content
    case 'image':
      return `[${t('MESSAGE.TYPE.IMAGE')}]`
    case 'video':
      return `[${t('MESSAGE.TYPE.VIDEO')}]`
    case 'video_conference':
      return `[${t('MESSAGE.TYPE.VIDEO_CONFERENCE')}]`
    case 'file':
      return `[${t('MESSAGE.TYPE.FILE')}]`
    default:
      // Every kind that the app knows has its text above. An unknown one shows nothing.
      message?.messageType satisfies undefined
  }
}

const COUNT_HEIGHT = chatRem(20)

const useStyles = createChatStylesHook(colors => ({
  row: {borderBottomWidth: 1, borderColor: colors.extraLightBlue},
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: chatRem(12),
    paddingHorizontal: chatRem(16),
    paddingVertical: chatRem(12),
  },
  texts: {flex: 1, gap: chatRem(4)},
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: chatRem(8),
    minHeight: chatRem(20),
  },
  name: {flex: 1, fontSize: chatRem(14), lineHeight: chatRem(18), fontWeight: '500'},
  time: {fontSize: chatRem(12), lineHeight: chatRem(16), color: colors.darkGrey},
  preview: {flex: 1, fontSize: chatRem(14), lineHeight: chatRem(18), color: colors.darkGrey},
  draft: {color: colors.red},
  count: {
    paddingHorizontal: chatRem(5),
    borderRadius: COUNT_HEIGHT,
    overflow: 'hidden',
    fontSize: chatRem(12),
    lineHeight: COUNT_HEIGHT,
    textAlign: 'center',
    color: colors.white,
    backgroundColor: colors.basedBlue,
  },
}))

import dayjs from 'dayjs'
import {memo} from 'react'
import {View} from 'react-native'
import {useChatTranslation} from '../../texts/ChatLanguageProvider'
import {chatRem, createChatStylesHook} from '../../theme/chatStyles'
import {MessageVideo} from '../media/MessageVideo'
import {ChatText} from '../parts/ChatText'
import {useScaledSizes} from '../textScale/TextScaleProvider'
import {LinkedText} from './LinkedText'
import {MessageBubble, type MessageBubbleProps} from './MessageBubble'

interface MessageRowProps extends MessageBubbleProps {
  /** above the first one of a day */
  day?: string
  isFirstUnread: boolean
}

/** A message with what stands above it. A room has thousands, so each renders only when it changes. */
export const MessageRow = memo(function MessageRow({
  day,
  isFirstUnread,
  ...bubble
}: MessageRowProps) {
  const {t} = useChatTranslation()
  const styles = useStyles()
  const sizes = useScaledSizes()
  const {message} = bubble
  return (
    <View style={styles.row}>
      {!!day && <ChatText style={[styles.day, sizes.time]}>{day}</ChatText>}
      {isFirstUnread && (
        <View style={styles.divider}>
          <View style={styles.line} />
          <ChatText style={styles.unread}>{t('UNREAD_MESSAGES')}</ChatText>
          <View style={styles.line} />
        </View>
      )}
      {message.system ? <SystemMessage {...bubble} /> : <MessageBubble {...bubble} />}
    </View>
  )
})

/** A notice of the clinic, or the recording of a consultation. */
function SystemMessage({message}: MessageBubbleProps) {
  const {t} = useChatTranslation()
  const styles = useStyles()
  const sizes = useScaledSizes()
  const {text, video, messageType, createdAt} = message
  const title = messageType === 'video_conference' ? t('MESSAGE.TYPE.VIDEO_CONFERENCE') : ''
  return (
    <View style={styles.system}>
      <LinkedText text={text || title} style={sizes.system} />
      {!!video && <MessageVideo message={message} />}
      <ChatText style={[styles.systemTime, sizes.time]}>
        {dayjs(createdAt).format('HH:mm')}
      </ChatText>
    </View>
  )
}

const useStyles = createChatStylesHook(colors => ({
  row: {paddingHorizontal: chatRem(10)},
  day: {marginVertical: chatRem(10), textAlign: 'center', color: colors.darkGrey},
  divider: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: chatRem(8),
    paddingHorizontal: chatRem(6),
    paddingVertical: chatRem(12),
  },
  line: {flex: 1, height: 1, backgroundColor: colors.grey},
  unread: {fontSize: chatRem(13), color: colors.darkGrey},
  system: {
    alignSelf: 'center',
    maxWidth: '80%',
    gap: chatRem(5),
    marginVertical: chatRem(6),
    paddingVertical: chatRem(8),
    paddingHorizontal: chatRem(16),
    borderRadius: chatRem(16),
    backgroundColor: colors.extraLightBlue,
  },
  systemTime: {textAlign: 'right'},
}))

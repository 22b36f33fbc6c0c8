/*
 * Draws the bar of an open room in one of two forms. Normally it has the back control, the avatar
 * and name, the call icons, the time left and a search button; while search.isVisible is true, a
 * text field and two ways to cancel replace all of that. The caller owns the search, call and
 * connection state and gets each press through a callback. Only the typed text is kept here, and
 * each call icon checks the conference for itself before it appears.
 */
import {useState} from 'react'
import {ActivityIndicator, TextInput, View} from 'react-native'
import {noFocusRing} from '@/primitives/noFocusRing'
import {useIsWithConference} from '../../hooks'
import {useChatStore} from '../../store/ChatStoreContext'
import {type ChatRoom, ConferenceStateEnum} from '../../store/records'
import {useChatTranslation} from '../../texts/ChatLanguageProvider'
import {useChatTheme} from '../../theme/ChatThemeProvider'
import {chatRem, createChatStylesHook} from '../../theme/chatStyles'
import {getChatName, isChatWithOperator, isGroup} from '../../utils/rooms'
import {ChatIcon, type ChatIconName} from '../parts/ChatIcon'
import {ChatText} from '../parts/ChatText'
import {ChatTouchable} from '../parts/ChatTouchable'
import {BackControl} from './BackControl'
import {ChatAvatar} from './ChatAvatar'
import {ConnectionStatus} from './ConnectionStatus'

export interface RoomHeaderProps {
  room: ChatRoom
  /** A cross in place of the arrow. */
  isCloseShown: boolean
  onBack: () => void
  connectionStatus?: 'updating' | 'connecting'
  /**
   * Gets medecinsId and clinicId, in that order. It is called only for a room that is neither a
   * group nor the operator's and that has both ids.
   */
  onPressDoctorInHeader?: (doctorId: number, clinicId: number) => void
  /** Absent while there is no consultation to join. */
  onPressCallButton?: (options: {isCameraEnabled: boolean}) => void
  isCallActive: boolean
  /**
   * Picks the icon that stays during a call: videocam when true, call when false. With no call
   * going on, both are offered, and the one pressed decides whether the camera starts enabled.
   */
  isCameraEnabled: boolean
  /** Seconds until the consultation ends. */
  conferenceTimeLeft?: number
  /**
   * The caller must turn isVisible on and off in answer to onOpen and onClose; the header doesn't
   * switch by itself.
   */
  search: {
    isVisible: boolean
    isSearching: boolean
    onOpen: () => void
    onChange: (text: string) => void
    onClose: () => void
  }
}

/** Who the conversation is with, and what can be done beside writing. */
export function RoomHeader({
  room,
  isCloseShown,
  onBack,
  connectionStatus,
  onPressDoctorInHeader,
  onPressCallButton,
  isCallActive,
  isCameraEnabled,
  conferenceTimeLeft = 0,
  search,
}: RoomHeaderProps) {
  const language = useChatTranslation()
  const {t} = language
  const {colors} = useChatTheme()
  const styles = useStyles()
  const name = getChatName(room, language)
  const words = name.split(' ')
  // Three words or more go on two lines in smaller type, with the first word alone on top: "A B C"
  // becomes "A" over "B C". "Dr 7" has two words and stays on one line in the larger type.
  const isFullName = words.length > 2
  const doctor = !isGroup(room) && !isChatWithOperator(room) ? room : undefined
  // The empty object leaves both ids undefined when there is no doctor, so one check below covers
  // that case and a doctor without an id.
  const {medecinsId, clinicId} = doctor ?? {}
  // Undefined when either id is missing. The touchable below then is disabled and has the role of
  // a header instead of a button, so a screen reader doesn't offer a press that leads nowhere.
  const openDoctor =
    medecinsId && clinicId ? () => onPressDoctorInHeader?.(medecinsId, clinicId) : undefined

  // Must stay below the hooks, since it returns early. The arrow and the word at the end both call
  // search.onClose.
  if (search.isVisible) {
    return (
      <View style={styles.bar}>
        <BackControl icon="arrow-back" label={t('search.cancel')} onPress={search.onClose} />
        <SearchField onChange={search.onChange} />
        {search.isSearching && <ActivityIndicator size="small" color={colors.basedBlue} />}
        <ChatTouchable onPress={search.onClose} style={styles.control}>
          <ChatText style={styles.cancel}>{t('search.cancel')}</ChatText>
        </ChatTouchable>
      </View>
    )
  }

  // The time left is drawn only above 0, and its minutes aren't carried over into hours: 3725
  // seconds read "62:05".
  return (
    <View style={styles.bar}>
      <BackControl
        icon={isCloseShown ? 'close' : 'arrow-back'}
        label={t(isCloseShown ? 'messageActions.sendError.close' : 'chats')}
        onPress={onBack}
      />
      <ChatTouchable
        enabled={!!openDoctor}
        accessibilityRole={openDoctor ? 'button' : 'header'}
        onPress={openDoctor}
        style={styles.person}
      >
        <ChatAvatar room={room} size={28} />
        <View style={styles.names}>
          {/* The bar is no higher in larger letters, and has a third line for the connection. */}
          <ChatText
            numberOfLines={2}
            maxFontSizeMultiplier={1.2}
            style={isFullName ? styles.fullName : styles.name}
          >
            {isFullName ? `${words[0]}\n${words.slice(1).join(' ')}` : name}
          </ChatText>
          <ConnectionStatus status={connectionStatus} />
        </View>
      </ChatTouchable>
      {onPressCallButton && (!isCallActive || !isCameraEnabled) && (
        <CallIcon
          name="call"
          isCallActive={isCallActive}
          onPress={() => onPressCallButton({isCameraEnabled: false})}
        />
      )}
      {onPressCallButton && (!isCallActive || isCameraEnabled) && (
        <CallIcon
          name="videocam"
          isCallActive={isCallActive}
          onPress={() => onPressCallButton({isCameraEnabled: true})}
        />
      )}
      {conferenceTimeLeft > 0 && (
        <ChatText style={styles.timeLeft}>{formatTimeLeft(conferenceTimeLeft)}</ChatText>
      )}
      <ChatTouchable
        accessibilityLabel={t('search.placeholder')}
        onPress={search.onOpen}
        style={styles.control}
      >
        <ChatIcon name="search" size={chatRem(22)} />
      </ChatTouchable>
    </View>
  )
}

/**
 * Mounted only while the search is visible, so the field takes the focus and starts empty each
 * time the search is opened.
 */
function SearchField({onChange}: {onChange: (text: string) => void}) {
  const {t} = useChatTranslation()
  const {colors, colorScheme} = useChatTheme()
  const styles = useStyles()
  // The field shows its own copy of the text, because the caller is told of changes but never
  // hands the text back.
  const [text, setText] = useState('')
  return (
    <TextInput
      autoFocus
      autoCapitalize="none"
      keyboardAppearance={colorScheme}
      accessibilityLabel={t('search.placeholder')}
      placeholder={t('search.placeholder')}
      placeholderTextColor={colors.darkGrey}
      value={text}
      onChangeText={next => {
        // Updates what the field shows, then passes the same text on to the search.
        setText(next)
        onChange(next)
      }}
      style={[styles.search, noFocusRing]}
    />
  )
}

interface CallIconProps {
  /**
   * The intersection allows just these two names, and only as long as they are also names of
   * icons, so dropping one from the icon set fails at compile time.
   */
  name: ChatIconName & ('call' | 'videocam')
  isCallActive: boolean
  onPress: () => void
}

/** Only for the consultation with this room's doctor, and not while it is paused. */
function CallIcon({name, isCallActive, onPress}: CallIconProps) {
  const {t} = useChatTranslation()
  const {colors} = useChatTheme()
  const isWithConference = useIsWithConference()
  const isPaused = useChatStore(({conference}) => conference.state === ConferenceStateEnum.PAUSED)
  // Tested here and not in RoomHeader, so the conference is looked up only when onPressCallButton
  // is given and an icon is mounted. Both hooks above have to run before this return.
  if (!isWithConference || isPaused) return null
  return (
    <ChatTouchable
      accessibilityLabel={t(name === 'call' ? 'audioCall' : 'videoCall')}
      onPress={onPress}
      style={{padding: chatRem(10)}}
    >
      <ChatIcon
        name={name}
        size={chatRem(name === 'call' ? 20 : 24)}
        color={isCallActive ? colors.green : colors.basedBlue}
      />
    </ChatTouchable>
  )
}

/** 307 as "05:07". */
const formatTimeLeft = (seconds: number) =>
  [Math.floor(seconds / 60), Math.floor(seconds % 60)]
    .map(part => String(part).padStart(2, '0'))
    .join(':')

const useStyles = createChatStylesHook(colors => ({
  bar: {flexDirection: 'row', alignItems: 'center', height: '100%'},
  control: {paddingHorizontal: chatRem(12), paddingVertical: chatRem(10)},
  cancel: {fontSize: chatRem(16), color: colors.basedBlue},
  search: {flex: 1, height: '100%', fontSize: chatRem(16), color: colors.black},
  person: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: chatRem(13)},
  names: {flex: 1},
  name: {fontSize: chatRem(18), lineHeight: chatRem(20), fontWeight: '500'},
  fullName: {fontSize: chatRem(12), lineHeight: chatRem(16), fontWeight: '500'},
  timeLeft: {
    marginLeft: chatRem(4),
    fontSize: chatRem(13),
    fontWeight: '600',
    fontVariant: ['tabular-nums'],
    color: colors.basedBlue,
  },
}))

import {useContext} from 'react'
import {FlatList, View} from 'react-native'
import type {SharedValue} from 'react-native-reanimated'
import {useToday} from '@/platform/today'
import {getDraft} from '../../device/drafts'
import {SocketContext, useChatListIndicatorStyle} from '../../hooks'
import {selectActiveRoom} from '../../store/activeRoom'
import {useChatStore} from '../../store/ChatStoreContext'
import type {ChatRoom} from '../../store/records'
import {useChatTranslation} from '../../texts/ChatLanguageProvider'
import {useChatTheme} from '../../theme/ChatThemeProvider'
import {createChatStylesHook} from '../../theme/chatStyles'
import {formatTime, getChatId} from '../../utils/rooms'
import {ChatIcon} from '../parts/ChatIcon'
import {ChatText} from '../parts/ChatText'
import {Loading} from '../parts/Loading'
import {RoomListItem} from './RoomListItem'
import {sortChats} from './sortChats'

interface RoomListProps {
  pinnedChatId?: string
  isVpnConnected: boolean
  roomSlide: SharedValue<number>
  onChangeChat: (room: ChatRoom) => void
}

export function RoomList({pinnedChatId, isVpnConnected, roomSlide, onChangeChat}: RoomListProps) {
  // Drafts are read from the device and times from the clock, and a kept result would miss them.
  'use no memo'
  const groups = useChatStore(state => state.groupGather)
  const contacts = useChatStore(state => state.contactGather)
  const isLoaded = useChatStore(state => state.isChatsLoaded)
  const activeKey = getChatId(useChatStore(selectActiveRoom))
  const indicatorStyle = useChatListIndicatorStyle()
  const language = useChatTranslation()
  useToday()
  const {isConnectionError} = useContext(SocketContext)

  if (!isLoaded) {
    return isConnectionError ? <ConnectionError isVpnConnected={isVpnConnected} /> : <Loading />
  }
  const rooms = sortChats([...Object.values(groups), ...Object.values(contacts)], pinnedChatId)

  return (
    <FlatList
      data={rooms}
      extraData={activeKey}
      keyExtractor={({room}) => getChatId(room) ?? ''}
      indicatorStyle={indicatorStyle}
      renderItem={({item: {room, isPinned}}) => (
        <RoomListItem
          room={room}
          time={formatTime(room.messages?.[0]?.cdate ?? room.messages?.[0]?.createdAt, language)}
          isPinned={isPinned}
          draft={getDraft(getChatId(room))}
          isActive={getChatId(room) === activeKey}
          roomSlide={roomSlide}
          onPress={onChangeChat}
        />
      )}
    />
  )
}

function ConnectionError({isVpnConnected}: {isVpnConnected: boolean}) {
  const {t} = useChatTranslation()
  const {colors} = useChatTheme()
  const styles = useStyles()
  return (
    <View role="alert" style={styles.error}>
      <ChatIcon name="cloud-offline-outline" size={48} color={colors.grey} />
      <ChatText style={styles.title}>{t('connectionError.title')}</ChatText>
      <ChatText style={styles.message}>{t('connectionError.message')}</ChatText>
      {isVpnConnected && <ChatText style={styles.message}>{t('connectionError.vpnHint')}</ChatText>}
    </View>
  )
}

const useStyles = createChatStylesHook(colors => ({
  error: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 32},
  title: {fontSize: 17, fontWeight: '600', textAlign: 'center'},
  message: {fontSize: 14, lineHeight: 20, textAlign: 'center', color: colors.darkGrey},
}))

import {useContext, useEffect, useLayoutEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import Animated, {type SharedValue} from 'react-native-reanimated'
import {noteOtherButtons} from '@/primitives/secondTap'
import {showFlashMessage} from '@/utils/flashMessage'
import {
  SocketContext,
  useBaseLayerStyle,
  useChatNavigation,
  useChatSearch,
  useChatVisibility,
  useConference,
  useSlideOverlay,
} from '../hooks'
import {selectActiveRoom} from '../store/activeRoom'
import {useChatStore, useChatStoreApi} from '../store/ChatStoreContext'
import type {ChatRoom} from '../store/records'
import {chatRem} from '../theme/chatStyles'
import {getChatId} from '../utils/rooms'
import {ChatHeader} from './header/ChatHeader'
import {ChatTouchable} from './parts/ChatTouchable'
import {covered} from './parts/covered'
import {Loading} from './parts/Loading'
import {SlideOverlayView} from './parts/SlideOverlayView'
import {Room} from './room/Room'
import {RoomList} from './rooms/RoomList'
import {TextScaleSettings} from './textScale/TextScaleSettings'

/** What the host tells and wants to hear while the chat is open. */
export interface ChatPageProps {
  /** Whose room is to be opened: the other person's id, or the group's. Null for both: the list. */
  activeChatUserId?: number | null
  activeGroupId?: number | null
  /** A new object each time the host asks, also for the same room again. */
  request: object
  shouldCloseChatsWindowOnBack?: boolean
  onPressClose: () => void
  onMinimize: () => void
  onPressDoctorInHeader?: (doctorId: number, clinicId: number) => void
  onPressCallButton?: (options?: {isCameraEnabled: boolean}) => void
  /** The host's own camera. No control of the chat asks for it yet. */
  onPressTakePhotoOrVideo?: (request: {onConfirmPhoto: (media: {uri: string}) => void}) => void
  isCallActive?: boolean
  /** The call covers the chat: messages that come now count as unread. */
  isCallShown?: boolean
  isCameraEnabled?: boolean
  getIsChatSendingMessagesEnabled?: (room: ChatRoom) => boolean
  pinnedChatId?: string
  isVpnConnected?: boolean
}

interface PanelProps {
  /** how far the chat still has to rise */
  panelOffset: SharedValue<number>
  minimizeDragOffset: SharedValue<number>
  isPanelVisible: boolean
  offsetTop: number
}

/** The list of rooms, and over it the open room. */
export function ChatPage({
  activeChatUserId,
  activeGroupId,
  request,
  shouldCloseChatsWindowOnBack = false,
  onPressClose,
  onMinimize,
  onPressDoctorInHeader,
  onPressCallButton,
  isCallActive = false,
  isCallShown = false,
  isCameraEnabled = true,
  getIsChatSendingMessagesEnabled,
  pinnedChatId,
  isVpnConnected = false,
  panelOffset,
  minimizeDragOffset,
  isPanelVisible,
  offsetTop,
}: ChatPageProps & PanelProps) {
  const room = useChatStore(selectActiveRoom)
  const search = useChatSearch()
  const conference = useConference()
  const navigation = useChatNavigation({activeChatUserId, activeGroupId, request})
  const textScale = useTextScaleOverlay()
  const {roomOverlay, isRoomOpen, showRoom, closeRoom, leaveRoom} = useRoomOverlay(
    room,
    panelOffset,
  )
  const baseStyle = useBaseLayerStyle([roomOverlay.slide, textScale.overlay.slide])
  const connectionStatus = useConnectionStatus()
  // A room that the host asks for shows its messages, not the results of an earlier search.
  useEffect(() => {
    if (activeChatUserId || activeGroupId) search.handleCloseSearch()
  }, [request])
  useChatVisibility(isPanelVisible && !isCallShown && !search.isCovering)
  useErrors()
  // "Back" has become "Close" in the same place.
  useLayoutEffect(noteOtherButtons, [isRoomOpen, textScale.isOpen])

  const openRoom = (next: ChatRoom) => {
    navigation.onChangeChat(next)
    navigation.onEnterRoom(next)
    showRoom()
  }

  return (
    <View style={styles.page}>
      <ChatHeader
        onPressClose={onPressClose}
        onMinimize={onMinimize}
        minimizeDragOffset={minimizeDragOffset}
        shouldCloseChatsWindowOnBack={shouldCloseChatsWindowOnBack}
        isPanelVisible={isPanelVisible}
        isRoomOpen={isRoomOpen}
        roomSlide={roomOverlay.slide}
        onCloseRoom={closeRoom}
        textScaleSlide={textScale.overlay.slide}
        isTextScaleOpen={textScale.isOpen}
        onOpenTextScale={textScale.open}
        onCloseTextScale={textScale.close}
        connectionStatus={connectionStatus}
        onPressDoctorInHeader={onPressDoctorInHeader}
        onPressCallButton={conference.canJoinConference ? onPressCallButton : undefined}
        isCallActive={isCallActive}
        isCameraEnabled={isCameraEnabled}
        conferenceTimeLeft={
          conference.canJoinConference && conference.conference.timer
            ? conference.timeLeftSeconds
            : undefined
        }
        search={{
          isVisible: search.isSearchVisible,
          isSearching: search.isSearching,
          onOpen: () => search.setIsSearchVisible(true),
          onChange: search.handleSearch,
          onClose: search.handleCloseSearch,
        }}
      />
      <View style={styles.body}>
        <Animated.View
          {...covered(isRoomOpen || textScale.isOpen)}
          style={[styles.page, baseStyle]}
        >
          <RoomList
            pinnedChatId={pinnedChatId}
            isVpnConnected={isVpnConnected}
            roomSlide={roomOverlay.slide}
            onChangeChat={openRoom}
          />
        </Animated.View>
        <SlideOverlayView overlay={roomOverlay} onSwipeBack={leaveRoom}>
          {room && (
            <Room
              key={getChatId(room)}
              room={room}
              getIsChatSendingMessagesEnabled={getIsChatSendingMessagesEnabled}
              search={{
                isCovering: search.isCovering,
                query: search.searchQuery,
                results: search.searchResults,
                isSearching: search.isSearching,
                hasFailed: search.hasSearchFailed,
                onClose: search.handleCloseSearch,
                onDeleted: search.handleDeleted,
              }}
              onPressCallStatus={() => onPressCallButton?.()}
              offsetTop={offsetTop + chatRem(56)}
            />
          )}
        </SlideOverlayView>
        {textScale.isOpen && (
          <SlideOverlayView overlay={textScale.overlay} onSwipeBack={textScale.leave}>
            <TextScaleSettings onClose={textScale.close} />
          </SlideOverlayView>
        )}
      </View>
      {navigation.isLoadingChangeChat && (
        <ChatTouchable
          accessibilityRole="none"
          onPress={navigation.hideLoading}
          style={[StyleSheet.absoluteFill, styles.dimmed]}
        >
          <Loading color="#fff" />
        </ChatTouchable>
      )}
    </View>
  )
}

/** The open room slides in, and closes once it has slid out. The list can be used meanwhile. */
function useRoomOverlay(room: ChatRoom | null, panelOffset: SharedValue<number>) {
  const store = useChatStoreApi()
  const roomOverlay = useSlideOverlay()
  const roomKey = getChatId(room)
  const [isLeaving, setIsLeaving] = useState(false)

  const showRoom = () => {
    setIsLeaving(false)
    roomOverlay.open()
  }
  useEffect(() => {
    if (roomKey) showRoom()
    else roomOverlay.close()
    // While the chat itself slides up, the room doesn't slide in too: the two headers would overlap.
    if (panelOffset.get() > 0) roomOverlay.slide.set(roomKey ? 1 : 0)
  }, [roomKey])

  const leaveRoom = () => store.getState().setActiveRoom({})
  const closeRoom = () => {
    setIsLeaving(true)
    roomOverlay.close(leaveRoom)
  }
  return {roomOverlay, isRoomOpen: !!room && !isLeaving, showRoom, closeRoom, leaveRoom}
}

function useTextScaleOverlay() {
  const overlay = useSlideOverlay()
  const [isOpen, setIsOpen] = useState(false)
  const leave = () => setIsOpen(false)
  return {
    overlay,
    isOpen,
    leave,
    open: () => {
      setIsOpen(true)
      overlay.open()
    },
    close: () => overlay.close(leave),
  }
}

/** Tells that nothing can be sent, or that the server hasn't confirmed yet what is shown. */
function useConnectionStatus() {
  const {isOnline} = useContext(SocketContext)
  const isCachedData = useChatStore(state => state.isCachedData)
  const isLoaded = useChatStore(state => state.isChatsLoaded)
  if (isLoaded && !isOnline) return 'connecting'
  return isCachedData ? 'updating' : undefined
}

function useErrors() {
  const store = useChatStoreApi()
  const error = useChatStore(state => state.error)
  useEffect(() => {
    if (!error) return
    showFlashMessage({text: error, icon: 'status-warning', duration: 5000})
    store.getState().setError(undefined)
  }, [error, store])
}

const styles = StyleSheet.create({
  page: {flex: 1},
  body: {flex: 1, overflow: 'hidden'},
  dimmed: {backgroundColor: 'rgba(0, 0, 0, 0.75)'},
})

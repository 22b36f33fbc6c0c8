/*
 * Stacks three bars in one header: the list's lowest, then the open room's, then the one for text
 * size. The shared values roomSlide and textScaleSlide run from 0, away, to 1, in place; they are
 * only read here, to move and fade the bars. The flags isRoomOpen and isTextScaleOpen decide which
 * bar is active and where the hardware back button leads. A downward drag on the header writes
 * minimizeDragOffset, and a long or fast one ends in onMinimize.
 */
import {type ReactNode, useEffect, useEffectEvent, useState} from 'react'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {Gesture, GestureDetector} from 'react-native-gesture-handler'
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  withTiming,
} from 'react-native-reanimated'
import {scheduleOnRN} from 'react-native-worklets'
import {onHardwareBack} from '@/platform/back'
import {selectActiveRoom} from '../../store/activeRoom'
import {useChatStore} from '../../store/ChatStoreContext'
import {useChatTranslation} from '../../texts/ChatLanguageProvider'
import {useChatTheme} from '../../theme/ChatThemeProvider'
import {chatRem, createChatStylesHook} from '../../theme/chatStyles'
import {ChatText} from '../parts/ChatText'
import {ChatTouchable} from '../parts/ChatTouchable'
import {covered} from '../parts/covered'
import {BackControl} from './BackControl'
import {ConnectionStatus} from './ConnectionStatus'
import {RoomHeader, type RoomHeaderProps} from './RoomHeader'

interface ChatHeaderProps extends Omit<RoomHeaderProps, 'room' | 'onBack' | 'isCloseShown'> {
  onPressClose: () => void
  onMinimize: () => void
  /** How far the patient has dragged the panel down. */
  minimizeDragOffset: SharedValue<number>
  /** In a room, back closes the whole chat. */
  shouldCloseChatsWindowOnBack: boolean
  isPanelVisible: boolean
  isRoomOpen: boolean
  roomSlide: SharedValue<number>
  onCloseRoom: () => void
  textScaleSlide: SharedValue<number>
  isTextScaleOpen: boolean
  onOpenTextScale: () => void
  onCloseTextScale: () => void
}

/** Each layer of the page has its own bar; they cross-fade as the layers slide. */
export function ChatHeader({
  onPressClose,
  onMinimize,
  minimizeDragOffset,
  shouldCloseChatsWindowOnBack,
  isPanelVisible,
  isRoomOpen,
  roomSlide,
  onCloseRoom,
  textScaleSlide,
  isTextScaleOpen,
  onOpenTextScale,
  onCloseTextScale,
  ...roomHeader
}: ChatHeaderProps) {
  const {t} = useChatTranslation()
  const styles = useStyles()
  const {width} = useWindowDimensions()
  const room = useChatStore(selectActiveRoom)
  // The room's name stays until the room has slid away.
  const [lastRoom, setLastRoom] = useState(room)
  // Setting state while rendering makes React run the component again at once, and the comparison
  // ends that after one more pass. When the active room becomes undefined, the old value is kept
  // for the bar that is sliding out.
  if (room && room !== lastRoom) setLastRoom(room)

  // Used by the room bar's own control and by the hardware button, so that both leave the room in
  // the same way.
  const goBackFromRoom = shouldCloseChatsWindowOnBack ? onPressClose : onCloseRoom
  // The order runs from the topmost layer down, and one press undoes one step. With search open in
  // a room, the first press closes the search and the next one goes back from the room.
  useBackButton(isPanelVisible, () => {
    if (isTextScaleOpen) onCloseTextScale()
    else if (roomHeader.search.isVisible) roomHeader.search.onClose()
    else if (isRoomOpen) goBackFromRoom()
    else onPressClose()
  })

  const listStyle = useAnimatedStyle(() => {
    // Both layers can be in at once, so the sum is capped at 1. With a width of 400 and roomSlide
    // at 0.5, the list's bar has opacity 0.5 and stands 60 to the left. Inside this worklet the
    // name means this number, not the imported function.
    const covered = Math.min(1, roomSlide.get() + textScaleSlide.get())
    return {opacity: 1 - covered, transform: [{translateX: -0.3 * width * covered}]}
  })

  return (
    <GestureDetector gesture={useMinimizeDrag(minimizeDragOffset, onMinimize)}>
      <View style={styles.header}>
        <Animated.View style={[styles.bar, listStyle]} {...covered(isRoomOpen || isTextScaleOpen)}>
          <BackControl
            icon="close"
            label={t('messageActions.sendError.close')}
            onPress={onPressClose}
          />
          <View style={styles.titles}>
            <ChatText role="heading" maxFontSizeMultiplier={1.2} style={styles.title}>
              {t('chats')}
            </ChatText>
            <ConnectionStatus status={roomHeader.connectionStatus} />
          </View>
          <ChatTouchable
            accessibilityLabel={t('textScale.title')}
            onPress={onOpenTextScale}
            style={styles.control}
          >
            <ChatText maxFontSizeMultiplier={1.2} style={styles.letter}>
              T
            </ChatText>
          </ChatTouchable>
        </Animated.View>
        <Layer slide={roomSlide} isActive={isRoomOpen && !isTextScaleOpen}>
          {lastRoom && (
            <RoomHeader
              {...roomHeader}
              room={lastRoom}
              isCloseShown={shouldCloseChatsWindowOnBack}
              onBack={goBackFromRoom}
            />
          )}
        </Layer>
        <Layer slide={textScaleSlide} isActive={isTextScaleOpen}>
          <View style={styles.bar}>
            <BackControl icon="arrow-back" label={t('chats')} onPress={onCloseTextScale} />
            <ChatText
              role="heading"
              maxFontSizeMultiplier={1.2}
              style={[styles.titles, styles.title]}
            >
              {t('textScale.title')}
            </ChatText>
          </View>
        </Layer>
      </View>
    </GestureDetector>
  )
}

interface LayerProps {
  slide: SharedValue<number>
  isActive: boolean
  children: ReactNode
}

/**
 * A bar laid over the earlier ones, with its own background to hide them. It stays mounted when it
 * is away, so isActive has to say when it is out of use.
 */
function Layer({slide, isActive, children}: LayerProps) {
  const {colors} = useChatTheme()
  const {width} = useWindowDimensions()
  // Opaque from 0.3 on, so the bar below doesn't show through for the rest of the way. At 0.15 the
  // opacity is 0.5 and the layer is still 0.425 of the width to the right.
  const style = useAnimatedStyle(() => ({
    opacity: Math.min(1, slide.get() / 0.3),
    transform: [{translateX: 0.5 * width * (1 - slide.get())}],
  }))
  return (
    <Animated.View
      {...covered(!isActive)}
      style={[StyleSheet.absoluteFill, {backgroundColor: colors.white}, style]}
    >
      {children}
    </Animated.View>
  )
}

function useBackButton(isPanelVisible: boolean, goBack: () => void) {
  // goBack is a new closure on each render. The effect event calls the latest one, so the handler
  // sees the current flags without being registered again.
  const handle = useEffectEvent(goBack)
  useEffect(() => {
    if (!isPanelVisible) return
    // What this returns is the effect's cleanup, which React runs when the panel is hidden or the
    // header unmounts.
    return onHardwareBack(
      () => {
        handle()
        return true
      },
      {isOverlay: true},
    )
  }, [isPanelVisible])
}

const FAR = 80
/**
 * In points per second. Distance or speed is enough alone: a drag of 30 at 900 minimises, while
 * one of 60 at 200 slides back.
 */
const FAST = 500

/** Dragging the header down minimises the chat. */
function useMinimizeDrag(offset: SharedValue<number>, onMinimize: () => void) {
  const {height} = useWindowDimensions()
  return Gesture.Pan()
    .activeOffsetY(20)
    .failOffsetY(-10)
    .failOffsetX([-20, 20])
    .onUpdate(({translationY}) => offset.set(Math.max(0, translationY)))
    .onEnd(({translationY, velocityY}) => {
      if (translationY > FAR || velocityY > FAST) {
        offset.set(
          withTiming(height, {duration: 300, easing: Easing.in(Easing.quad)}, isFinished => {
            // The callback runs on the UI thread, so onMinimize must be scheduled on the JS one.
            // If a new drag sets the offset before the end, isFinished is false and the chat isn't
            // minimised.
            if (isFinished) scheduleOnRN(onMinimize)
          }),
        )
      } else {
        offset.set(withTiming(0, {duration: 200}))
      }
    })
}

const useStyles = createChatStylesHook(colors => ({
  header: {
    height: chatRem(56),
    overflow: 'hidden',
    backgroundColor: colors.white,
    borderBottomWidth: 1,
    borderColor: colors.extraLightBlue,
  },
  bar: {flexDirection: 'row', alignItems: 'center', height: '100%'},
  titles: {flex: 1},
  title: {fontSize: chatRem(17), fontWeight: '500'},
  control: {paddingHorizontal: chatRem(16), paddingVertical: chatRem(10)},
  letter: {
    fontSize: chatRem(20),
    lineHeight: chatRem(24),
    fontWeight: '600',
    color: colors.basedBlue,
  },
}))

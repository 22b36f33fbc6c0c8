/*
 * Shows its children on a black sheet in a modal window and moves the sheet by one shared offset,
 * where the window's height is out of sight below and 0 is in place. Mounting starts the slide in.
 * The swipe, the close button and the window's back all end in slideOut, which calls onClose after
 * the sheet has gone. The parent must then unmount the viewer, as the window stays visible until
 * that happens.
 */
import {type PropsWithChildren, useEffect} from 'react'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {Gesture, GestureDetector} from 'react-native-gesture-handler'
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import {SafeAreaProvider, useSafeAreaInsets} from 'react-native-safe-area-context'
import {scheduleOnRN} from 'react-native-worklets'
import {ModalWindow} from '@/primitives/modalWindow'
import {useChatTranslation} from '../../texts/ChatLanguageProvider'
import {chatRem} from '../../theme/chatStyles'
import {ChatIcon} from '../parts/ChatIcon'
import {ChatTouchable} from '../parts/ChatTouchable'

interface MediaViewerProps {
  /** Called once it has slid away. */
  onClose: () => void
  /** A swipe moves what is shown, and doesn't close it. */
  isSwipeOff?: boolean
}

const SLIDE_IN = {duration: 300, easing: Easing.out(Easing.cubic)}
const SLIDE_OUT = {duration: 300, easing: Easing.in(Easing.cubic)}
const FAR = 150
const FAST = 500

/** One picture, film or document over everything, for as long as it is mounted. A swipe down closes it. */
export function MediaViewer({
  children,
  onClose,
  isSwipeOff = false,
}: PropsWithChildren<MediaViewerProps>) {
  const {height} = useWindowDimensions()
  const offset = useSharedValue(height)
  useEffect(() => offset.set(withTiming(0, SLIDE_IN)), [offset])

  // A worklet because the swipe calls it on the UI thread; the close button calls the same
  // function from the JS thread.
  const slideOut = () => {
    'worklet'
    offset.set(
      withTiming(height, SLIDE_OUT, isFinished => {
        // False when something else sets the offset before the end, so a sheet caught by a new
        // swipe isn't closed.
        if (isFinished) scheduleOnRN(onClose)
      }),
    )
  }

  const swipe = Gesture.Pan()
    .enabled(!isSwipeOff)
    .maxPointers(1)
    .activeOffsetY(20)
    .failOffsetX([-20, 20])
    .onUpdate(({translationY}) => offset.set(Math.max(0, translationY)))
    .onEnd(({translationY, velocityY}) => {
      // Distance or speed is enough: 100 at 600 closes, while 100 at 300 slides back into place.
      if (translationY > FAR || velocityY > FAST) slideOut()
      else offset.set(withTiming(0, SLIDE_IN))
    })
  const sheetStyle = useAnimatedStyle(() => ({transform: [{translateY: offset.get()}]}))

  return (
    <ModalWindow isVisible onBack={slideOut}>
      <SafeAreaProvider>
        <GestureDetector gesture={swipe}>
          <Animated.View style={[styles.sheet, sheetStyle]}>
            {children}
            <CloseButton onPress={slideOut} />
          </Animated.View>
        </GestureDetector>
      </SafeAreaProvider>
    </ModalWindow>
  )
}

/**
 * A component of its own because the insets must be read below the SafeAreaProvider that
 * MediaViewer renders.
 */
function CloseButton({onPress}: {onPress: () => void}) {
  const {t} = useChatTranslation()
  const {top} = useSafeAreaInsets()
  return (
    <View style={[styles.close, {top: top + chatRem(8)}]}>
      <ChatTouchable
        accessibilityLabel={t('messageActions.sendError.close')}
        onPress={onPress}
        style={styles.circle}
      >
        <ChatIcon name="close" size={chatRem(25)} color="#fff" />
      </ChatTouchable>
    </View>
  )
}

const styles = StyleSheet.create({
  sheet: {flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#000'},
  close: {position: 'absolute', right: chatRem(8)},
  circle: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
})

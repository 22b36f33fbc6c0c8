import type {PropsWithChildren} from 'react'
import {StyleSheet} from 'react-native'
import {GestureDetector} from 'react-native-gesture-handler'
import Animated from 'react-native-reanimated'
import type {useSlideOverlay} from '../../hooks'
import {useChatTheme} from '../../theme/ChatThemeProvider'

interface SlideOverlayViewProps {
  overlay: ReturnType<typeof useSlideOverlay>
  /** A swipe from the left edge has moved it away. */
  onSwipeBack: () => void
}

/** A panel over the page that comes from the right. */
export function SlideOverlayView({
  overlay,
  onSwipeBack,
  children,
}: PropsWithChildren<SlideOverlayViewProps>) {
  const {colors} = useChatTheme()
  return (
    <GestureDetector gesture={overlay.createSwipeBackGesture(onSwipeBack)}>
      <Animated.View
        style={[StyleSheet.absoluteFill, {backgroundColor: colors.white}, overlay.overlayStyle]}
      >
        {children}
      </Animated.View>
    </GestureDetector>
  )
}

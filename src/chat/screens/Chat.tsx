import {type PropsWithChildren, useEffect, useState} from 'react'
import {Keyboard, StyleSheet} from 'react-native'
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated'
import {useSafeAreaFrame, useSafeAreaInsets} from 'react-native-safe-area-context'
import {scheduleOnRN} from 'react-native-worklets'
import {RestProvider} from '../connection/RestProvider'
import {SocketProvider} from '../connection/SocketProvider'
import {ChatStoreProvider} from '../store/ChatStoreProvider'
import {ChatLanguageProvider} from '../texts/ChatLanguageProvider'
import {ChatThemeProvider, useChatTheme} from '../theme/ChatThemeProvider'
import {ChatPage, type ChatPageProps} from './ChatPage'
import {PanelVisibleContext} from './media/FileViewer'
import {covered} from './parts/covered'
import {TextScaleProvider} from './textScale/TextScaleProvider'

export interface ChatProps extends ChatPageProps {
  tokenKey: string
  authToken?: string
  /** the chat server */
  baseURLApi: string
  wsUrl: string
  locale: 'ru' | 'en' | 'fr'
  /** The chat is mounted and connected, even if it can't be seen. */
  isActive: boolean
  /** The chat can be seen. */
  isVisible: boolean
  /** What lies above the chat on the screen, when it is more than the phone's own bar. */
  offsetTop?: number
  brandColors?: Partial<Record<string, string>>
  colorScheme: 'light' | 'dark'
  onTokenClear?: (tokenKey: string) => void
}

const PAGE_SIZE = 10
const SLIDE = {duration: 400}

/** The chat over the app. It slides up when it opens and ends when it has slid away for good. */
export const Chat = ({colorScheme, brandColors, ...panel}: PropsWithChildren<ChatProps>) => (
  <ChatThemeProvider colorScheme={colorScheme} brandColors={brandColors}>
    <Panel {...panel} />
  </ChatThemeProvider>
)

function Panel({
  tokenKey,
  authToken,
  baseURLApi,
  wsUrl,
  locale,
  isActive,
  isVisible,
  onTokenClear,
  offsetTop,
  children,
  ...page
}: PropsWithChildren<Omit<ChatProps, 'colorScheme' | 'brandColors'>>) {
  const {colors} = useChatTheme()
  const {top} = useSafeAreaInsets()
  const isPanelVisible = isActive && isVisible
  const {isMounted, panelStyle, panelOffset, minimizeDragOffset} = useSlide(
    isActive,
    isPanelVisible,
  )
  if (!isMounted) return null

  return (
    <Animated.View
      {...covered(!isPanelVisible)}
      style={[
        StyleSheet.absoluteFill,
        {paddingTop: top, backgroundColor: colors.white},
        panelStyle,
      ]}
    >
      <TextScaleProvider>
        <ChatLanguageProvider locale={locale}>
          <ChatStoreProvider
            locale={locale}
            tokenKey={tokenKey}
            authToken={authToken}
            baseURLApi={baseURLApi}
            onTokenClear={onTokenClear}
          >
            <RestProvider pageSize={PAGE_SIZE}>
              <SocketProvider wsUrl={wsUrl}>
                <PanelVisibleContext value={isPanelVisible}>
                  <ChatPage
                    {...page}
                    panelOffset={panelOffset}
                    minimizeDragOffset={minimizeDragOffset}
                    isPanelVisible={isPanelVisible}
                    offsetTop={offsetTop || top}
                  />
                </PanelVisibleContext>
                {children}
              </SocketProvider>
            </RestProvider>
          </ChatStoreProvider>
        </ChatLanguageProvider>
      </TextScaleProvider>
    </Animated.View>
  )
}

function useSlide(isActive: boolean, isPanelVisible: boolean) {
  // The whole window. What the phone calls its height may leave out its bars.
  const {height} = useSafeAreaFrame()
  const [isMounted, setIsMounted] = useState(isActive)
  if (isActive && !isMounted) setIsMounted(true)

  const offset = useSharedValue(height)
  const minimizeDragOffset = useSharedValue(0)

  useEffect(() => {
    if (isPanelVisible) minimizeDragOffset.set(0)
    const end = () => setIsMounted(false)
    // Also when it is in its place: a slide the other way may have begun a moment ago.
    offset.set(
      withTiming(isPanelVisible ? 0 : height, SLIDE, isFinished => {
        if (isFinished && !isActive) scheduleOnRN(end)
      }),
    )
  }, [isActive, isPanelVisible, height, offset, minimizeDragOffset])

  // Otherwise the chat's text field would keep the keyboard open over the app.
  useEffect(() => (isPanelVisible ? () => Keyboard.dismiss() : undefined), [isPanelVisible])

  const panelStyle = useAnimatedStyle(() => ({
    transform: [{translateY: offset.get() + minimizeDragOffset.get()}],
  }))
  return {isMounted, panelStyle, panelOffset: offset, minimizeDragOffset}
}

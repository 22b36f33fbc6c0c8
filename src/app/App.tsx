import {QueryClientProvider} from '@tanstack/react-query'
import {type PropsWithChildren, useEffect} from 'react'
import {StyleSheet, View} from 'react-native'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {Provider as StoreProvider} from 'react-redux'
import {AppInfoProvider, queryClient} from '@/api'
import {InAppBrowser, ModalSheet, Portal} from '@/components'
import brandConfig from '@/config/brandConfig'
import {LanguageProvider} from '@/i18n'
import {useCovered} from '@/primitives/covered'
import {KeyboardProvider} from '@/primitives/keyboard'
import {CaptchaGlobalModal} from '@/screens/auth'
import {ClinicSwitchDialog} from '@/screens/home'
import {StoreReviewRequestor} from '@/screens/storeReview'
import {StoryModal} from '@/screens/stories'
import {CallHost, CallStatusBar, ChatBubble, ChatContainer} from '@/screens/telemed'
import {
  applicationStore,
  type RootState,
  selectChatComponentState,
  selectChatsState,
  selectIsCallActive,
  selectIsCallShown,
  selectIsChatShown,
  selectIsPinOwed,
  setChatsState,
  setIsCallActive,
  useAppSelector,
} from '@/store'
import {ThemeProvider} from '@/theme'
import {AbovePhoneButtons} from './AbovePhoneButtons'
import {AppContentWrapper} from './AppContentWrapper'
import {AppStack} from './AppStack'
import {BehindPin} from './BehindPin'
import {listenToBackButton} from './backButton'
import {NavigationContainerWithTheme} from './NavigationContainerWithTheme'
import {Overlay} from './Overlay'
import {useSceneTracking} from './useSceneTracking'

/** What every screen relies on, and what lies over all of them. */
export const App = () => (
  <StoreProvider store={applicationStore}>
    <QueryClientProvider client={queryClient}>
      <KeyboardProvider>
        <ThemeProvider>
          <SafeAreaProvider>
            <LanguageProvider>
              <AppInfoProvider>
                <AppContent />
              </AppInfoProvider>
            </LanguageProvider>
          </SafeAreaProvider>
        </ThemeProvider>
      </KeyboardProvider>
    </QueryClientProvider>
  </StoreProvider>
)

function AppContent() {
  const sceneTracking = useSceneTracking()
  // Not in `start.ts`: the newest listener is asked first, and must come after the navigation container's.
  useEffect(listenToBackButton, [])

  return (
    <NavigationContainerWithTheme {...sceneTracking}>
      <Beneath cover={selectIsCallShown}>
        <AppContentWrapper>
          <Portal.Provider>
            <ModalSheet.Wrapper>
              <AbovePhoneButtons>
                <Beneath cover={isBehindChat}>
                  <AppStack />
                </Beneath>
                <BehindPin>
                  <Overlay of={selectIsChatOpen} close={closeChat}>
                    <ChatContainer />
                  </Overlay>
                  <Overlay of={selectIsChatOpen}>
                    <ChatBubble />
                  </Overlay>
                </BehindPin>
                <Overlays />
              </AbovePhoneButtons>
            </ModalSheet.Wrapper>
          </Portal.Provider>
        </AppContentWrapper>
        {brandConfig.abilities.is_telemed_available && (
          <Overlay of={selectIsCallActive}>
            <CallStatusBar />
          </Overlay>
        )}
      </Beneath>
      {brandConfig.abilities.is_telemed_available && (
        <Overlay of={selectIsCallActive} close={endCall}>
          <CallHost />
        </Overlay>
      )}
    </NavigationContainerWithTheme>
  )
}

/** False until the chat has loaded: the screen beneath must still react until then. */
const isBehindChat = (state: RootState) =>
  selectIsChatShown(state) && !!selectChatComponentState(state)

/** Hides its content from screen reader and keyboard while the chat or a call covers it. */
const Beneath = ({cover, children}: PropsWithChildren<{cover: (state: RootState) => boolean}>) => (
  <View {...useCovered(useAppSelector(cover))} style={styles.beneath}>
    {children}
  </View>
)

const selectIsChatOpen = (state: RootState) => selectChatsState(state).isActive
const closeChat = () => applicationStore.dispatch(setChatsState({isActive: false}))
const endCall = () => applicationStore.dispatch(setIsCallActive(false))

/** What belongs to no scene, and goes away as soon as the PIN is owed. */
const Overlays = () =>
  !useAppSelector(selectIsPinOwed) && (
    <>
      <Overlay>
        <StoreReviewRequestor />
      </Overlay>
      <Overlay>
        <CaptchaGlobalModal />
      </Overlay>
      <Overlay>
        <StoryModal />
      </Overlay>
      <Overlay>
        <InAppBrowser />
      </Overlay>
      <Overlay>
        <ClinicSwitchDialog />
      </Overlay>
    </>
  )

const styles = StyleSheet.create({beneath: {flex: 1}})

import {PersistQueryClientProvider} from '@tanstack/react-query-persist-client'
import {useEffect} from 'react'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {Provider as StoreProvider} from 'react-redux'
import {queryCachePersistOptions, queryClient} from '@/api'
import {InAppBrowser, ModalSheet, Portal} from '@/components'
import brandConfig from '@/config/brandConfig'
import {LanguageProvider} from '@/i18n'
import {KeyboardProvider} from '@/platform/keyboard'
import {CaptchaGlobalModal} from '@/screens/auth'
import {ClinicSwitchDialog} from '@/screens/home'
import {StoreReviewRequestor} from '@/screens/storeReview'
import {StoryModal} from '@/screens/stories'
import {CallHost, CallStatusBar, ChatBubble, ChatContainer} from '@/screens/telemed'
import {applicationStore, selectIsPinOwed, useAppSelector} from '@/store'
import {ThemeProvider} from '@/theme'
import {analytics} from '@/utils/analytics'
import {AppContentWrapper} from './AppContentWrapper'
import {AppStack} from './AppStack'
import {BehindPin} from './BehindPin'
import {listenToBackButton} from './backButton'
import {NavigationContainerWithTheme} from './NavigationContainerWithTheme'
import {lockAfterAbsence} from './pinRelock'
import {useSceneTracking} from './useSceneTracking'

/** What every screen relies on, and what lies over all of them. */
export const App = () => (
  <StoreProvider store={applicationStore}>
    <PersistQueryClientProvider client={queryClient} persistOptions={queryCachePersistOptions}>
      <KeyboardProvider>
        <ThemeProvider>
          <SafeAreaProvider>
            <LanguageProvider>
              <AppContent />
            </LanguageProvider>
          </SafeAreaProvider>
        </ThemeProvider>
      </KeyboardProvider>
    </PersistQueryClientProvider>
  </StoreProvider>
)

function AppContent() {
  const sceneTracking = useSceneTracking()
  useEffect(listenToBackButton, [])
  useEffect(lockAfterAbsence, [])
  useEffect(() => analytics.reportEvent({name: 'App Started'}), [])

  return (
    <NavigationContainerWithTheme {...sceneTracking}>
      <AppContentWrapper>
        <Portal.Provider>
          <ModalSheet.Wrapper>
            <AppStack />
            <BehindPin>
              <ChatContainer />
              <ChatBubble />
            </BehindPin>
            <Overlays />
          </ModalSheet.Wrapper>
        </Portal.Provider>
      </AppContentWrapper>
      {brandConfig.abilities.is_telemed_available && (
        <>
          <CallStatusBar />
          <CallHost />
        </>
      )}
    </NavigationContainerWithTheme>
  )
}

/** What belongs to no scene, and goes away as soon as the PIN is owed. */
const Overlays = () =>
  !useAppSelector(selectIsPinOwed) && (
    <>
      <StoreReviewRequestor />
      <CaptchaGlobalModal />
      <StoryModal />
      <InAppBrowser />
      <ClinicSwitchDialog />
    </>
  )

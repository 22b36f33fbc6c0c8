import {useEffect, useEffectEvent} from 'react'
import {useAppInfo} from '@/api'
import {MainStack, PinStack, SignUpStack} from '@/navigation'
import {useAppState} from '@/platform/appState'
import {useFinishAppStartup, useTryNavigateToPendingScene} from '@/session'
import {
  selectCanRedirect,
  selectIsAppStartupFinished,
  selectIsLogoutProcessing,
  selectIsOnboardingPassed,
  selectIsPinOwed,
  selectIsPinPassed,
  selectNavRedirectRouteAndParams,
  useAppSelector,
  useDevSettings,
  useIsAuthorized,
} from '@/store'
import {OnBoarding} from './OnBoarding'
import {SelectAppCode} from './SelectAppCode'
import {Startup} from './Startup'
import {getStartStep, type StartStep} from './startStep'
import {UpdateAppBanner} from './UpdateAppBanner'
import {uncoverScenes} from './uncoverScenes'
import {useMinAppVersion} from './useMinAppVersion'

/** Chooses at every moment what fills the screen. */
export function AppStack() {
  const {isSupported, appStoreUrl} = useMinAppVersion()
  const step = useStartStep(isSupported)
  const isStarting = useStartup()
  usePendingScene(step)

  switch (step) {
    case 'startScreen':
      return <Startup progress={isStarting ? 100 : 10} />
    case 'update':
      return <UpdateAppBanner appStoreUrl={appStoreUrl} />
    case 'appCode':
      return <SelectAppCode />
    case 'onboarding':
      return <OnBoarding />
    case 'pin':
      return <PinStack />
    case 'signIn':
      return <SignUpStack />
    case 'app':
      return <MainStack />
  }
}

function useStartStep(isBuildSupported: boolean): StartStep {
  const {appInfo} = useAppInfo()
  const {items, selectedDevSetting} = useDevSettings()
  return getStartStep({
    isAppStartupFinished: useAppSelector(selectIsAppStartupFinished),
    isLogoutProcessing: useAppSelector(selectIsLogoutProcessing),
    isOnboardingPassed: useAppSelector(selectIsOnboardingPassed),
    isAuthorized: useIsAuthorized(),
    isPinPassed: useAppSelector(selectIsPinPassed),
    isPinOwed: useAppSelector(selectIsPinOwed),
    appInfo,
    isBuildSupported,
    isAppCodeWanted: items.length > 1 && !selectedDevSetting?.isSelected,
  })
}

/** Time for the progress bar to be seen full. */
const STARTUP_DELAY = 500

/** Runs the start-up sequence once the server's configuration is there; again after a sign-out. */
function useStartup() {
  const {isLoaded} = useAppInfo()
  const isFinished = useAppSelector(selectIsAppStartupFinished)
  const isLogoutProcessing = useAppSelector(selectIsLogoutProcessing)
  const finishAppStartup = useEffectEvent(useFinishAppStartup())
  const isStarting = isLoaded && !isLogoutProcessing

  useEffect(() => {
    if (!isStarting || isFinished) return
    const timer = setTimeout(finishAppStartup, STARTUP_DELAY)
    return () => clearTimeout(timer)
  }, [isStarting, isFinished])

  return isStarting
}

/** Opens the scene that was asked for before sign-in and PIN allowed it. */
function usePendingScene(step: StartStep) {
  const pendingScene = useAppSelector(selectNavRedirectRouteAndParams)
  const canRedirect = useAppSelector(selectCanRedirect)
  // Android reports the pressed message before the return to the app, which may still bring the PIN lock.
  const isInFront = useAppState() === 'active'
  const tryNavigateToPendingScene = useEffectEvent(useTryNavigateToPendingScene())

  useEffect(() => {
    if (step !== 'app' || !pendingScene || !canRedirect || !isInFront) return
    uncoverScenes()
    // Closing a window may have opened the tabs anew.
    const frame = requestAnimationFrame(() => tryNavigateToPendingScene())
    return () => cancelAnimationFrame(frame)
  }, [step, pendingScene, canRedirect, isInFront])
}

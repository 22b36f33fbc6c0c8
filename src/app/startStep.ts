import type {AppInfo} from '@/api/schema'

/** What fills the screen. */
export type StartStep =
  'startScreen' | 'update' | 'appCode' | 'onboarding' | 'pin' | 'app' | 'signIn'

export interface StartState {
  isAppStartupFinished: boolean
  isLogoutProcessing: boolean
  /** null until known */
  isOnboardingPassed: boolean | null
  /** null until known */
  isAuthorized: boolean | null
  isPinPassed: boolean
  isPinOwed: boolean
  /** a stored copy will do */
  appInfo?: AppInfo
  isBuildSupported: boolean
  /** the brand has several clinics and none is chosen */
  isAppCodeWanted: boolean
}

export function getStartStep(state: StartState): StartStep {
  const isKnown =
    state.isAppStartupFinished &&
    !state.isLogoutProcessing &&
    state.isOnboardingPassed !== null &&
    state.isAuthorized !== null &&
    state.appInfo !== undefined

  if (!isKnown) return 'startScreen'
  if (!state.isBuildSupported) return 'update'
  if (state.isAppCodeWanted) return 'appCode'
  if (!state.isOnboardingPassed) return 'onboarding'
  if (state.isPinOwed) return 'pin'
  const isSignInDemanded = state.appInfo?.requireStartPageAuth
  return isSignInDemanded && !(state.isAuthorized && state.isPinPassed) ? 'signIn' : 'app'
}

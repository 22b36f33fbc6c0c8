import {createAction, createReducer} from '@reduxjs/toolkit'
import brandConfig from '@/config/brandConfig'
import type {SceneArguments, SceneParams} from '@/scenes'
import type {RootState} from './applicationStore'
import {forgetPatient} from './forgetPatient'

/** A scene that opens once the patient is signed in and past onboarding and the PIN. Plain data only. */
export type NavRedirect = SceneArguments

const SCENES_WITH_MESSAGE = ['Notification', 'PushDetails']

/**
 * While nobody is signed in, a pressed message was for the patient who has left, and whoever signs in next would
 * read its text. A visit or a record opens only for its owner, so that such a scene may wait.
 */
export const holdsMessageText = ([, target]: NavRedirect) =>
  SCENES_WITH_MESSAGE.includes((target as {screen?: string} | undefined)?.screen ?? '')

export interface ReloginProcess {
  isInProcess: boolean
  /** what pictures are still addressed with, until the new clinic's data is there */
  oldAuth: {authToken: string; appCode: string} | null
}

export interface AuthState {
  navRedirectRouteAndParams?: NavRedirect
  /** false again from the start of a sign-out until the next start-up ends */
  isAppStartupFinished: boolean
  /** null until the stored flag has been read */
  isOnboardingPassed: boolean | null
  /** passed in this run, or there is none to pass */
  isPinPassed: boolean
  reloginProcess: ReloginProcess
  isLogoutProcessing: boolean
}

const initialState: AuthState = {
  isAppStartupFinished: false,
  isOnboardingPassed: null,
  isPinPassed: false,
  reloginProcess: {isInProcess: false, oldAuth: null},
  isLogoutProcessing: false,
}

export const setIsAppStartupFinished = createAction<boolean>(
  'app/StartupScreen/SET_IS_APP_STARTUP_FINISHED',
)
export const setNavRedirectRouteAndParams = createAction<NavRedirect | undefined>(
  'app/StartupScreen/SET_NAV_REDIRECT_ROUTE_AND_PARAMS',
)
export const setIsPinPassed = createAction<boolean>('app/StartupScreen/SET_IS_TOUCH_ID_PASSED')
export const setIsLogoutProcessing = createAction<boolean>(
  'app/StartupScreen/SET_IS_LOGOUT_PROCESSING',
)
export const setIsOnboardingPassed = createAction<boolean>(
  'app/StartupScreen/SET_IS_ONBOARDING_PASSED',
)
export const setIsReloginInProcess = createAction<ReloginProcess>(
  'app/StartupScreen/SET_IS_RELOGIN_IN_PROCESS',
)

/** Signs out. With parameters, the sign-in scene opens with them afterwards. */
export const logOut = createAction<SceneParams['SignInWithEmail']>('app/StartupScreen/USER_LOGOUT')

/** Moves the session to the app code that has just been chosen. */
export const reLogin = createAction<{prevAppCode: string}>('app/StartupScreen/RE_LOGIN')

export const authReducer = createReducer(initialState, builder =>
  builder
    .addCase(setIsAppStartupFinished, (state, {payload}) => {
      state.isAppStartupFinished = payload
    })
    .addCase(setNavRedirectRouteAndParams, (state, {payload}) => ({
      ...state,
      navRedirectRouteAndParams: payload,
    }))
    .addCase(setIsPinPassed, (state, {payload}) => {
      state.isPinPassed = payload
    })
    .addCase(setIsLogoutProcessing, (state, {payload}) => {
      state.isLogoutProcessing = payload
    })
    .addCase(setIsOnboardingPassed, (state, {payload}) => {
      state.isOnboardingPassed = payload
    })
    .addCase(setIsReloginInProcess, (state, {payload}) => {
      state.reloginProcess = payload
    })
    // It may lead to the patient's visit, record or half-made booking.
    .addCase(forgetPatient, ({navRedirectRouteAndParams: _, ...state}) => state),
)

export const selectIsOnboardingPassed = (state: RootState) => state.auth.isOnboardingPassed
export const selectIsPinPassed = (state: RootState) => state.auth.isPinPassed
export const selectIsAppStartupFinished = (state: RootState) => state.auth.isAppStartupFinished
export const selectReloginProcess = (state: RootState) => state.auth.reloginProcess
export const selectIsLogoutProcessing = (state: RootState) => state.auth.isLogoutProcessing
export const selectNavRedirectRouteAndParams = (state: RootState) =>
  state.auth.navRedirectRouteAndParams

export const selectCanRedirect = ({auth, profile}: RootState) =>
  !!profile.isAuthorized && auth.isPinPassed && !!auth.isOnboardingPassed

/** The patient has signed in and must now type the PIN, or choose one. */
export const selectIsPinOwed = ({auth, profile}: RootState) =>
  brandConfig.abilities.is_pin_flow_enabled && !!profile.isAuthorized && !auth.isPinPassed

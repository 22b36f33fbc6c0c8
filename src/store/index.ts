export {
  type AppDispatch,
  applicationStore,
  type RootState,
} from './applicationStore'
export * from './auth'
export {
  DEV_SETTINGS_SLICE_TOKEN,
  type DevSetting,
  selectDevSettings,
  selectIsDevSettingsLoaded,
  selectSelectedDevSetting,
} from './devSettings'
export * from './devSettingsRegistry'
export {default as devSettingsRegistry} from './devSettingsRegistry'
export {useAppDispatch, useAppSelector} from './hooks'
export {type StartListening, startListening} from './listenerMiddleware'
export {setCurrentScreen, useNavigationState} from './navigation'
export * from './preferredVisitKind'
export * from './profile'
export * from './pushNotifications'
export * from './storeReview'
export * from './story'
export * from './storyMedia'
export * from './telemed'
export {useAuthToken} from './useAuthToken'
export {useIsAuthorized} from './useIsAuthorized'

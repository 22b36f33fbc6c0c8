import {type Action, combineReducers, configureStore} from '@reduxjs/toolkit'
import BUILD_FLAGS from '@/config/constants'
import {authReducer} from './auth'
import {DEV_SETTINGS_SLICE_TOKEN, devSettingsReducer} from './devSettings'
import {forgetPatient} from './forgetPatient'
import {listenerMiddleware} from './listenerMiddleware'
import {NAVIGATION_SLICE_TOKEN, navigationReducer} from './navigation'
import {PREFERRED_VISIT_KIND_TOKEN, preferredVisitKindReducer} from './preferredVisitKind'
import {profileReducer} from './profile'
import {PUSH_NOTIFICATION_SLICE_TOKEN, PushNotificationReducer} from './pushNotifications'
import {storeReviewReducer} from './storeReview'
import {STORY_SLICE_TOKEN, StoryReducer} from './story'
import {telemedReducer} from './telemed'
import {UNSENT_REMARKS_TOKEN, unsentRemarksReducer} from './unsentRemarks'

const reduceSlices = combineReducers({
  auth: authReducer,
  profile: profileReducer,
  telemed: telemedReducer,
  storeReview: storeReviewReducer,
  [DEV_SETTINGS_SLICE_TOKEN]: devSettingsReducer,
  [STORY_SLICE_TOKEN]: StoryReducer,
  [PUSH_NOTIFICATION_SLICE_TOKEN]: PushNotificationReducer,
  [NAVIGATION_SLICE_TOKEN]: navigationReducer,
  [PREFERRED_VISIT_KIND_TOKEN]: preferredVisitKindReducer,
  [UNSENT_REMARKS_TOKEN]: unsentRemarksReducer,
})

export type RootState = ReturnType<typeof reduceSlices>

/**
 * Slices that stay after a sign-out. Each removes the patient's data itself: on `forgetPatient` or, like the
 * tokens, by an action in `session/traces.ts`.
 */
const LASTING: (keyof RootState)[] = [
  'auth',
  'profile',
  DEV_SETTINGS_SLICE_TOKEN,
  NAVIGATION_SLICE_TOKEN,
  PUSH_NOTIFICATION_SLICE_TOKEN,
]

const keepLasting = (state: RootState) =>
  Object.fromEntries(LASTING.map(name => [name, state[name]])) as Partial<RootState>

const reducer = (state: RootState | undefined, action: Action) =>
  reduceSlices(state && forgetPatient.match(action) ? keepLasting(state) : state, action)

/** The state of the running app. Nothing of it survives the process. */
export const applicationStore = configureStore({
  reducer,
  // It holds the session's tokens, which no browser extension needs to see.
  devTools: BUILD_FLAGS.IS_DEV,
  middleware: getDefaultMiddleware =>
    getDefaultMiddleware({immutableCheck: false, serializableCheck: false}).prepend(
      listenerMiddleware.middleware,
    ),
})

export type AppDispatch = typeof applicationStore.dispatch

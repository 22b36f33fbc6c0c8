import {storage, storageNotPersisted} from './storage'

const ONBOARDING = 'ONBOARDING_DATA'
const USE_TOUCH_ID = 'USE_TOUCHID'
const USE_TOUCH_ID_ASKED = 'USE_TOUCHID_ASKED'
const FCM_TOKEN = 'FCM_TOKEN'
const IS_PUSH_TOKEN_LEFT = 'IS_PUSH_TOKEN_LEFT/v1'
const IS_PIN_SKIPPED = 'IS_PIN_SKIPPED/v1'
const PATIENT_PRESENCE = 'PATIENT_PRESENCE/v1'
const IS_YANDEX_MAPS_INITIALIZED = 'yandex_map_is_initialized'

/** For screens that follow the flag with `useStoredBoolean`. */
export const IS_DEMO_USER = 'IS_DEMO_USER/v1'

export const getIsOnboardingPassedData = () => storage.getBoolean(ONBOARDING) ?? false
export const setIsOnboardingPassedData = (isPassed: boolean) => {
  storage.set(ONBOARDING, isPassed)
  return isPassed
}

/** Whether the patient unlocks the app with a finger or the face. */
export const getUseTouchId = () => storage.getBoolean(USE_TOUCH_ID)
export const setUseTouchId = (isUsed: boolean) => {
  storage.set(USE_TOUCH_ID, isUsed)
  return isUsed
}
export const removeUseTouchId = () => storage.remove(USE_TOUCH_ID)

/** Whether the patient has answered the offer to do so. */
export const getUseTouchIdAsked = () => storage.getBoolean(USE_TOUCH_ID_ASKED)
export const setUseTouchIdAsked = (isAsked: boolean) => {
  storage.set(USE_TOUCH_ID_ASKED, isAsked)
  return isAsked
}
export const removeUseTouchIdAsked = () => storage.remove(USE_TOUCH_ID_ASKED)

/** The push service's token of this device. */
export const getFcmToken = () => storage.getString(FCM_TOKEN)
export const setFcmToken = (token: string) => {
  storage.set(FCM_TOKEN, token)
  return token
}
export const removeFcmToken = () => storage.remove(FCM_TOKEN)

/** Whether messages for a patient who has signed out may still come to that token. */
export const getIsPushTokenLeft = () => storage.getBoolean(IS_PUSH_TOKEN_LEFT) ?? false
export const setIsPushTokenLeft = (isLeft: boolean) => storage.set(IS_PUSH_TOKEN_LEFT, isLeft)

export const getIsDemoUser = () => storage.getBoolean(IS_DEMO_USER) ?? false
export const setIsDemoUser = (isDemoUser: boolean) => storage.set(IS_DEMO_USER, isDemoUser)
export const removeIsDemoUser = () => storage.remove(IS_DEMO_USER)

/** True or absent: the patient goes without a PIN, or the brand has none. */
export const getIsPinSkipped = () => storage.getBoolean(IS_PIN_SKIPPED)
export const updateIsPinSkipped = (isSkipped: boolean) => {
  if (isSkipped) storage.set(IS_PIN_SKIPPED, true)
  else storage.remove(IS_PIN_SKIPPED)
}

/**
 * Whether something of a patient may lie on this device: "signedIn" from their first token on,
 * "leaving" from the beginning of a sign-out until the last of it has gone. It outlives a session that
 * was lost and a sign-out that was broken off.
 */
export type PatientPresence = 'signedIn' | 'leaving'
export const getPatientPresence = () =>
  storage.getString(PATIENT_PRESENCE) as PatientPresence | undefined
export const setPatientPresence = (presence: PatientPresence) =>
  storage.set(PATIENT_PRESENCE, presence)
export const removePatientPresence = () => storage.remove(PATIENT_PRESENCE)

/** The map library takes its key and its language only once in a run of the app. */
export const getIsYandexMapsInitialized = () =>
  storageNotPersisted.getBoolean(IS_YANDEX_MAPS_INITIALIZED) ?? false
export const setIsYandexMapsInitialized = () =>
  storageNotPersisted.set(IS_YANDEX_MAPS_INITIALIZED, true)

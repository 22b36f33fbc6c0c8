import {abandonRequests, clearQueryCache} from '@/api'
import {forgetChat} from '@/chat/device/forgetChat'
import {clearCookies} from '@/platform/cookies'
import {forgetPictures} from '@/platform/pictures'
import {push} from '@/platform/push'
import {navigationService} from '@/scenes'
import {
  removeIsDemoUser,
  removePatientPresence,
  removeUseTouchId,
  removeUseTouchIdAsked,
  setIsPushTokenLeft,
  setPatientPresence,
} from '@/storage/deviceFlags'
import {removeMedicalFiles} from '@/storage/medicalFiles'
import {
  removeCredentialsLogin,
  removeCredentialsTokens,
  removePinData,
  removeSerpaneData,
  removeSession,
  removeWaitingScene,
} from '@/storage/session'
import {
  applicationStore,
  devSettingsRegistry,
  forgetPatient,
  setIsPinPassed,
  setIsReloginInProcess,
  setTokens,
} from '@/store'
import {hideFlashMessage} from '@/utils/flashMessage'
import {inAppBrowser} from '@/utils/inAppBrowser'
import {attemptAll} from './attempt'

const {dispatch} = applicationStore

const removeTokensOfAllAppCodes = () =>
  Promise.all(
    devSettingsRegistry.getDevSettings().map(({appCode}) => removeCredentialsTokens(appCode.code)),
  )

/*
 * Everything that a patient leaves on this device and in the app's memory. When you add something,
 * name here what removes it:
 *
 * - A slice of the store and an answer in the query cache need no line: they are removed by themselves.
 * - For a file, a storage key, a timer, a connection or a variable of a module, export from where it is
 *   written a function that removes it, and put it into one of the two lists. It may be called when
 *   there is nothing to remove. A feature whose code is loaded late, or stands above this folder, has a
 *   small module of its own for this.
 * - Leave an example of it behind in `traces.test.ts`, and see that test fail without your line.
 */

/** Removed at a sign-out, before another account signs in, and when the patient changes the clinic. */
const tracesInClinic = [
  () => dispatch(forgetPatient()),
  navigationService.forgetQueue,
  hideFlashMessage,
  inAppBrowser.close,
  clearCookies,
  removeMedicalFiles,
  forgetChat,
]

/** Valid in all clinics of the brand, so it is removed only at a sign-out. */
const tracesOfAccount = [
  abandonRequests,
  clearQueryCache,
  () => dispatch(setTokens({})),
  () => dispatch(setIsPinPassed(false)),
  () => dispatch(setIsReloginInProcess({isInProcess: false, oldAuth: null})),
  removeSession,
  removeWaitingScene,
  removePinData,
  removeCredentialsLogin,
  removeTokensOfAllAppCodes,
  removeSerpaneData,
  removeUseTouchId,
  removeUseTouchIdAsked,
  removeIsDemoUser,
  forgetPictures,
  push.removeShown,
]

export const removeTracesInClinic = () => attemptAll(tracesInClinic)

/** If something is left, because the app was closed or the device refused, the next start removes it. */
export async function removeAllTraces() {
  setPatientPresence('leaving')
  setIsPushTokenLeft(true)
  const isAllGone = await attemptAll([...tracesOfAccount, ...tracesInClinic])
  if (isAllGone) removePatientPresence()
}

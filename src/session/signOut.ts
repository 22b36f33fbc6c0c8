import {abandonRequests, fetchClient} from '@/api'
import {navigationService, type SceneParams} from '@/scenes'
import {getPatientPresence} from '@/storage/deviceFlags'
import {getPinData} from '@/storage/session'
import {
  applicationStore,
  selectIsLogoutProcessing,
  selectTokens,
  setIsAppStartupFinished,
  setIsLogoutProcessing,
} from '@/store'
import {attemptAll} from './attempt'
import {revokeLeftPushToken} from './pushToken'
import {removeAllTraces} from './traces'

const {dispatch, getState} = applicationStore

/** The session has left this device by then, so its token is handed over. */
const tellServer = (authToken: string) =>
  fetchClient.POST('/auth/logout', {headers: {authorization: `Bearer ${authToken}`}})

/** Damaged settings have lost the flag. With a PIN of before, the former patient would open the next one's card. */
const isPinLeft = async () => !!(await getPinData().catch(() => true))

/**
 * For a guest: finishes a sign-out that was broken off, and makes up for it when the device has lost
 * the session. Nobody waits for the push service.
 */
export async function removeFormerPatient() {
  if (getPatientPresence() || (await isPinLeft())) await removeAllTraces()
  attemptAll([revokeLeftPushToken])
}

/**
 * Ends the session here, at once, and then at the server, which may take its time: whoever signs out
 * may close the app right away. While one sign-out runs, another changes nothing. What goes is listed
 * in `traces.ts`.
 */
export async function signOut(signIn?: SceneParams['SignInWithEmail']) {
  if (selectIsLogoutProcessing(getState())) return
  const {authToken} = selectTokens(getState())
  dispatch(setIsAppStartupFinished(false))
  dispatch(setIsLogoutProcessing(true))

  await removeAllTraces()
  await attemptAll([
    () => authToken && tellServer(authToken),
    // What is said so late would meet the next patient.
    abandonRequests,
    revokeLeftPushToken,
  ])
  dispatch(setIsLogoutProcessing(false))
  if (signIn) navigationService.push('SignInWithEmail', signIn)
}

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

/** The session is no longer in the store by then, so it is given its token. */
const tellServer = (authToken: string) =>
  fetchClient.POST('/auth/logout', {headers: {authorization: `Bearer ${authToken}`}})

/** Damaged settings may lose the flag. With the old PIN the former patient could open the next one's card. */
const isPinLeft = async () => !!(await getPinData().catch(() => true))

/**
 * For a guest: finishes a sign-out that was interrupted, and removes a patient's data when the device has
 * lost the session. It doesn't wait for the push service.
 */
export async function removeFormerPatient() {
  if (getPatientPresence() || (await isPinLeft())) await removeAllTraces()
  attemptAll([revokeLeftPushToken])
}

/**
 * Ends the session here, at once, and then at the server, which may take its time: the patient
 * may close the app right away. While one sign-out runs, another call does nothing. `traces.ts` lists
 * what is removed.
 */
export async function signOut(signIn?: SceneParams['SignInWithEmail']) {
  if (selectIsLogoutProcessing(getState())) return
  const {authToken} = selectTokens(getState())
  dispatch(setIsAppStartupFinished(false))
  dispatch(setIsLogoutProcessing(true))

  await removeAllTraces()
  await attemptAll([
    () => authToken && tellServer(authToken),
    // A later answer would come to the next patient.
    abandonRequests,
    revokeLeftPushToken,
  ])
  dispatch(setIsLogoutProcessing(false))
  if (signIn) navigationService.push('SignInWithEmail', signIn)
}

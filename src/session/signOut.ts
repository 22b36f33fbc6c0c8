import {abandonRequests, clearQueryCache, fetchClient} from '@/api'
import {clearCookies} from '@/platform/cookies'
import {deleteFolder} from '@/platform/files'
import {forgetPictures} from '@/platform/pictures'
import {push} from '@/platform/push'
import {navigationService} from '@/scenes'
import {
  removeFcmToken,
  removeIsDemoUser,
  removeUseTouchId,
  removeUseTouchIdAsked,
  setFcmToken,
} from '@/storage/deviceFlags'
import {medicalFilesFolder} from '@/storage/medicalFiles'
import {
  removeCredentialsLogin,
  removeCredentialsTokens,
  removePinData,
  removeSerpaneData,
  removeSession,
} from '@/storage/session'
import {
  applicationStore,
  devSettingsRegistry,
  selectIsLogoutProcessing,
  selectTokens,
  setChatsState,
  setFCMToken,
  setIsAppStartupFinished,
  setIsAuthorized,
  setIsLogoutProcessing,
  setIsPinPassed,
  setIsReloginInProcess,
  setTokens,
} from '@/store'
import nextFrame from '@/utils/nextFrame'

/** Leaving must not depend on a server that doesn't answer. */
const LONGEST_FAREWELL = 5000

const {dispatch, getState} = applicationStore

const inTime = (farewell: Promise<unknown>) =>
  Promise.race([farewell, nextFrame({withSetTimeout: true, timeoutTime: LONGEST_FAREWELL})])

/** The session has left this device by then, so its token is handed over. */
const tellServer = (authToken: string | null) =>
  authToken &&
  inTime(fetchClient.POST('/auth/logout', {headers: {authorization: `Bearer ${authToken}`}}))

async function removeTokensOfAllAppCodes() {
  for (const {appCode} of devSettingsRegistry.getDevSettings()) {
    await removeCredentialsTokens(appCode.code)
  }
}

/** Everything on this device that belongs to the patient. */
const cleanup: (() => unknown)[] = [
  abandonRequests,
  () => dispatch(setTokens({})),
  () => dispatch(setIsPinPassed(false)),
  () => dispatch(setIsReloginInProcess({isInProcess: false, oldAuth: null})),
  // The next patient must not land in this one's chat.
  () => dispatch(setChatsState({isActive: false, activeChatUserId: null, activeGroupId: null})),
  removePinData,
  removeSession,
  removeSerpaneData,
  () => dispatch(setIsAuthorized(false)),
  clearCookies,
  removeUseTouchId,
  removeUseTouchIdAsked,
  removeIsDemoUser,
  removeCredentialsLogin,
  removeTokensOfAllAppCodes,
  clearQueryCache,
  () => deleteFolder(medicalFilesFolder),
  forgetPictures,
]

async function renewPushToken() {
  await push.deleteToken()
  removeFcmToken()
  const token = await push.getToken()
  if (!token) return
  setFcmToken(token)
  dispatch(setFCMToken(token))
}

/**
 * Ends the session here, at once, and then at the server, which may take its time: whoever signs out
 * may close the app right away. While one sign-out runs, another changes nothing.
 */
export async function signOut(login?: string) {
  if (selectIsLogoutProcessing(getState())) return
  const {authToken} = selectTokens(getState())
  dispatch(setIsAppStartupFinished(false))
  dispatch(setIsLogoutProcessing(true))

  const farewells = [
    () => tellServer(authToken),
    // What is said so late would meet the next patient.
    abandonRequests,
    () => inTime(renewPushToken()),
  ]
  for (const step of [...cleanup, ...farewells]) {
    try {
      await step()
    } catch {
      // What can't be removed must not keep the rest.
    }
  }
  dispatch(setIsLogoutProcessing(false))
  if (login) navigationService.push('SignInWithEmail', {login})
}

import {
  fetchClient,
  forgetAnswers,
  invalidate,
  prefetchAfterAuth,
  QueryKeys,
  readAppInfoAnew,
  requestNewTokens,
  type SessionTokens,
  SIGN_SOURCE,
  whenTokensAreSettled,
} from '@/api'
import brandConfig from '@/config/brandConfig'
import {updateIsPinSkipped} from '@/storage/deviceFlags'
import {
  getCredentialsLogin,
  getCredentialsTokens,
  getIsPinSet,
  setCredentialsTokens,
} from '@/storage/session'
import {
  applicationStore,
  getAppCode,
  logOut,
  resetStorySlice,
  selectIsAuthorized,
  selectIsLogoutProcessing,
  selectReloginProcess,
  selectTokens,
  setIsPinPassed,
  setIsReloginInProcess,
  setTokens,
} from '@/store'
import {getIsNetworkAvailable} from '@/utils/getIsNetworkAvailable'
import {removeTracesInClinic} from './traces'

const {dispatch, getState} = applicationStore

const isPair = <Tokens extends SessionTokens>(
  tokens?: Tokens,
): tokens is Tokens & Required<SessionTokens> => !!tokens?.authToken && !!tokens.refreshToken

/** The pair that the app code was last used with, renewed unless the server can't be reached. */
async function restoreTokens(appCode: string): Promise<SessionTokens | undefined> {
  const stored = await getCredentialsTokens(appCode)
  if (!isPair(stored)) return undefined
  if (!getIsNetworkAvailable()) return stored
  try {
    const renewed = await requestNewTokens(stored, {'app-code': appCode})
    // Kept at once, even if this change of clinic is given up: the old pair isn't valid any more.
    if (renewed) await setCredentialsTokens(appCode, renewed.authToken, renewed.refreshToken)
    return renewed
  } catch {
    return stored
  }
}

/** Returns nothing when the clinic asks for more than the password. */
async function signInAgain(): Promise<SessionTokens | undefined> {
  const credentials = await getCredentialsLogin()
  if (!credentials?.login || !credentials.password) return undefined
  const {data} = await fetchClient.POST('/auth/login', {
    body: {...credentials, signSource: SIGN_SOURCE},
  })
  return isPair(data) && !data.isPasswordExpired && !data.isTwoFactorAuth ? data : undefined
}

/** Keeps the old token and app code, which pictures on the screen need until the new data is there. */
function markBeginning(prevAppCode: string) {
  const {authToken} = selectTokens(getState())
  const {oldAuth} = selectReloginProcess(getState())
  dispatch(
    setIsReloginInProcess({
      isInProcess: true,
      oldAuth: oldAuth ?? (authToken ? {authToken, appCode: prevAppCode} : null),
    }),
  )
}

/** The new session is there: its clinic's answers take the place of the former one's. */
async function finish() {
  forgetAnswers({keepAppInfo: true})
  // The home tab may have read the former clinic's stories again.
  dispatch(resetStorySlice())
  if (!brandConfig.abilities.is_pin_flow_enabled) updateIsPinSkipped(true)
  // A PIN that can't be read is still a PIN.
  if (await getIsPinSet().catch(() => true)) {
    dispatch(setIsReloginInProcess({isInProcess: false, oldAuth: null}))
    prefetchAfterAuth()
  } else {
    // `afterPassPin` does the rest.
    dispatch(setIsPinPassed(false))
  }
}

/** The start screen waits for the chosen clinic's configuration, unless there is no connection. */
function changeClinicOfGuest() {
  forgetAnswers({keepAppInfo: !getIsNetworkAvailable()})
  invalidate(QueryKeys.appInfo)
}

/**
 * Moves a signed-in patient to the app code that has just been chosen, or signs them out. The
 * answers are ignored when the patient signs out or chooses yet another app code meanwhile.
 */
export async function moveToChosenAppCode(prevAppCode: string, signal: AbortSignal) {
  const appCode = getAppCode()
  const isGuest = !selectIsAuthorized(getState())
  if (!isGuest) markBeginning(prevAppCode)
  else if (appCode !== prevAppCode) changeClinicOfGuest()
  await Promise.all([removeTracesInClinic(), whenTokensAreSettled()])
  if (isGuest) return

  const {authToken} = selectTokens(getState())
  const isOver = () =>
    !authToken ||
    signal.aborted ||
    selectIsLogoutProcessing(getState()) ||
    selectTokens(getState()).authToken !== authToken

  // The sign-in may want this clinic's captcha.
  await readAppInfoAnew()
  if (isOver()) return
  let tokens = await restoreTokens(appCode)
  if (!tokens && !isOver()) tokens = await signInAgain().catch(() => undefined)
  if (isOver()) return

  if (tokens) {
    dispatch(setTokens(tokens))
    await setCredentialsTokens(appCode, tokens.authToken, tokens.refreshToken)
    await finish()
  } else {
    dispatch(logOut())
  }
}

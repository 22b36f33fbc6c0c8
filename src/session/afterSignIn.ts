import {getAppInfoFromCache, prefetchAfterAuth, type SessionTokens} from '@/api'
import brandConfig from '@/config/brandConfig'
import {type ConfirmVisitProps, navigationService} from '@/scenes'
import {updateIsPinSkipped} from '@/storage/deviceFlags'
import {
  getIsPinSet,
  type StoredCredentials,
  setCredentialsLogin,
  setCredentialsTokens,
} from '@/storage/session'
import {
  applicationStore,
  getAppCode,
  resetStorySlice,
  setIsPinPassed,
  setNavRedirectRouteAndParams,
  setTokens,
} from '@/store'
import {resetApiDataAfterChangeMmk} from './resetApiData'
import {removeFormerPatient} from './signOut'

const {dispatch} = applicationStore

/** Closes everything over the tabs. The start screen has no scenes to close. */
function openHomeScreen() {
  if (!navigationService.isAvailable()) return
  navigationService.reset({index: 0, routes: [{name: 'MainTabs'}]})
}

/** Kept to sign in again when the patient changes the app code. */
async function saveCredentials(login: string, password: string, tokens: SessionTokens) {
  await setCredentialsLogin(login, password)
  await setCredentialsTokens(getAppCode(), tokens.authToken, tokens.refreshToken)
}

/** The pair of a finished sign-in becomes the session, on a device without traces of another one. */
export async function beginSession(tokens: SessionTokens) {
  await removeFormerPatient()
  dispatch(setTokens(tokens))
}

export async function finishSignIn(
  {login, password}: StoredCredentials,
  tokens: SessionTokens,
  confirmVisitProps?: ConfirmVisitProps,
) {
  await beginSession(tokens)
  await saveCredentials(login, password, tokens)
  await handleAfterSignIn(confirmVisitProps)
}

/** Leads a patient who has just signed in to the app, or to the PIN, and on to the booking. */
export async function handleAfterSignIn(confirmVisitProps?: ConfirmVisitProps) {
  const keepBooking = () => {
    if (confirmVisitProps) {
      dispatch(setNavRedirectRouteAndParams(['ConfirmVisit', confirmVisitProps]))
    }
  }

  if (!brandConfig.abilities.is_pin_flow_enabled) updateIsPinSkipped(true)
  // The PIN lock is shown already. There the patient chooses a PIN, or hears that the old one can't be
  // read, and `afterPassPin` does the rest.
  if (!(await getIsPinSet().catch(() => false))) {
    keepBooking()
    return
  }
  dispatch(setIsPinPassed(true))
  dispatch(resetStorySlice())
  if (!getAppInfoFromCache()?.requireStartPageAuth) openHomeScreen()
  keepBooking()
  await resetApiDataAfterChangeMmk()
  prefetchAfterAuth()
}

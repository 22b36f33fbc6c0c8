import {type AppInfo, clearQueryCache, useAppInfo} from '@/api'
import brandConfig from '@/config/brandConfig'
import {getCurrentLanguage, getLocaleWithCountry} from '@/i18n'
import {splash} from '@/platform/splash'
import {mapKit} from '@/primitives/mapKit'
import {
  getIsOnboardingPassedData,
  getIsPinSkipped,
  getIsYandexMapsInitialized,
  getPatientPresence,
  setIsYandexMapsInitialized,
  updateIsPinSkipped,
} from '@/storage/deviceFlags'
import {readSession} from '@/storage/session'
import {
  applicationStore,
  devSettingsRegistry,
  holdsMessageText,
  logOut,
  selectNavRedirectRouteAndParams,
  selectTokens,
  setIsAppStartupFinished,
  setIsAuthorized,
  setIsOnboardingPassed,
  setNavRedirectRouteAndParams,
  setTokens,
} from '@/store'
import nextFrame from '@/utils/nextFrame'
import {afterPassPin} from './afterPassPin'
import {removeFormerPatient} from './signOut'

const SPLASH_TIME = 100

const {dispatch, getState} = applicationStore

/** When this fails, it is tried again after the next start-up. */
async function initYandexMap(key: string) {
  if (getIsYandexMapsInitialized()) return
  try {
    mapKit.setLocale(getLocaleWithCountry(getCurrentLanguage()))
    await mapKit.initialize(key)
    setIsYandexMapsInitialized()
  } catch {}
}

/** A phone may refuse its secrets for a moment, for instance after an update of the system. */
const PAUSES = [300, 1000]

async function readSessionPatiently() {
  for (const pause of PAUSES) {
    try {
      return await readSession()
    } catch {
      await nextFrame({withSetTimeout: true, timeoutTime: pause})
    }
  }
  return readSession()
}

/** False for a guest. */
async function restoreSession(): Promise<boolean> {
  const stored = getPatientPresence() === 'leaving' ? {} : await readSessionPatiently()
  // The pair in the store may have been refreshed since; the stored one would then be worthless.
  if (!selectTokens(getState()).authToken && stored.authToken) dispatch(setTokens(stored))
  return !!selectTokens(getState()).authToken
}

/** False for a guest. A former patient's data is removed then. */
async function findPatient(isOnboardingPassed: boolean) {
  try {
    if (isOnboardingPassed && (await restoreSession())) return true
    await removeFormerPatient()
  } catch {
    // The session may still be there for the next start, and messages that couldn't be sent with it.
    clearQueryCache()
  }
  return false
}

async function startUp({mapsType, mapsAppKey}: AppInfo = {}) {
  if (mapsType === 'yandex' && mapsAppKey) await initYandexMap(mapsAppKey)
  devSettingsRegistry.getDevSettings()

  const isOnboardingPassed = getIsOnboardingPassedData()
  dispatch(setIsOnboardingPassed(isOnboardingPassed))
  const isAuthorized = await findPatient(isOnboardingPassed)
  dispatch(setIsAuthorized(isAuthorized))
  if (!isAuthorized) {
    // A message may have been pressed before it was known that nobody is signed in.
    const scene = selectNavRedirectRouteAndParams(getState())
    if (scene && holdsMessageText(scene)) dispatch(setNavRedirectRouteAndParams())
    return
  }

  if (!brandConfig.abilities.is_pin_flow_enabled) updateIsPinSkipped(true)
  if (getIsPinSkipped()) await afterPassPin()
}

async function finish(appInfo?: AppInfo) {
  try {
    await startUp(appInfo)
  } catch {
    dispatch(logOut())
  }
  setTimeout(splash.hide, SPLASH_TIME)
  dispatch(setIsAppStartupFinished(true))
}

let running: Promise<void> | undefined

function finishOnce(appInfo?: AppInfo) {
  running ??= finish(appInfo).finally(() => {
    running = undefined
  })
  return running
}

/** The last part of the start, also after a sign-out. */
export function useFinishAppStartup() {
  const {appInfo} = useAppInfo()
  return () => finishOnce(appInfo)
}

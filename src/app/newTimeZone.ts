import {getTimeZone, restartApp} from '@/platform/restart'
import {keepWaitingScene, takeWaitingScene} from '@/storage/session'
import {
  applicationStore,
  selectNavRedirectRouteAndParams,
  setNavRedirectRouteAndParams,
} from '@/store'
import {onReturn} from './onReturn'

const {dispatch, getState} = applicationStore

/** Without a restart a traveller would see visits at the hours of the time zone where the app was started. */
export function restartInNewTimeZone() {
  const startedIn = getTimeZone()
  // The scene of a message that was pressed before the restart.
  takeWaitingScene().then(
    scene => scene && dispatch(setNavRedirectRouteAndParams(scene)),
    () => {},
  )
  onReturn(async wasLong => {
    // After a short absence the patient goes on with what they began, such as typing a code from an e-mail.
    // The restart waits for a long one.
    if (!wasLong || getTimeZone() === startedIn) return
    const scene = selectNavRedirectRouteAndParams(getState())
    if (scene) await keepWaitingScene(scene)
    await restartApp()
  })
}

import {getTimeZone, restartApp} from '@/platform/restart'
import {keepWaitingScene, takeWaitingScene} from '@/storage/session'
import {
  applicationStore,
  selectNavRedirectRouteAndParams,
  setNavRedirectRouteAndParams,
} from '@/store'
import {onReturn} from './onReturn'

const {dispatch, getState} = applicationStore

/** Without it a traveller would read each visit at the hour of the zone that the app was started in. */
export function restartInNewTimeZone() {
  const startedIn = getTimeZone()
  // It may be a pressed message that has brought the patient back.
  takeWaitingScene().then(
    scene => scene && dispatch(setNavRedirectRouteAndParams(scene)),
    () => {},
  )
  onReturn(async wasLong => {
    // Who has just looked for a code in their letters, or confirmed a payment at the bank, goes on with what
    // they began. The next long absence will do.
    if (!wasLong || getTimeZone() === startedIn) return
    const scene = selectNavRedirectRouteAndParams(getState())
    if (scene) await keepWaitingScene(scene)
    await restartApp()
  })
}

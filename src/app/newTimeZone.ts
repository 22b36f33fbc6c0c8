import {onNewTimeZone, restartApp} from '@/platform/timeZone'
import {keepWaitingScene, takeWaitingScene} from '@/storage/session'
import {
  applicationStore,
  selectNavRedirectRouteAndParams,
  setNavRedirectRouteAndParams,
} from '@/store'

const {dispatch, getState} = applicationStore

/** Without it a traveller would read each visit at the hour of the zone that the app was started in. */
export function restartInNewTimeZone() {
  // It may be a pressed message that has brought the patient back.
  takeWaitingScene().then(
    scene => scene && dispatch(setNavRedirectRouteAndParams(scene)),
    () => {},
  )
  onNewTimeZone(async () => {
    const scene = selectNavRedirectRouteAndParams(getState())
    if (scene) await keepWaitingScene(scene)
    await restartApp()
  })
}

import {invalidate, QueryKeys, restartReads} from '@/api'
import {applicationStore, setIsReloginInProcess} from '@/store'
import nextFrame from '@/utils/nextFrame'

const pause = () => nextFrame({withSetTimeout: true, timeoutTime: 100})

/**
 * Reads the server data again for whoever is signed in now: first who it is, then the rest. Between
 * the two a change of app code comes to its end.
 */
export async function resetApiDataAfterChangeMmk() {
  await restartReads()
  await pause()
  invalidate(QueryKeys.medicalRecords, QueryKeys.userProfile)
  await pause()
  applicationStore.dispatch(setIsReloginInProcess({isInProcess: false, oldAuth: null}))
  await pause()
  const {notifications, appointments, directions, appInfo, clinic} = QueryKeys
  invalidate(notifications, appointments, directions, appInfo, clinic)
}

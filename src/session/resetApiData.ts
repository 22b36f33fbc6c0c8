import {invalidate, QueryKeys, restartReads} from '@/api'
import {applicationStore, setIsReloginInProcess} from '@/store'
import nextFrame from '@/utils/nextFrame'

const pause = () => nextFrame({withSetTimeout: true, timeoutTime: 100})

/**
 * Reads the server data again for the patient who is signed in now: first the account, then the rest.
 * A change of app code ends between the two.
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

import {onAppStateChange} from '@/platform/appState'
import {getIsPinSkipped} from '@/storage/deviceFlags'
import {applicationStore, selectIsPinPassed, setIsPinPassed} from '@/store'

const LONGEST_ABSENCE = 10 * 60 * 1000

/** Whoever comes back to the app after ten minutes owes the PIN again. */
export function lockAfterAbsence() {
  let changedAt = Date.now()

  return onAppStateChange(state => {
    const absence = Date.now() - changedAt
    changedAt = Date.now()
    // Less than nothing: somebody has put back the phone's clock.
    const isLong = absence >= LONGEST_ABSENCE || absence < 0

    if (
      state === 'active' &&
      isLong &&
      !getIsPinSkipped() &&
      selectIsPinPassed(applicationStore.getState())
    ) {
      applicationStore.dispatch(setIsPinPassed(false))
    }
  })
}

import {Keyboard} from 'react-native'
import {onAppStateChange} from '@/platform/appState'
import {getIsPinSkipped} from '@/storage/deviceFlags'
import {applicationStore, selectIsPinPassed, setIsPinPassed} from '@/store'

const LONGEST_ABSENCE = 10 * 60 * 1000

/** The phone's clock can be put back. The app's own can't, but it stands still while the phone sleeps. */
const readClocks = () => ({phone: Date.now(), app: performance.now()})
type Clocks = ReturnType<typeof readClocks>

function isLongAbsence(from: Clocks, to: Clocks) {
  const absence = to.phone - from.phone
  return absence < 0 || Math.max(absence, to.app - from.app) >= LONGEST_ABSENCE
}

/** Whoever comes back to the app after ten minutes owes the PIN again. */
export function lockAfterAbsence() {
  let changedAt = readClocks()

  return onAppStateChange(state => {
    const now = readClocks()
    const isLong = isLongAbsence(changedAt, now)
    changedAt = now

    if (
      state === 'active' &&
      isLong &&
      !getIsPinSkipped() &&
      selectIsPinPassed(applicationStore.getState())
    ) {
      // It would lie over the digits, and its field is about to go.
      Keyboard.dismiss()
      applicationStore.dispatch(setIsPinPassed(false))
    }
  })
}

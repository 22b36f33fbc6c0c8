import {onAppStateChange} from '@/platform/appState'

const LONG_ABSENCE = 10 * 60 * 1000

/** The patient can put back `Date.now`. `performance.now` stands still while the phone sleeps. */
const readClocks = () => ({phone: Date.now(), app: performance.now()})
type Clocks = ReturnType<typeof readClocks>

function isLongAbsence(from: Clocks, to: Clocks) {
  const absence = to.phone - from.phone
  return absence < 0 || Math.max(absence, to.app - from.app) >= LONG_ABSENCE
}

/** Tells that the patient is back in the app, and whether it was after ten minutes or more. */
export function onReturn(listener: (wasLong: boolean) => void) {
  let changedAt = readClocks()

  return onAppStateChange(state => {
    const now = readClocks()
    const wasLong = isLongAbsence(changedAt, now)
    changedAt = now
    if (state === 'active') listener(wasLong)
  })
}

import {updateIsPinSkipped} from '@/storage/deviceFlags'
import {applicationStore, selectIsPinPassed, setIsPinPassed} from '@/store'
import {lockAfterAbsence} from './pinRelock'

type Listener = (state: string) => void
let changeAppState: Listener

jest.mock('@/platform/appState', () => ({
  onAppStateChange: (listener: Listener) => {
    changeAppState = listener
  },
}))

beforeEach(() => {
  jest.useFakeTimers()
  updateIsPinSkipped(false)
  applicationStore.dispatch(setIsPinPassed(true))
  lockAfterAbsence()
})
afterEach(() => jest.useRealTimers())

const MINUTES = 60_000

/** The clock of the phone may be changed meanwhile: it says `time`, and `passed` has really passed. */
const leaveFor = (time: number, passed = 0) => {
  changeAppState('background')
  const leftAt = Date.now()
  jest.advanceTimersByTime(passed)
  jest.setSystemTime(leftAt + time)
  changeAppState('active')
}
const isLocked = () => !selectIsPinPassed(applicationStore.getState())

test.each([
  {time: 10 * MINUTES, locked: true},
  {time: 10 * MINUTES - 1, locked: false},
  {time: -5 * MINUTES, locked: true},
  {time: 5 * MINUTES, passed: 12 * MINUTES, locked: true},
])('$time ms away by the clock locks: $locked', ({time, passed, locked}) => {
  leaveFor(time, passed)
  expect(isLocked()).toBe(locked)
})

test('a patient without a PIN is never asked for one', () => {
  updateIsPinSkipped(true)
  leaveFor(60 * MINUTES)
  expect(isLocked()).toBe(false)
})

test('two short absences are not one long one', () => {
  leaveFor(9 * MINUTES)
  leaveFor(9 * MINUTES)
  expect(isLocked()).toBe(false)
})

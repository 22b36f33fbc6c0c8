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

const leaveFor = (time: number) => {
  changeAppState('background')
  jest.setSystemTime(Date.now() + time)
  changeAppState('active')
}
const isLocked = () => !selectIsPinPassed(applicationStore.getState())

test.each([
  {time: 10 * MINUTES, locked: true},
  {time: 10 * MINUTES - 1, locked: false},
  {time: -5 * MINUTES, locked: true},
])('$time ms away locks: $locked', ({time, locked}) => {
  leaveFor(time)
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

/*
 * Checks on fake timers that a call 40 days ahead comes neither early nor twice, and that a
 * cancelled one never comes.
 */
import {callAt} from './callAt'

const DAY = 24 * 60 * 60 * 1000

test('calls once, also after more days than a timer can count', () => {
  jest.useFakeTimers()
  const action = jest.fn()
  callAt(Date.now() + 40 * DAY, action)
  const callOff = callAt(Date.now() + 40 * DAY, () => action('called off'))

  jest.advanceTimersByTime(40 * DAY - 1)
  expect(action).not.toHaveBeenCalled()
  callOff()
  jest.advanceTimersByTime(2 * DAY)
  // One call without arguments; the cancelled one would have added "called off".
  expect(action.mock.calls).toEqual([[]])
})

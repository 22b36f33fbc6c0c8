/*
 * Drives the timer hook on Jest's fake clock, which also moves Date.now(), so the time left after
 * a pause can be checked to the millisecond.
 */
import {renderHook} from '@testing-library/react'
import {useTimerWithPause} from './useTimerWithPause'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const pass = (milliseconds: number) => jest.advanceTimersByTime(milliseconds)

test('a paused countdown goes on with the time that was left', () => {
  const onExpire = jest.fn()
  const {result} = renderHook(() => useTimerWithPause())
  result.current.startTimer(onExpire, 5000)
  pass(2000)
  result.current.pauseTimer()
  pass(10_000)
  result.current.resumeTimer()
  // 2000 of the 5000 ms had run before the pause, so 3000 are left, and the 10 seconds of the
  // pause don't count. After 2999 the callback must still wait.
  pass(2999)
  expect(onExpire).not.toHaveBeenCalled()
  pass(1)
  expect(onExpire).toHaveBeenCalledTimes(1)
})

test('a countdown may start the next one when it ends, and replaces a running one', () => {
  const onExpire = jest.fn()
  const {result} = renderHook(() => useTimerWithPause())
  result.current.startTimer(() => onExpire('replaced'), 1000)
  // The inner start runs inside the expiring callback at 1000 ms, so 'next' comes at 2000. The
  // first countdown was dropped before it could report 'replaced'.
  result.current.startTimer(() => result.current.startTimer(() => onExpire('next'), 1000), 1000)
  pass(2000)
  expect(onExpire.mock.calls).toEqual([['next']])
})

test('a countdown that was started paused waits with its whole time', () => {
  const onExpire = jest.fn()
  const {result} = renderHook(() => useTimerWithPause())
  result.current.startTimer(onExpire, 1000, true)
  pass(5000)
  expect(onExpire).not.toHaveBeenCalled()
  result.current.resumeTimer()
  pass(1000)
  expect(onExpire).toHaveBeenCalledTimes(1)
})

test('nothing fires after the screen has closed', () => {
  const {result, unmount} = renderHook(() => useTimerWithPause())
  result.current.startTimer(jest.fn(), 1000)
  unmount()
  expect(jest.getTimerCount()).toBe(0)
})

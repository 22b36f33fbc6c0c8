import {act, renderHook} from '@testing-library/react'
import {useNow} from './useNow'
import {useTimer} from './useTimer'
import {useTimerWithPause} from './useTimerWithPause'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))

test('a timer counts up to its limit and then stands still', () => {
  const {result} = renderHook(() => useTimer(1000, true, 3000))
  expect(result.current.elapsedTime).toBe(0)
  pass(2000)
  expect(result.current.elapsedTime).toBe(2000)
  pass(1000)
  pass(60_000)
  expect(result.current.elapsedTime).toBe(3000)
  act(() => result.current.start())
  expect(result.current.elapsedTime).toBe(0)
  pass(1000)
  expect(result.current.elapsedTime).toBe(1000)
})

test('a timer goes on from where it was when the clock is put back', () => {
  const {result} = renderHook(() => useTimer())
  pass(2000)
  jest.setSystemTime(Date.now() - 3_600_000)
  pass(3000)
  expect(result.current.elapsedTime).toBeGreaterThanOrEqual(4000)
})

test('a stopped timer keeps its time until it is reset', () => {
  const {result} = renderHook(() => useTimer(1000, false))
  pass(5000)
  expect(result.current.elapsedTime).toBe(0)
  act(() => result.current.start())
  pass(2000)
  act(() => result.current.stop())
  pass(2000)
  expect(result.current.elapsedTime).toBe(2000)
  act(() => result.current.stop(true))
  expect(result.current.elapsedTime).toBe(0)
})

test('a paused countdown goes on with the time that was left', () => {
  const onExpire = jest.fn()
  const {result} = renderHook(() => useTimerWithPause())
  result.current.startTimer(onExpire, 5000)
  pass(2000)
  result.current.pauseTimer()
  pass(10_000)
  result.current.resumeTimer()
  pass(2999)
  expect(onExpire).not.toHaveBeenCalled()
  pass(1)
  expect(onExpire).toHaveBeenCalledTimes(1)
})

test('a countdown may start the next one when it ends, and replaces a running one', () => {
  const onExpire = jest.fn()
  const {result} = renderHook(() => useTimerWithPause())
  result.current.startTimer(() => onExpire('replaced'), 1000)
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

test('the current time moves only while it is asked to', () => {
  const {result} = renderHook(() => useNow())
  const first = result.current.now
  pass(5000)
  expect(result.current.now).toBe(first)
  act(() => result.current.resumeNowUpdate())
  pass(2000)
  expect(result.current.now.diff(first)).toBe(7000)
  act(() => result.current.pauseNowUpdate())
  pass(2000)
  expect(result.current.now.diff(first)).toBe(7000)
})

test('nothing fires after the screen has closed', () => {
  const onExpire = jest.fn()
  const {result, unmount} = renderHook(() => {
    useTimer()
    return {...useNow(), ...useTimerWithPause()}
  })
  act(() => result.current.resumeNowUpdate())
  result.current.startTimer(onExpire, 1000)
  unmount()
  expect(jest.getTimerCount()).toBe(0)
})

import {act, renderHook} from '@testing-library/react'
import {useNow} from './useNow'
import {useTimer} from './useTimer'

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
  const {result, unmount} = renderHook(() => {
    useTimer()
    return useNow()
  })
  act(() => result.current.resumeNowUpdate())
  unmount()
  expect(jest.getTimerCount()).toBe(0)
})

import {act, renderHook} from '@testing-library/react'
import {useToday} from './today'

test('yesterday is no longer today after midnight', () => {
  jest.useFakeTimers({now: new Date(2030, 4, 15, 23, 59)})
  const {result} = renderHook(useToday)
  expect(result.current).toBe('2030-05-15')
  act(() => jest.advanceTimersByTime(120_000))
  expect(result.current).toBe('2030-05-16')
  jest.useRealTimers()
})

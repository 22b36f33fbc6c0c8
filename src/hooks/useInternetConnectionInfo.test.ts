import {act, renderHook} from '@testing-library/react'
import {useInternetConnectionInfo} from './useInternetConnectionInfo'

let mockIsAvailable = true
const mockListeners = new Set<(isAvailable: boolean) => void>()

jest.mock('@/utils/getIsNetworkAvailable', () => ({
  getIsNetworkAvailable: () => mockIsAvailable,
  subscribeToNetworkStatus: (listener: (isAvailable: boolean) => void) => {
    mockListeners.add(listener)
    return () => mockListeners.delete(listener)
  },
}))

const report = (isAvailable: boolean) =>
  act(() => {
    mockIsAvailable = isAvailable
    for (const listener of mockListeners) listener(isAvailable)
  })

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('only a drop of two seconds is shown, and its end at once', () => {
  const {result, unmount} = renderHook(useInternetConnectionInfo)
  report(false)
  pass(1999)
  report(true)
  pass(5000)
  expect(result.current.isConnectedToInternet).toBe(true)

  report(false)
  pass(2000)
  expect(result.current.isConnectedToInternet).toBe(false)
  report(true)
  expect(result.current.isConnectedToInternet).toBe(true)

  report(false)
  unmount()
  expect(jest.getTimerCount()).toBe(0)
})

test('a screen that is first rendered offline shows it at once', () => {
  mockIsAvailable = false
  expect(renderHook(useInternetConnectionInfo).result.current.isConnectedToInternet).toBe(false)
})

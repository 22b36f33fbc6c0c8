import {onlineManager} from '@tanstack/react-query'
import {type NetworkState, onNetworkChange} from '@/platform/network'
import {setupNetworkManagers} from './networkManagers'
import {prefetchAfterAuth} from './prefetch'
import {queryClient} from './queryClient'

jest.mock('@/platform/network', () => ({onNetworkChange: jest.fn(() => () => {})}))
jest.mock('./prefetch', () => ({prefetchAfterAuth: jest.fn()}))

test('the main screens are read ahead when the connection comes back, if there was anything to show', () => {
  setupNetworkManagers()
  const leave = onlineManager.subscribe(() => {})
  const tell = jest.mocked(onNetworkChange).mock.lastCall?.[0] as (state: NetworkState) => void
  const report = (isConnected: boolean | null, isInternetReachable: boolean | null) => {
    tell({isConnected, isInternetReachable, isVpn: false})
    return [onlineManager.isOnline(), jest.mocked(prefetchAfterAuth).mock.calls.length]
  }
  queryClient.setQueryData(['get', '/faq', {}], [])
  expect(report(null, null)).toEqual([true, 0])
  expect(report(true, null)).toEqual([true, 0])
  queryClient.clear()
  expect(report(false, null)).toEqual([false, 0])
  expect(report(true, true)).toEqual([true, 0])

  queryClient.setQueryData(['get', '/faq', {}], [])
  expect(report(true, false)).toEqual([false, 0])
  expect(report(true, true)).toEqual([true, 1])
  expect(report(true, true)).toEqual([true, 1])
  leave()
})

/*
 * Feeds device reports straight into the module's listener and watches the flag and its
 * subscribers.
 */
import {type NetworkState, onNetworkChange} from '@/platform/network'
import {getIsNetworkAvailable, subscribeToNetworkStatus} from './getIsNetworkAvailable'

jest.mock('@/platform/network', () => ({onNetworkChange: jest.fn()}))

test('only a device that is sure of it counts as offline, and a change is told once', () => {
  // The module subscribes while it is imported, so its listener is already among the recorded
  // calls.
  const report = jest.mocked(onNetworkChange).mock.lastCall?.[0] as (state: NetworkState) => void
  const told: boolean[] = []
  subscribeToNetworkStatus(isAvailable => told.push(isAvailable))

  expect(getIsNetworkAvailable()).toBe(true)
  report({isConnected: null, isInternetReachable: null, isVpn: false})
  expect(getIsNetworkAvailable()).toBe(true)
  // A connection without reachable internet is offline already, so the next report changes nothing
  // and isn't told.
  report({isConnected: true, isInternetReachable: false, isVpn: false})
  report({isConnected: false, isInternetReachable: false, isVpn: false})
  expect(getIsNetworkAvailable()).toBe(false)
  report({isConnected: true, isInternetReachable: null, isVpn: false})
  // The first report, with both values unknown, left the flag true and told nothing.
  expect(told).toEqual([false, true])
})

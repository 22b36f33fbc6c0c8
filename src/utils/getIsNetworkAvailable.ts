import {onNetworkChange} from '@/platform/network'

type Listener = (isAvailable: boolean) => void

const listeners = new Set<Listener>()

/** Counts as available until the device says otherwise. */
let isNetworkAvailable = true

onNetworkChange(({isConnected, isInternetReachable}) => {
  const isAvailable = isConnected !== false && isInternetReachable !== false
  if (isAvailable === isNetworkAvailable) return
  isNetworkAvailable = isAvailable
  for (const listener of [...listeners]) listener(isAvailable)
})

export const getIsNetworkAvailable = () => isNetworkAvailable

/** The listener hears later changes only. Returns what ends the listening. */
export function subscribeToNetworkStatus(listener: Listener) {
  listeners.add(listener)
  return () => {
    listeners.delete(listener)
  }
}

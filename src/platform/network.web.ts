/*
 * Reports the browser's online flag once on subscribing, then again at each online or offline
 * event, until the returned function takes both listeners off.
 */
import type {NetworkState, OnNetworkChange} from './network.types'

export type {NetworkState}

/** A browser knows only whether there is a connection. */
export const onNetworkChange: OnNetworkChange = listener => {
  const tell = () =>
    listener({isConnected: navigator.onLine, isInternetReachable: null, isVpn: false})
  tell()
  window.addEventListener('online', tell)
  window.addEventListener('offline', tell)
  return () => {
    window.removeEventListener('online', tell)
    window.removeEventListener('offline', tell)
  }
}

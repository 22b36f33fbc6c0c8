import type {NetworkState, OnNetworkChange} from './network.types'

export type {NetworkState}

/** A browser knows whether there is a line, and no more. */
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

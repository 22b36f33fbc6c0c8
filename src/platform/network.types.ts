/** What the device knows of its connection; null is "not known yet". */
export interface NetworkState {
  isConnected: boolean | null
  isInternetReachable: boolean | null
  isVpn: boolean
}

/** Tells the present state at once, when the device knows it, and then every new one. */
export type OnNetworkChange = (listener: (state: NetworkState) => void) => () => void

import NetInfo from '@react-native-community/netinfo'
import type {NetworkState, OnNetworkChange} from './network.types'

export type {NetworkState}

export const onNetworkChange: OnNetworkChange = listener =>
  NetInfo.addEventListener(({type, isConnected, isInternetReachable}) =>
    listener({
      isConnected,
      isInternetReachable: isInternetReachable ?? null,
      isVpn: type === 'vpn',
    }),
  )

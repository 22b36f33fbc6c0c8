import NetInfo, {type NetInfoState} from '@react-native-community/netinfo'
import type {NetworkState, OnNetworkChange} from './network.types'

export type {NetworkState}

/** The library's first answer comes before it has asked the phone, and says "no" to everything. */
const isKnown = ({type}: NetInfoState) => type !== 'unknown'

export const onNetworkChange: OnNetworkChange = listener =>
  NetInfo.addEventListener(state =>
    listener({
      isConnected: isKnown(state) ? state.isConnected : null,
      isInternetReachable: (isKnown(state) ? state.isInternetReachable : null) ?? null,
      isVpn: state.type === 'vpn',
    }),
  )

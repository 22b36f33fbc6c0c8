/*
 * Keeps one flag for the whole app from the device's reports, to be read at once or subscribed to.
 */
import {onNetworkChange} from '@/platform/network'
import {makeObservable} from './observable'

/** Counts as available until the device says otherwise. */
const isNetworkAvailable = makeObservable(true)

// Null means not known and doesn't count as offline; a plain false in either value does.
onNetworkChange(({isConnected, isInternetReachable}) =>
  isNetworkAvailable.set(isConnected !== false && isInternetReachable !== false),
)

export const getIsNetworkAvailable = isNetworkAvailable.get
export const subscribeToNetworkStatus = isNetworkAvailable.subscribe

import {focusManager, onlineManager} from '@tanstack/react-query'
import {onAppStateChange} from '@/platform/appState'
import {onNetworkChange} from '@/platform/network'
import {prefetchAfterAuth} from './prefetch'
import {queryClient} from './queryClient'

const setupOnlineManager = () =>
  onlineManager.setEventListener(setOnline => {
    let wasOnline = true
    return onNetworkChange(({isConnected, isInternetReachable}) => {
      const isOnline = !!isConnected && isInternetReachable !== false
      if (isOnline && !wasOnline && queryClient.getQueryCache().getAll().length) prefetchAfterAuth()
      wasOnline = isOnline
      setOnline(isOnline)
    })
  })

const setupFocusManager = () =>
  focusManager.setEventListener(setFocused =>
    onAppStateChange(state => setFocused(state === 'active')),
  )

/** Tells the query cache when reading is worth a try, and when what is shown may have grown old. */
export function setupNetworkManagers() {
  setupOnlineManager()
  setupFocusManager()
}

import {focusManager, onlineManager} from '@tanstack/react-query'
import {onAppStateChange} from '@/platform/appState'
import {getIsNetworkAvailable, subscribeToNetworkStatus} from '@/utils/getIsNetworkAvailable'
import {prefetchAfterAuth} from './prefetch'
import {queryClient} from './queryClient'

const setupOnlineManager = () =>
  onlineManager.setEventListener(setOnline => {
    setOnline(getIsNetworkAvailable())
    return subscribeToNetworkStatus(isOnline => {
      if (isOnline && queryClient.getQueryCache().getAll().length) prefetchAfterAuth()
      setOnline(isOnline)
    })
  })

const setupFocusManager = () =>
  focusManager.setEventListener(setFocused =>
    onAppStateChange(state => setFocused(state === 'active')),
  )

/** Tells the query cache when there is a connection, and when the patient comes back to the app. */
export function setupNetworkManagers() {
  setupOnlineManager()
  setupFocusManager()
}

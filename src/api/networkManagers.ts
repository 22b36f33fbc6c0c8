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

/** Tells the query cache when reading is worth a try, and when what is shown may have grown old. */
export function setupNetworkManagers() {
  setupOnlineManager()
  setupFocusManager()
}

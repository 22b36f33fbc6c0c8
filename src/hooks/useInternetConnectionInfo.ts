import {useEffect, useState} from 'react'
import {getIsNetworkAvailable, subscribeToNetworkStatus} from '@/utils/getIsNetworkAvailable'

/** A drop shorter than this shows no "offline" message. */
const OFFLINE_DELAY = 2000

export function useInternetConnectionInfo() {
  const [isConnectedToInternet, setIsConnectedToInternet] = useState(getIsNetworkAvailable)

  useEffect(() => {
    let pendingOffline: ReturnType<typeof setTimeout> | undefined

    const unsubscribe = subscribeToNetworkStatus(isAvailable => {
      clearTimeout(pendingOffline)
      if (isAvailable) setIsConnectedToInternet(true)
      else pendingOffline = setTimeout(() => setIsConnectedToInternet(false), OFFLINE_DELAY)
    })

    return () => {
      unsubscribe()
      clearTimeout(pendingOffline)
    }
  }, [])

  return {isConnectedToInternet}
}

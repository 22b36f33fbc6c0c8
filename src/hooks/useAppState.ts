import {useSyncExternalStore} from 'react'
import {getAppState, onAppStateChange} from '@/platform/appState'

/** "active" in the foreground, "background" behind another app. */
export const useAppState = () => useSyncExternalStore(onAppStateChange, getAppState)

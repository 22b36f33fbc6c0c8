import {useEffect} from 'react'
import {getAppState, onAppStateChange} from '@/platform/appState'
import {useChatStoreApi} from '../store/ChatStoreContext'

/**
 * Tells the chat whether the user can see it. What comes while it is minimised, covered by a call, by
 * what a search has found or in the background counts as unread, and is marked read on the return.
 */
export function useChatVisibility(isShown: boolean) {
  const store = useChatStoreApi()
  useEffect(() => {
    const tell = () => store.getState().setIsVisible(isShown && getAppState() === 'active')
    tell()
    return onAppStateChange(tell)
  }, [store, isShown])
}

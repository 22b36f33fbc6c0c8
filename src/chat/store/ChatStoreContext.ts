import {createContext, useContext, useSyncExternalStore} from 'react'
import type {ChatStore} from './chatStore'

export const ChatStoreContext = createContext<ChatStore | null>(null)

/** The store itself, for `getState()` at the time of use. */
export function useChatStoreApi(): ChatStore {
  const store = useContext(ChatStoreContext)
  if (!store) throw new Error('useChatStoreApi must be used within ChatProvider')
  return store
}

/** Renders again when the selected value changes. So a selector must never create a new object. */
export function useChatStore<Value>(
  selector: (state: ReturnType<ChatStore['getState']>) => Value,
): Value {
  const store = useContext(ChatStoreContext)
  if (!store) throw new Error('useChatStore must be used within ChatProvider')
  return useSyncExternalStore(store.subscribe, () => selector(store.getState()))
}

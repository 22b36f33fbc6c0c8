import {createContext, type PropsWithChildren, useContext, useState} from 'react'
import {useChatStoreApi} from '../store/ChatStoreContext'
import {type ChatReads, createChatReads} from './chatReads'

export const RestContext = createContext<ChatReads | null>(null)

/** What the chat reads beside its socket: older messages and the search. */
export function RestProvider({pageSize, children}: PropsWithChildren<{pageSize: number}>) {
  const store = useChatStoreApi()
  const [reads] = useState(() => createChatReads(store, pageSize))
  return <RestContext value={reads}>{children}</RestContext>
}

export function useChatReads(): ChatReads {
  const reads = useContext(RestContext)
  if (!reads) throw new Error('useChatReads must be used within RestProvider')
  return reads
}

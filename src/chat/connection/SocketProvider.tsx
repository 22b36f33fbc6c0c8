import {
  createContext,
  type PropsWithChildren,
  useEffect,
  useState,
  useSyncExternalStore,
} from 'react'
import {onNetworkChange} from '@/platform/network'
import {useChatStoreApi} from '../store/ChatStoreContext'
import {type ChatConnection, createChatConnection} from './chatConnection'

interface SocketContextValue extends Omit<ChatConnection, 'status' | 'open' | 'breakLine'> {
  isOnline: boolean
  /** The last attempt to connect has failed. */
  isConnectionError: boolean
}

export const SocketContext = createContext<SocketContextValue>({
  isOnline: false,
  isConnectionError: false,
  getIsOnline: () => false,
  sendMessage: () => {},
  sendMessageWithAck: () => {},
  refresh: async () => false,
  setIsScrolledUp: () => {},
})

/** The live side of the chat, as long as it is shown. */
export function SocketProvider({
  wsUrl,
  wsPath,
  children,
}: PropsWithChildren<{wsUrl?: string; wsPath?: string}>) {
  const store = useChatStoreApi()
  const [connection] = useState(() => createChatConnection(store, wsUrl, wsPath))
  useEffect(connection.open, [connection])
  useEffect(
    () =>
      onNetworkChange(({isConnected}) => {
        if (isConnected === false) connection.breakLine()
      }),
    [connection],
  )
  const {status: observable, open: _open, breakLine: _breakLine, ...line} = connection
  const status = useSyncExternalStore(observable.subscribe, observable.get)

  return <SocketContext value={{...line, ...status}}>{children}</SocketContext>
}

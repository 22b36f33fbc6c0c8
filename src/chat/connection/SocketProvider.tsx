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

interface SocketContextValue extends Omit<ChatConnection, 'status' | 'open' | 'breakConnection'> {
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

/** Keeps the connection to the chat server as long as it is mounted. */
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
        if (isConnected === false) connection.breakConnection()
      }),
    [connection],
  )
  const {status: observable, open: _open, breakConnection: _breakConnection, ...shared} = connection
  const status = useSyncExternalStore(observable.subscribe, observable.get)

  return <SocketContext value={{...shared, ...status}}>{children}</SocketContext>
}

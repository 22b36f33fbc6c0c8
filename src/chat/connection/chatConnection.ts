import {io, type Socket} from 'socket.io-client'
import {socketTransports} from '@/platform/socketTransports'
import {makeObservable, type Observable} from '@/utils/observable'
import {change} from '../store/change'
import type {ChatStore} from '../store/chatStore'
import type {AppEvents, OutgoingChatMessage, RoomIds, ServerEvents} from '../wire'
import {createChatDataRequests} from './chatDataRequests'
import {createNewsListener} from './newsListener'
import {
  buildSocketUrl,
  getTimeLimit,
  parseSocketResponse,
  type SendCallback,
  SOCKET_ACK_TIMEOUT,
} from './socketAnswers'
import {createTokenRefusals} from './tokenRefusals'

type Payload<Event extends keyof AppEvents> = Parameters<AppEvents[Event]>[0]

export interface ChatConnection {
  status: Observable<{isOnline: boolean; isConnectionError: boolean}>
  getIsOnline: () => boolean
  /** Connects as soon as the store holds a token. Returns a function that closes the connection. */
  open: () => () => void
  /** Call it when the network is gone: the socket itself notices that late. */
  breakConnection: () => void
  /** While there is no connection, the event waits for one. */
  sendMessage: <Event extends keyof AppEvents>(event: Event, payload: Payload<Event>) => void
  /** Calls back once: on the server's answer, or earlier when the server's copy of the message comes. */
  sendMessageWithAck: (
    event: 'groupMessage' | 'privateMessage',
    message: OutgoingChatMessage,
    callback: SendCallback,
  ) => void
  /** Reads the chat data again. False when the server doesn't answer in time. */
  refresh: () => Promise<boolean>
  setIsScrolledUp: (isScrolledUp: boolean) => void
}

export function createChatConnection(store: ChatStore, url = '', path?: string): ChatConnection {
  const status = makeObservable({isOnline: false, isConnectionError: !url})
  const setStatus = (changes: Partial<ReturnType<typeof status.get>>) =>
    status.set(change(status.get(), changes))
  const socket = url ? createSocket(() => store.getState().token, url, path) : undefined
  const unanswered = new Map<string, {message: OutgoingChatMessage; callback: SendCallback}>()
  const chatData = createChatDataRequests(() => socket?.emit('chatData', null))
  let isScrolledUp = false

  /** Only the first outcome of a message reaches its callback. */
  const settle = (_internalId: string, ...outcome: Parameters<SendCallback>) => {
    const sender = unanswered.get(_internalId)
    unanswered.delete(_internalId)
    sender?.callback(...outcome)
  }

  const sendMessage = <Event extends keyof AppEvents>(event: Event, payload: Payload<Event>) => {
    socket?.emit(event, ...([payload] as Parameters<AppEvents[Event]>))
    // The server tells the user's other devices.
    if (event === 'markAsRead') store.getState().clearUnread(payload as RoomIds)
  }

  const tokens = createTokenRefusals(store, () => {
    socket?.disconnect()
    followStore()
  })

  const news = createNewsListener(store, {
    sendMessage,
    getIsScrolledUp: () => isScrolledUp,
    askChatData: chatData.ask,
    onChatData: chatData.onAnswer,
    onDelivered: _internalId => settle(_internalId, null, true),
    onRefusal: tokens.onRefusal,
  })

  socket?.on('connect', () => {
    setStatus({isOnline: true, isConnectionError: false})
    news.begin()
    chatData.begin()
  })
  socket?.on('disconnect', reason => {
    setStatus({isOnline: false})
    store.getState().restoreRevokedMessages()
    // Only in this case the library doesn't reconnect by itself.
    if (reason === 'io server disconnect') setTimeout(followStore, RECONNECT_DELAY)
  })
  socket?.on('connect_error', error => {
    setStatus({isConnectionError: true})
    if (isRefusal(error) || !socket.active) tokens.onRefusal()
  })
  socket?.io.on('reconnect_attempt', tokens.onAttempt)
  socket?.onAny(news.listen)

  let isOpen = false
  let wasVisible = true
  /** An open connection stays when the token is replaced, and closes when there is none. */
  const followStore = () => {
    const {token, isVisible} = store.getState()
    if (isOpen && token && !socket?.active) {
      tokens.onAttempt()
      socket?.connect()
    }
    if (!token) {
      socket?.disconnect()
      setStatus({isOnline: false, isConnectionError: true})
    }
    if (isVisible && !wasVisible) news.markRoomSeen()
    wasVisible = isVisible
  }

  return {
    status,
    getIsOnline: () => status.get().isOnline,
    sendMessage,
    open() {
      isOpen = true
      const stopFollowing = store.subscribe(followStore)
      followStore()
      return () => {
        isOpen = false
        stopFollowing()
        news.stopTyping()
        chatData.end()
        tokens.end()
        // These messages are kept on the device.
        unanswered.clear()
        socket?.disconnect()
      }
    },
    breakConnection() {
      // The library doesn't notice when a socket closes before it is open, and would wait for it.
      if (socket?.connected) socket.io.engine.transport?.close()
    },
    sendMessageWithAck(event, message, callback) {
      const {_internalId} = message
      unanswered.set(_internalId, {message, callback})
      if (!socket) return settle(_internalId, new Error('Socket not connected'), null)
      const limit = getTimeLimit([...unanswered.values()].map(sender => sender.message))
      const deadline = Date.now() + limit
      socket.timeout(limit).emit(event, message, (error, answer) => {
        const tell = () => {
          if (unanswered.get(_internalId)?.callback !== callback) return
          if (error) settle(_internalId, error, null)
          else settle(_internalId, null, parseSocketResponse(answer))
        }
        // A lost connection is no answer: the next chat data may show that the message has arrived.
        if (error) setTimeout(tell, Math.min(deadline - Date.now(), SOCKET_ACK_TIMEOUT))
        else tell()
      })
    },
    refresh: async () => isOpen && chatData.refresh(!!socket?.connected),
    setIsScrolledUp(value) {
      isScrolledUp = value
    },
  }
}

/** Wait before reconnecting after the server has closed the connection, in milliseconds. */
const RECONNECT_DELAY = 1000

/** The server refuses the token. The library puts the answer's status into `description`. */
const isRefusal = (error: Error & {description?: unknown}) => error.description === 401

function createSocket(getToken: () => string, url: string, path?: string) {
  const {baseUrl, socketPath} = buildSocketUrl(url, path)
  const socket: Socket<ServerEvents, AppEvents> = io(baseUrl, {
    path: socketPath,
    transports: socketTransports,
    tryAllTransports: true,
    autoConnect: false,
    forceNew: true,
    // Read at each request, so that the newest token counts.
    extraHeaders: {
      get Authorization() {
        return `Bearer ${getToken()}`
      },
    },
  })
  return socket
}

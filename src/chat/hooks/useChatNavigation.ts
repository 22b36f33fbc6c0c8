import {useContext, useEffect, useEffectEvent, useState} from 'react'
import {SocketContext} from '../connection/SocketProvider'
import {isActiveRoom} from '../store/activeRoom'
import {useChatStore, useChatStoreApi} from '../store/ChatStoreContext'
import {findGroupOfOperator, findRoom} from '../store/change'
import type {ChatRoom} from '../store/records'
import {getChatIdentifiers} from '../utils/rooms'

/** Time to show the loader before a long room is rendered, in milliseconds. */
const OPENING_DELAY = 10

/** Requests that were carried out or given up. Kept outside the hook: Android may mount the page again. */
const answered = new WeakSet<object>()

/**
 * The room that the host asks for, by the other person's id or by the group's. Null for both asks for the
 * list of rooms. Each `request` counts once.
 */
interface Requested {
  activeChatUserId?: number | null
  activeGroupId?: number | null
  request: object
}

/** Opens rooms: those that the user presses, and those that the host asks for. */
export function useChatNavigation({activeChatUserId, activeGroupId, request}: Requested) {
  const store = useChatStoreApi()
  const {sendMessage, refresh} = useContext(SocketContext)
  const [isLoadingChangeChat, setIsLoadingChangeChat] = useState(false)

  const operatorsGroup = useChatStore(state => findGroupOfOperator(state, activeChatUserId))
  const ids = {contactId: activeChatUserId || undefined, groupId: activeGroupId || operatorsGroup}
  const isRoomWanted = !!ids.contactId || !!ids.groupId
  const isListWanted = activeChatUserId === null && activeGroupId === null
  const hasRoom = useChatStore(state => isRoomWanted && !!findRoom(state, ids))
  const isFresh = useChatStore(({isChatsLoaded, isCachedData}) => isChatsLoaded && !isCachedData)

  /** Opening any room, or the list, also settles the host's request. */
  const onChangeChat = (room?: ChatRoom | null) => {
    answered.add(request)
    setIsLoadingChangeChat(false)
    store.getState().setActiveRoom(getChatIdentifiers(room))
  }

  /** Marks the whole room as read, by its newest message. */
  const onEnterRoom = (room: ChatRoom) => {
    const {user} = store.getState()
    const newest = room.messages?.find(({userId}) => userId !== user.userId)
    if (newest) sendMessage('markAsRead', {...getChatIdentifiers(room), _id: newest._id})
  }

  const openWanted = useEffectEvent(() => {
    const room = findRoom(store.getState(), ids)
    const isOpen = isActiveRoom(store.getState(), ids)
    onChangeChat(room)
    if (room && !isOpen) onEnterRoom(room)
  })

  useEffect(() => {
    if (answered.has(request)) return
    if (isListWanted) onChangeChat()
    if (!isRoomWanted) return
    if (hasRoom) {
      setIsLoadingChangeChat(!isActiveRoom(store.getState(), ids))
      const timer = setTimeout(() => openWanted(), OPENING_DELAY)
      return () => clearTimeout(timer)
    }
    // What is meant for one doctor mustn't be written to another, whose room was left open.
    store.getState().setActiveRoom({})
    // The room may be newer than the last chat data, as after a visit was booked a minute ago.
    if (isFresh) refresh()
  }, [request, isRoomWanted, hasRoom, isFresh])

  return {
    onChangeChat,
    onEnterRoom,
    isLoadingChangeChat,
    hideLoading: () => setIsLoadingChangeChat(false),
  }
}

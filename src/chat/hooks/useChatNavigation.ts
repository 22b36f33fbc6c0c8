import {useContext, useEffect, useRef, useState} from 'react'
import {SocketContext} from '../connection/SocketProvider'
import {isActiveRoom} from '../store/activeRoom'
import {useChatStore, useChatStoreApi} from '../store/ChatStoreContext'
import {findRoom} from '../store/change'
import type {ChatRoom} from '../store/records'
import {getChatIdentifiers} from '../utils/rooms'

/** Lets the page cover itself before a long room is drawn. */
const OPENING_DELAY = 10

/**
 * The rooms that the host asks for, by the other person's id and by the group's. Null for both asks for
 * the list of rooms.
 */
interface Requested {
  activeChatUserId?: number | null
  activeGroupId?: number | null
}

/** Opens rooms: those that the user presses, and once for each request those that the host asks for. */
export function useChatNavigation({activeChatUserId, activeGroupId}: Requested) {
  const store = useChatStoreApi()
  const {sendMessage, refresh} = useContext(SocketContext)
  const [isLoadingChangeChat, setIsLoadingChangeChat] = useState(false)
  const answered = useRef<Requested>({})

  const contactId = activeChatUserId || undefined
  const groupId = activeGroupId || undefined
  const hasContact = useChatStore(state => !!contactId && !!findRoom(state, {contactId}))
  const hasGroup = useChatStore(state => !!groupId && !!findRoom(state, {groupId}))
  const isFresh = useChatStore(({isChatsLoaded, isCachedData}) => isChatsLoaded && !isCachedData)

  const onChangeChat = (room?: ChatRoom | null) =>
    store.getState().setActiveRoom(getChatIdentifiers(room))

  /** Its newest message has been seen, and so have those before. */
  const onEnterRoom = (room: ChatRoom) => {
    const {user} = store.getState()
    const newest = room.messages?.find(({userId}) => userId !== user.userId)
    if (newest) sendMessage('markAsRead', {...getChatIdentifiers(room), _id: newest._id})
  }

  useEffect(() => {
    if (!contactId) answered.current.activeChatUserId = undefined
    if (!groupId) answered.current.activeGroupId = undefined

    const wanted =
      hasContact && answered.current.activeChatUserId !== contactId
        ? {ids: {contactId}, answer: {activeChatUserId: contactId}}
        : hasGroup && answered.current.activeGroupId !== groupId
          ? {ids: {groupId}, answer: {activeGroupId: groupId}}
          : undefined
    if (!wanted) return

    const open = () => {
      Object.assign(answered.current, wanted.answer)
      setIsLoadingChangeChat(false)
      const room = findRoom(store.getState(), wanted.ids)
      if (!room || isActiveRoom(store.getState(), wanted.ids)) return
      onChangeChat(room)
      onEnterRoom(room)
    }
    setIsLoadingChangeChat(!isActiveRoom(store.getState(), wanted.ids))
    const timer = setTimeout(open, OPENING_DELAY)
    return () => clearTimeout(timer)
  }, [contactId, groupId, hasContact, hasGroup])

  const wantsList = activeChatUserId === null && activeGroupId === null
  useEffect(() => {
    if (wantsList) onChangeChat()
  }, [wantsList])

  const isMissing = (!!contactId && !hasContact) || (!!groupId && !hasGroup)
  useEffect(() => {
    // What is meant for one doctor mustn't be written to another, whose room was left open.
    if (isMissing) onChangeChat()
  }, [isMissing, contactId, groupId])
  useEffect(() => {
    // A chat that has begun since the last chat data, such as that of a visit booked a minute ago.
    if (isMissing && isFresh) refresh()
  }, [isMissing, isFresh, contactId, groupId])

  return {
    onChangeChat,
    onEnterRoom,
    isLoadingChangeChat,
    hideLoading: () => setIsLoadingChangeChat(false),
  }
}

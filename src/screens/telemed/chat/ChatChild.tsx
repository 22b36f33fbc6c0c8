import {useEffect, useRef} from 'react'
import {getConferenceContactId, useChatStore} from '@/chat'
import {
  selectChatsState,
  setActiveConference,
  setChatComponentState,
  setChatsState,
  useAppDispatch,
  useAppSelector,
} from '@/store'

/** Tells the app around the chat whom it knows, how much is unread, and of a running consultation. */
export function ChatChild() {
  const dispatch = useAppDispatch()
  const user = useChatStore(state => state.user)
  const contactGather = useChatStore(state => state.contactGather)
  const groupGather = useChatStore(state => state.groupGather)
  const conference = useChatStore(state => state.conference)
  const contactId = getConferenceContactId(user, conference.data) ?? undefined
  const username = conference.data ? contactGather[conference.data.userId]?.username : undefined

  useEffect(() => {
    dispatch(setChatComponentState({user, contactGather, groupGather}))
  }, [dispatch, user, contactGather, groupGather])
  useEffect(() => {
    dispatch(setActiveConference({conference, contactId, username}))
  }, [dispatch, conference, contactId, username])
  useForgetWish()
  return null
}

/**
 * What was asked for is there, or the patient has opened another room meanwhile: they aren't to be taken
 * away from it, and the next wish for the same counts again.
 */
function useForgetWish() {
  const dispatch = useAppDispatch()
  const {activeChatUserId, activeGroupId, shouldCloseChatsWindowOnBack} =
    useAppSelector(selectChatsState)
  const open = useChatStore(state => state.activeRoomKey)
  const formerlyOpen = useRef(open)
  // A doctor and a group may have the same number.
  const isThere = open
    ? open.id === (open.type === 'group' ? activeGroupId : activeChatUserId)
    : activeChatUserId === null && activeGroupId === null
  useEffect(() => {
    const isOpenedNow = !!open && open !== formerlyOpen.current
    formerlyOpen.current = open
    if (!isThere && !isOpenedNow) return
    const nothing = {activeChatUserId: undefined, activeGroupId: undefined}
    dispatch(setChatsState({...nothing, shouldCloseChatsWindowOnBack}))
  }, [isThere, open])
}

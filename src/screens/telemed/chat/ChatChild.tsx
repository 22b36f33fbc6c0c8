import {useEffect} from 'react'
import {getConferenceContactId, useChatStore} from '@/chat'
import {setActiveConference, setChatComponentState, useAppDispatch} from '@/store'

/** Tells the app the chat's people, the number of unread messages and the running consultation. */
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
  return null
}

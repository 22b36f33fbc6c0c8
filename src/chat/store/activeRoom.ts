import type {RoomIds} from '../wire'
import {change, findRoom, placeOf} from './change'
import type {ChatRoom, ChatState} from './records'

/** What names the open room to the server; nothing while the list of rooms shows. */
export function getActiveRoomIds({activeRoomKey}: ChatState): RoomIds | null {
  if (!activeRoomKey) return null
  const {type, id} = activeRoomKey
  return type === 'group' ? {groupId: id} : {contactId: id}
}

export function selectActiveRoom(state: ChatState): ChatRoom | null {
  const ids = getActiveRoomIds(state)
  return (ids && findRoom(state, ids)) ?? null
}

export function isActiveRoom({activeRoomKey}: ChatState, ids: RoomIds) {
  const type = ids.groupId ? 'group' : 'contact'
  return activeRoomKey?.type === type && activeRoomKey.id === placeOf(ids).id
}

/** Without ids it closes the open room. The room need not be there yet. */
export function setActiveRoom(
  state: ChatState,
  {groupId, contactId, ifNotExists}: RoomIds & {ifNotExists?: boolean},
): ChatState {
  if (ifNotExists && state.activeRoomKey) return state
  if (!groupId && !contactId) return change(state, {activeRoomKey: null})
  if (isActiveRoom(state, {groupId, contactId})) return state
  const {id} = placeOf({groupId, contactId})
  return {...state, activeRoomKey: {type: groupId ? 'group' : 'contact', id}}
}

export const updateActiveRoom = (state: ChatState) =>
  selectActiveRoom(state) ? state : change(state, {activeRoomKey: null})

export const closeRoom = (state: ChatState, ids: RoomIds) =>
  isActiveRoom(state, ids) ? {...state, activeRoomKey: null} : state

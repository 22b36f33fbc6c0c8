import type {ChatDataPayload, RoomIds, WireContact, WireGroup, WireUser} from '../wire'
import {closeRoom} from './activeRoom'
import {placeOf} from './change'
import {formatMessages, mergeNewest} from './messages'
import {addUsers} from './people'
import {type ChatRoom, type ChatState, noConference} from './records'

type WireRoom = WireGroup | WireContact

/** A room as the server has it now, with what this device knows beyond. */
function refreshRoom<Room extends WireRoom>(
  room: Room,
  stored: ChatRoom | undefined,
  baseAddress: string,
) {
  const newest = formatMessages(room.messages ?? [], baseAddress)
  const {messages, isJoined} = mergeNewest(stored?.messages ?? [], newest)
  return {...room, messages, noMoreData: isJoined ? stored?.noMoreData : undefined}
}

/** Everything the server tells at once. Rooms that it doesn't name stay as they are. */
export function setBulkChatData(
  state: ChatState,
  data: {
    user: ChatDataPayload['user']
    groups?: WireGroup[]
    contacts?: WireContact[]
    operators?: WireUser[]
    users?: WireUser[]
  },
): ChatState {
  const {user, groups = [], contacts = [], operators = [], users = []} = data
  const {groupGather, contactGather, baseURLApi} = state
  const toEntry = <Room extends WireRoom>(id: number, room: Room, stored?: ChatRoom) => [
    id,
    refreshRoom(room, stored, baseURLApi),
  ]
  const freshGroups = groups.map(room => toEntry(room.groupId, room, groupGather[room.groupId]))
  const freshContacts = contacts.map(room => toEntry(room.userId, room, contactGather[room.userId]))
  const next: ChatState = {
    ...state,
    user: {...user, langCode: state.user.langCode},
    groupGather: {...groupGather, ...Object.fromEntries(freshGroups)},
    contactGather: {...contactGather, ...Object.fromEntries(freshContacts)},
    operators,
  }
  return addUsers(next, users)
}

const setRoom = (state: ChatState, ids: RoomIds, room: WireRoom): ChatState => {
  const {gather, id} = placeOf(ids)
  const fresh = refreshRoom(room, state[gather][id], state.baseURLApi)
  return {...state, [gather]: {...state[gather], [id]: fresh}}
}
export const setGroupGather = (state: ChatState, group: WireGroup) =>
  setRoom(state, {groupId: group.groupId}, group)
export const setContactGather = (state: ChatState, contact: WireContact) =>
  setRoom(state, {contactId: contact.userId}, contact)

function removeRoom(state: ChatState, ids: RoomIds): ChatState {
  const {gather, id} = placeOf(ids)
  if (!state[gather][id]) return state
  const {[id]: _removed, ...others} = state[gather]
  return closeRoom({...state, [gather]: others}, ids)
}
export const delGroup = (state: ChatState, groupId: number) => removeRoom(state, {groupId})
export const delContact = (state: ChatState, contactId: number) => removeRoom(state, {contactId})

/** The signed-in user and the settings stay. */
export const clearChatData = (state: ChatState): ChatState => ({
  ...state,
  activeRoomKey: null,
  groupGather: {},
  userGather: {},
  contactGather: {},
  conference: noConference,
  typing: null,
  isChatsLoaded: false,
  isCachedData: false,
})

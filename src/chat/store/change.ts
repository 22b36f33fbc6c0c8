import {Role, type RoomIds} from '../wire'
import type {ChatMessage, ChatRoom, ChatState} from './records'

/*
 * A component renders again when the record that it shows is a new object. So what changes nothing
 * returns the very same record, and what changes something copies only the records that contain it.
 */

export function change<Item extends object>(item: Item, changes: Partial<Item>): Item {
  const names = Object.keys(changes) as (keyof Item)[]
  return names.every(name => Object.is(item[name], changes[name])) ? item : {...item, ...changes}
}

export function changeEach<Item>(items: Item[], changeItem: (item: Item) => Item): Item[] {
  const changed = items.map(changeItem)
  return changed.every((item, index) => item === items[index]) ? items : changed
}

/** A group when there is a group's id, else the private room with the contact. */
export const placeOf = ({groupId, contactId}: RoomIds) =>
  groupId
    ? {gather: 'groupGather' as const, id: groupId}
    : {gather: 'contactGather' as const, id: contactId ?? 0}

export function findRoom(state: ChatState, ids: RoomIds): ChatRoom | undefined {
  const {gather, id} = placeOf(ids)
  return state[gather][id]
}

/** Where an operator answers: the group with the newest message. None for somebody with a private room. */
export function findGroupOfOperator({contactGather, groupGather}: ChatState, id?: number | null) {
  if (!id || contactGather[id]) return
  const timeOf = ({messages}: ChatRoom) => messages?.[0]?.createdAt.getTime() ?? 0
  return Object.values(groupGather)
    .filter(({members}) =>
      members?.some(({userId, role}) => userId === id && role === Role.Operator),
    )
    .sort((a, b) => timeOf(b) - timeOf(a))[0]?.groupId
}

/** Nothing happens when there is no such room. */
export function changeRoom(
  state: ChatState,
  ids: RoomIds,
  changeIt: (room: ChatRoom) => ChatRoom,
): ChatState {
  const room = findRoom(state, ids)
  const changed = room && changeIt(room)
  if (changed === room) return state
  const {gather, id} = placeOf(ids)
  return {...state, [gather]: {...state[gather], [id]: changed}}
}

/** Nothing happens when the room has no messages yet. */
export const changeMessages = (
  state: ChatState,
  ids: RoomIds,
  changeThem: (messages: ChatMessage[]) => ChatMessage[],
) =>
  changeRoom(state, ids, room =>
    room.messages ? change(room, {messages: changeThem(room.messages)}) : room,
  )

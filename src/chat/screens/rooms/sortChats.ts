import {getDraftTimestamp} from '../../device/drafts'
import type {ChatRoom} from '../../store/records'
import {getChatId, isChatWithOperator} from '../../utils/rooms'

export type ListedRoom = {room: ChatRoom; isPinned: boolean}

/** When somebody last wrote in a room. What was typed and not sent counts, too. */
export const getEffectiveTime = (room: ChatRoom) =>
  Math.max(Date.parse(room.messages?.[0]?.cdate ?? '') || 0, getDraftTimestamp(getChatId(room)))

/** The pinned room and the operators on top, then the others by their last words. */
export function sortChats(rooms: ChatRoom[], pinnedChatId?: string): ListedRoom[] {
  const isChosen = (room: ChatRoom) => getChatId(room) === pinnedChatId
  const isPinned = (room: ChatRoom) => isChosen(room) || isChatWithOperator(room)
  const pinned = rooms.filter(isPinned).sort((a, b) => Number(isChosen(b)) - Number(isChosen(a)))
  const others = rooms
    .filter(room => !isPinned(room))
    .map(room => ({room, time: getEffectiveTime(room)}))
    .sort((a, b) => b.time - a.time)
  return [
    ...pinned.map(room => ({room, isPinned: true})),
    ...others.map(({room}) => ({room, isPinned: false})),
  ]
}

import dayjs from 'dayjs'
import 'dayjs/locale/fr'
import 'dayjs/locale/ru'
import {countOnServer} from '../store/messages'
import type {ChatContact, ChatGroup, ChatRoom} from '../store/records'
import type {ChatLanguage} from '../texts/ChatLanguageProvider'
import {Role, type RoomIds} from '../wire'

export const isGroup = (room: ChatRoom): room is ChatGroup => 'groupId' in room

/** "group:12" or "user:7": the key of a room's draft, among others. Null without a room. */
export function getChatId(room?: ChatRoom | null): string | null {
  if (!room) return null
  return isGroup(room) ? `group:${room.groupId}` : `user:${room.userId}`
}

/** How the server is told which room is meant. */
export const getChatIdentifiers = (room?: ChatRoom | null): RoomIds => {
  if (!room) return {}
  return isGroup(room) ? {groupId: room.groupId} : {contactId: room.userId}
}

/** The server has older ones than those that are loaded. */
export const hasOlderMessages = ({messages = [], noMoreData, totalCount = 0}: ChatRoom) =>
  !noMoreData && countOnServer(messages) < totalCount

const isOperator = ({role}: {role?: string}) => role === Role.Operator

export const isChatWithOperator = (room: ChatGroup | ChatContact): boolean =>
  isGroup(room) ? !!room.members?.some(isOperator) : isOperator(room)

/** The path of the other side's picture on the chat server. Of a group the operator has one. */
export const findPicture = (room: ChatRoom) =>
  isGroup(room) ? room.members?.find(isOperator)?.avatar : room.avatar

export function getChatName(room: ChatRoom, {t}: ChatLanguage): string {
  if (isChatWithOperator(room)) return t('operatorName')
  return isGroup(room) ? room.name : room.username
}

/** When a room was last written in, as the list of rooms shows it. Null without a time. */
export function formatTime(
  moment: string | number | Date | null | undefined,
  {t, locale}: ChatLanguage,
): string | null {
  if (moment === undefined || moment === null) return null
  const time = dayjs(moment).locale(locale)
  const today = dayjs().startOf('day')
  if (time.isAfter(today)) return time.format('HH:mm')
  if (time.isAfter(today.subtract(1, 'day'))) {
    return t('yesterdayAt', {time: time.format('HH:mm')})
  }
  if (time.isAfter(today.subtract(7, 'day'))) return time.format('ddd')
  return time.format(time.isSame(today, 'year') ? 'DD.MM' : 'DD.MM.YY')
}

/** Above the first message of a day. */
export function formatDay(moment: Date, today: string, {t, locale}: ChatLanguage) {
  const day = dayjs(moment).locale(locale)
  if (day.isSame(today, 'day')) return t('today')
  return day.format(day.isSame(today, 'year') ? 'D MMMM' : 'D MMMM YYYY')
}

/** @spare */
export const allMessCount = (rooms: Record<number, ChatRoom>) =>
  Object.values(rooms).reduce((count, {messages = []}) => count + messages.length, 0)

/** @spare The room with the newest message first. A message without a time is of this moment. */
export function chatRoomComparer(a: ChatRoom, b: ChatRoom): number {
  const [newestA, newestB] = [a.messages?.[0], b.messages?.[0]]
  if (!newestA || !newestB) return newestA ? -1 : 1
  const now = Date.now()
  const timeOf = (cdate: string | undefined, otherwise: number) =>
    cdate ? Date.parse(cdate) : otherwise
  return timeOf(newestB.cdate, now) - timeOf(newestA.cdate, now - 1)
}

/*
 * Keeps the chat's rooms, users and messages in memory, in clinic.chat. When an app asks for its
 * chat data, toChatData lets roomsOf open the account's rooms and puts them into the app's form.
 * New messages go through keepMessage, which stores their files too, while markRead and
 * readHistory work on the same arrays. Unread counts rest on `seen`, a number of messages from the
 * start of the array, so messages must be appended at the end and stay in place when revoked.
 */
import {randomUUID} from 'node:crypto'
import type {
  ChatDataPayload,
  OutgoingChatMessage,
  RoomIds,
  WireContact,
  WireMessage,
  WireUser,
} from '@/chat/wire'
import {Role} from '@/chat/wire'
import {getMimeType} from '@/utils/mimeTypes'
import type {Clinic} from '../clinic'
import {
  aboutTheVisit,
  askedForPaper,
  everyKind,
  nothingYet,
  welcome,
  yearsOfNotes,
} from '../data/conversations'
import {ownersOf} from '../owners'
import {schedulesOf} from '../planning'
import type {Account, Patient} from '../records'
import {toConference} from './calls'
import type {Chat, ChatRoom} from './records'

/**
 * A user id. Group ids lie in the same range, but they travel in a field of their own.
 */
const OPERATOR = 9001
/** How many of a chat's newest messages come with the chat data. */
const NEWEST = 20

/**
 * Patients and doctors share one space of user ids: account 1 becomes 1001 and doctor 2 becomes
 * 5002. The ranges stay apart as long as account ids don't go past 4000.
 */
export const userIdOf = (account: Account) => 1000 + account.id
export const doctorUserId = (doctorId: number) => 5000 + doctorId

export const isGroup = (room: ChatRoom) => room.groupId !== undefined
/**
 * Names the room for the desk and for the sockets. The order of the members is part of it, so
 * 'user:1001-5002' needs the patient in first place.
 */
export const roomKey = ({groupId, members}: ChatRoom) =>
  groupId === undefined ? `user:${members.join('-')}` : `group:${groupId}`

/** Which doctors of `doctors.ts` the first patient has written to. */
const CONVERSATIONS = new Map([
  [doctorUserId(2), aboutTheVisit],
  [doctorUserId(1), yearsOfNotes],
  [doctorUserId(6), everyKind],
  [doctorUserId(3), nothingYet],
])

/** Somebody of the clinic's staff, or a patient. */
export function findUser(clinic: Clinic, userId: number): WireUser & Partial<WireContact> {
  const patient = clinic.accounts.find(account => userIdOf(account) === userId)?.holder.info
  if (patient) {
    const username = [patient.firstName, patient.lastName].filter(Boolean).join(' ')
    // A patient is online while at least one of their sockets is in this room. Staff have no
    // sockets here: they are online unless they are listed in `away`.
    const isHere = clinic.chatServer.sockets.adapter.rooms.has(toUser(userId))
    return {userId, username, avatar: '', online: isHere ? 1 : 0, role: 'patient'}
  }
  const online = clinic.chat.away.has(userId) ? 0 : 1
  const avatar = `/static/avatar/${userId}`
  const doctor = clinic.schedules.find(row => doctorUserId(row.doctor.id) === userId)?.doctor
  // An id that is neither a patient's nor a scheduled doctor's ends here as the operator, so the
  // caller gets a user for whatever number it passes.
  if (!doctor) return {userId, username: 'Алина Громова', avatar, online, role: Role.Operator}
  const {plSubjName: username = '', id: medecinsId, clinicId} = doctor
  return {userId, username, avatar, online, role: 'doctor', medecinsId, clinicId}
}

/** The names of socket rooms. */
export const toUser = (userId: number) => `all devices of ${userId}`

/**
 * Other accounts start with `nothingYet` and `welcome` instead of the prepared conversations.
 */
const hasHistory = ({id}: Account) => id === 1 || id > 100

/** A private chat with its conversation so far. */
function openPrivateRoom({chat}: Clinic, account: Account, contactId: number) {
  const patient = userIdOf(account)
  const found = findPrivateRoom(chat, patient, contactId)
  // Keeps what has been written since: the app may ask for its chat data many times, and the
  // conversation must not start anew.
  if (found) return found
  const conversation = hasHistory(account) ? CONVERSATIONS.get(contactId) : undefined
  const {messages, files, unread = 0} = (conversation ?? nothingYet)(patient, contactId)
  for (const [name, file] of files) chat.files.set(name, file)
  const members = [patient, contactId]
  // With 12 messages and 3 unread, the patient has seen 9 and the contact all 12.
  const seen = new Map([
    [patient, messages.length - unread],
    [contactId, messages.length],
  ])
  const room = {members, messages, seen}
  chat.rooms.push(room)
  return room
}

/**
 * Derived from the owner of the card and not from the account, so a relative's card gets a
 * different group.
 */
const groupIdOf = ({id}: Patient) => 9000 + id
const findGroup = ({chat}: Clinic, owner: Patient) =>
  chat.rooms.find(room => room.groupId === groupIdOf(owner))

/** The chat in which the operators answer about a medical card. */
export function openGroup(clinic: Clinic, account: Account, owner: Patient): ChatRoom {
  const found = findGroup(clinic, owner)
  if (found) return found
  const {holder} = account
  const groupId = groupIdOf(owner)
  const patient = userIdOf(account)
  // Only the holder's own card can start with `askedForPaper`; a relative's starts with `welcome`.
  const converse = owner === holder && hasHistory(account) ? askedForPaper : welcome
  // The conversations are written for private chats, so contactId is taken out and groupId put in,
  // as keepMessage does it for groups.
  const messages = converse(patient, OPERATOR).map(({contactId: _, ...line}) => ({
    ...line,
    groupId,
  }))
  // The patient has seen all of it. The operator has no entry in `seen`, which counts as 0.
  const room = {
    groupId,
    name: `Операторы: ${owner.info.firstName} ${owner.info.lastName}`,
    members: [patient, OPERATOR],
    messages,
    seen: new Map([[patient, messages.length]]),
  }
  clinic.chat.rooms.push(room)
  return room
}

/**
 * The operators answer about each medical card in a group of its own, those of relatives once somebody has
 * asked for it; doctors and patients meet alone.
 */
function roomsOf(clinic: Clinic, account: Account, appCode: string): ChatRoom[] {
  const owners = ownersOf(account)
  // Limits the contacts to doctors in the schedules for this app code, even if the patient has
  // written to others.
  const doctorsHere = new Set(
    schedulesOf(clinic, appCode).map(({doctor}) => doctorUserId(doctor.id)),
  )
  const consulted = owners
    .flatMap(({visits}) => visits)
    .filter(({kind}) => kind.isOnline)
    .map(({schedule}) => doctorUserId(schedule.doctor.id))
  const known = hasHistory(account) ? [...CONVERSATIONS.keys()] : []
  // The set drops doctors who are in both lists and keeps the order: 5002, 5001 and then 5001,
  // 5004 give 5002, 5001, 5004.
  const contacts = [...new Set([...known, ...consulted])].filter(id => doctorsHere.has(id))
  // The holder's group and the private chats are created here if need be, while relatives' groups
  // are only looked up.
  return [
    openGroup(clinic, account, account.holder),
    ...owners.flatMap(owner => (owner === account.holder ? [] : (findGroup(clinic, owner) ?? []))),
    ...contacts.map(id => openPrivateRoom(clinic, account, id)),
  ]
}

/**
 * The cast holds because a room has a second member besides the given user.
 */
export const otherMember = ({members}: ChatRoom, userId: number) =>
  members.find(id => id !== userId) as number

/**
 * The members may come in any order. Groups are passed over even if they hold the same people.
 */
const findPrivateRoom = ({rooms}: Chat, ...members: number[]) =>
  rooms.find(room => !isGroup(room) && members.every(id => room.members.includes(id)))

/** The chat that a patient's app names. */
export const findRoom = ({chat}: Clinic, userId: number, {groupId, contactId = 0}: RoomIds) =>
  groupId
    ? chat.rooms.find(room => room.groupId === groupId && room.members.includes(userId))
    : findPrivateRoom(chat, userId, contactId)

/**
 * The user's own messages don't count, even behind the seen position: with 10 messages, 6 seen and
 * 1 of the last 4 their own, 3 are unread.
 */
const countUnread = ({messages, seen}: ChatRoom, userId: number) =>
  messages.slice(seen.get(userId) ?? 0).filter(message => message.userId !== userId).length

/** A chat as one of its members sees it. */
const toWireRoom = (room: ChatRoom, userId: number) => ({
  messages: room.messages.slice(-NEWEST),
  totalCount: room.messages.length,
  unreadCount: countUnread(room, userId),
})

export const toWireContact = (clinic: Clinic, room: ChatRoom, userId: number): WireContact => ({
  ...findUser(clinic, otherMember(room, userId)),
  ...toWireRoom(room, userId),
})

export function toChatData(clinic: Clinic, account: Account, appCode: string): ChatDataPayload {
  const userId = userIdOf(account)
  // This opens the private chats; until the account's chat data has been asked for, findRoom can't
  // find them.
  const rooms = roomsOf(clinic, account, appCode)
  const operator = findUser(clinic, OPERATOR)
  // An app that connects in the middle of a call learns of it from here.
  const call = clinic.chat.calls.get(userId)
  return {
    user: findUser(clinic, userId),
    groupData: rooms.filter(isGroup).map(room => ({
      groupId: room.groupId as number,
      name: room.name ?? '',
      notice: '',
      members: room.members.map(id => ({...findUser(clinic, id), isManager: 0})),
      ...toWireRoom(room, userId),
    })),
    contactData: rooms
      .filter(room => !isGroup(room))
      .map(room => toWireContact(clinic, room, userId)),
    userData: [operator, findUser(clinic, userId)],
    operatorData: [operator],
    conferenceData: call ? toConference(call) : null,
  }
}

/** Keeps a message and its file. One that comes twice is kept twice: that is for the app to prevent. */
export function keepMessage(
  {chat}: Clinic,
  room: ChatRoom,
  userId: number,
  {
    _internalId,
    messageType,
    content,
    ...file
  }: Pick<OutgoingChatMessage, 'content'> & Partial<OutgoingChatMessage>,
): WireMessage {
  // For a file, the content is the stored name instead of the bytes. contactId is the member who
  // didn't write, so it changes with the direction.
  const message: WireMessage = {
    _id: randomUUID(),
    _internalId,
    userId,
    content: typeof content === 'string' ? content : keepFile(chat, userId, content, file),
    messageType,
    status: 0,
    cdate: new Date().toISOString(),
    ...(isGroup(room) ? {groupId: room.groupId} : {contactId: otherMember(room, userId)}),
  }
  room.messages.push(message)
  return message
}

/** The name tells the app the file's size before it has the file. */
function keepFile(
  {files}: Chat,
  userId: number,
  content: Uint8Array,
  {width, height, fileName, size}: Partial<OutgoingChatMessage>,
) {
  // A picture of 1200 by 800 from user 5002 gets the time and then '$5002$1200$800'. Encoding a
  // file name also turns a '$' in it into '%24', which keeps it apart from the separators.
  const about = fileName ? [size, encodeURIComponent(fileName)] : [width, height]
  const name = [Date.now(), userId, ...about].join('$')
  // A copy, so the stored file doesn't share memory with the content that was passed in.
  const data = new Uint8Array(content)
  const type = fileName ? getMimeType(fileName) : 'image/jpeg'
  // The message carries the encoded name, but the map is keyed by the decoded one.
  files.set(decodeURIComponent(name), {type: type ?? '', read: async () => data})
  return name
}

/** Whoever reads a message has read those before it. */
export function markRead(room: ChatRoom, userId: number, messageId: string) {
  const index = room.messages.findIndex(({_id}) => _id === messageId)
  // The count never goes back: with 5 seen, index 4 changes nothing and index 5 makes it 6. An
  // unknown message has index -1 and ends here too.
  if (index < (room.seen.get(userId) ?? 0)) return
  room.seen.set(userId, index + 1)
  if (isGroup(room)) return
  for (const message of room.messages.slice(0, index + 1)) {
    // Reading sets the status of what the other side wrote, not of the reader's own messages.
    if (message.userId !== userId) message.status = 1
  }
}

/** The newest `pageSize` after the `current` newest ones. */
export function readHistory(
  {messages}: ChatRoom,
  {search = '', current = 0, pageSize = 10}: {search?: string; current?: number; pageSize?: number},
) {
  const wanted = search.toLowerCase()
  // A search looks through texts only, and a message without a type counts as one. An empty search
  // takes the whole conversation.
  const found = wanted
    ? messages.filter(
        ({content, messageType}) =>
          (messageType ?? 'text') === 'text' && content.toLowerCase().includes(wanted),
      )
    : messages
  // Counted from the newest: with 25 messages, current 10 and pageSize 10, `end` is 15 and the
  // slice goes from 5 to 15. Reversing puts the newest first and touches only the copy that slice
  // made. Beyond the oldest message the page is empty.
  const end = Math.max(found.length - current, 0)
  return {
    messages: found.slice(Math.max(end - pageSize, 0), end).reverse(),
    totalCount: found.length,
  }
}

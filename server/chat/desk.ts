/*
 * Builds the HTTP routes that steer the staff's side of the chat: they list the rooms, act as a
 * room's staff member, and set rules that disturb the app's events. Requests below /rooms/:key
 * pass a middleware first, which finds the room and puts it into the context for the handlers. The
 * handlers change the clinic's shared state and tell the connected sockets about it.
 */
import {randomUUID} from 'node:crypto'
import {readFile} from 'node:fs/promises'
import path from 'node:path'
import {Hono} from 'hono'
import type {Clinic} from '../clinic'
import type {ChatRule} from '../deskState'
import {clinicPhoto} from '../drawings/clinicPhotos'
import {drawDocument} from '../drawings/documents'
import {toPng} from '../drawings/png'
import {Refusal} from '../routes'
import {orderCall} from './orderCall'
import type {ChatRoom} from './records'
import {findUser, isGroup, markRead, roomKey, userIdOf} from './rooms'
import {cutConnection, setPresence, tell, writeAs} from './sockets'

/** Plays the clinic's staff in the chat, and disturbs the connection to it. */
export function createChatDesk(clinic: Clinic) {
  const desk = new Hono<{Variables: {room: ChatRoom}}>()
  // Both helpers rely on the order of the members: the patient first, the staff member second.
  const staffOf = ({members}: ChatRoom) => members[1] as number
  const patientOf = ({members}: ChatRoom) => members[0] as number

  // `last` says how many of the newest messages come with each room; last=0 means slice(-0), which
  // gives them all. Calls are held by patient, so a patient's call shows up in each of their
  // rooms.
  desk.get('/', c =>
    c.json({
      rules: clinic.desk.chatRules,
      rooms: clinic.chat.rooms.map(room => ({
        key: roomKey(room),
        patient: findUser(clinic, patientOf(room)).username,
        staff: room.name ?? findUser(clinic, staffOf(room)).username,
        isHere: !clinic.chat.away.has(staffOf(room)),
        isPatientHere: !!findUser(clinic, patientOf(room)).online,
        seenByPatient: room.seen.get(patientOf(room)) ?? 0,
        total: room.messages.length,
        messages: room.messages.slice(-Number(c.req.query('last') ?? 20)),
        call: clinic.chat.calls.get(patientOf(room)),
      })),
    }),
  )

  desk.post('/rules', async c => {
    // The new id stands after the spread, so it replaces an id that the request brings.
    const rule = {...(await c.req.json()), id: randomUUID()} as ChatRule
    clinic.desk.chatRules.push(rule)
    return c.json(rule, 201)
  })
  desk.delete('/rules', c => {
    clinic.desk.chatRules = []
    return c.body(null, 204)
  })
  // {milliseconds}: how long nobody can connect again
  desk.post('/cut', async c => {
    // An absent or unreadable body counts as {}: the connections are cut, but the app may come
    // back at once.
    const {milliseconds = 0} = await c.req.json().catch(() => ({}))
    // Set before the sockets close, so that an app that reconnects immediately already meets the
    // new time.
    clinic.desk.chatIsBackAt = Date.now() + milliseconds
    for (const socket of clinic.chatServer.sockets.sockets.values()) cutConnection(socket)
    return c.body(null, 204)
  })

  // Hono runs handlers in the order in which they are added, so this must stay above the routes
  // that take the room from the context.
  desk.use('/rooms/:key/*', async (c, next) => {
    // A key looks like 'user:1001-5002' or 'group:9001'. A room that hasn't been opened for its
    // patient yet gives 404.
    const room = clinic.chat.rooms.find(room => roomKey(room) === c.req.param('key'))
    if (!room) throw new Refusal(404, 'notFound')
    c.set('room', room)
    await next()
  })
  // {text} or {kind: "notice" | "photo" | "pdf" | "video"}
  desk.post('/rooms/:key/messages', async c => {
    const {text = '', kind = 'text'} = await c.req.json()
    const room = c.get('room')
    const content = await makeContent(clinic, room, kind, text)
    return c.json(writeAs(clinic, room, staffOf(room), content), 201)
  })
  desk.delete('/rooms/:key/messages/:id', c => {
    const room = c.get('room')
    const message = room.messages.find(({_id}) => _id === c.req.param('id'))
    if (!message) throw new Refusal(404, 'notFound')
    // The message is marked and stays in the array, since `seen` counts positions in it.
    message.isRevoke = true
    tell(clinic.chatServer.to(roomKey(room)), 'revokeMessage', {_id: message._id})
    return c.body(null, 204)
  })
  desk.post('/rooms/:key/typing', c => {
    const room = c.get('room')
    // In a private chat contactId is the patient, just as in the messages that the staff member
    // writes.
    const ids = isGroup(room) ? {groupId: room.groupId} : {contactId: patientOf(room)}
    tell(clinic.chatServer.to(roomKey(room)), 'typing', {userId: staffOf(room), ...ids})
    return c.body(null, 204)
  })
  desk.post('/rooms/:key/read', c => {
    const room = c.get('room')
    const newest = room.messages.at(-1)
    // An empty room has nothing to mark, and nobody is told.
    if (!newest) return c.body(null, 204)
    const userId = staffOf(room)
    // Does nothing if the staff member has read everything already; the event below goes out all
    // the same.
    markRead(room, userId, newest._id)
    const ids = isGroup(room) ? {groupId: room.groupId} : {contactId: patientOf(room)}
    tell(clinic.chatServer.to(roomKey(room)), 'markAsRead', {userId, _id: newest._id, ...ids})
    return c.body(null, 204)
  })
  // {isHere}
  desk.post('/rooms/:key/presence', async c => {
    // Presence belongs to the person, so it changes for all the rooms that they are in.
    setPresence(clinic, staffOf(c.get('room')), (await c.req.json()).isHere)
    return c.body(null, 204)
  })
  // `CallOrder`
  desk.post('/rooms/:key/call', async c => {
    // The patient goes before the doctor. Both are plain numbers, so the type checker wouldn't
    // notice a swap.
    orderCall(clinic, patientOf(c.get('room')), staffOf(c.get('room')), await c.req.json())
    return c.body(null, 204)
  })
  return desk
}

/**
 * Prepares what keepMessage takes: bytes become a stored file there, while a string stays the
 * content. A kind that isn't known here ends up as plain text.
 */
async function makeContent(clinic: Clinic, room: ChatRoom, kind: string, text: string) {
  if (kind === 'photo') {
    const content = await toPng(clinicPhoto(1, room.messages.length), 1200)
    return {messageType: 'image' as const, content, width: 1200, height: 800}
  }
  if (kind === 'pdf' || kind === 'video') {
    const [fileName, content] =
      kind === 'pdf'
        ? ['Заключение врача.pdf', await drawLetter(clinic, room)]
        : ['breathing.webm', await readFile(path.join(__dirname, '../data/breathing.webm'))]
    const messageType = kind === 'pdf' ? ('file' as const) : ('video' as const)
    // keepFile builds the stored name from `fileName` and `size` and derives the type from
    // `fileName`; without it the file would count as a JPEG.
    return {messageType, content, fileName, size: content.length}
  }
  if (kind === 'notice') {
    // The text is wrapped in JSON, under `message`, because the content itself has to be a string.
    return {messageType: 'notify' as const, content: JSON.stringify({message: text})}
  }
  return {messageType: 'text' as const, content: text}
}

async function drawLetter(clinic: Clinic, room: ChatRoom) {
  const patient = clinic.accounts.find(account => room.members.includes(userIdOf(account)))?.holder
  // The letter is about the patient's first record. Without one the request ends in 404 and no
  // message is written, since the content is made before writeAs runs.
  const record = patient?.records[0]
  if (!patient || !record) throw new Refusal(404, 'notFound')
  const file = {id: 0, name: '', extension: '.pdf'}
  return (await drawDocument(patient, record, file)).data
}

/*
 * Runs the live side of the chat over Socket.IO. Each connection is matched with a session, joins
 * the room of its user and gets its listeners. Its events wait in a queue of their own, where a
 * rule of the desk may delay or drop them, before they change the rooms and are told to the other
 * sockets. The staff's side comes in through writeAs and setPresence, which change the same state
 * and send the same kinds of events.
 */
import type {Server as HttpServer} from 'node:http'
import {Server} from 'socket.io'
import type {AppEvents, OutgoingChatMessage, RoomIds, ServerNews, SocketAnswer} from '@/chat/wire'
import type {Clinic} from '../clinic'
import type {ChatRule} from '../deskState'
import {MINUTE} from '../time'
import type {ChatRoom, ChatServer, ChatSocket} from './records'
import {
  findRoom,
  isGroup,
  keepMessage,
  markRead,
  otherMember,
  roomKey,
  toChatData,
  toUser,
  userIdOf,
} from './rooms'

export const CHAT_PATH = '/chat'

/** A photo or a document comes in one event. */
const BIGGEST_EVENT = 50_000_000
/** The app's answers to the heartbeat wait behind the file that it sends: minutes on a slow connection. */
const LONGEST_SILENCE = 5 * MINUTE

/**
 * Made without an HTTP server, so the clinic can hold it before openChatServer attaches it to one.
 */
export const createChatServer = (): ChatServer => new Server()

/** The chat's socket server. It shares the address of the clinic's server. */
export function openChatServer(clinic: Clinic, server: HttpServer) {
  clinic.chatServer.attach(server, {
    path: `${CHAT_PATH}/socket.io`,
    cors: {origin: '*'},
    maxHttpBufferSize: BIGGEST_EVENT,
    pingTimeout: LONGEST_SILENCE,
    // Connections are turned away until this time has passed; the desk sets it when it cuts the
    // chat.
    allowRequest: (_request, answer) => answer(null, clinic.desk.chatIsBackAt <= Date.now()),
  })
  clinic.chatServer.on('connection', socket => welcome(clinic, socket))
}

/**
 * Sockets and rooms of sockets both fit, since `tell` needs nothing but `emit`.
 */
type Listeners = {emit: (...details: never[]) => unknown}

/** Tells a socket or a room of sockets: `clinic.chatServer.to(toUser(id))`, or `.to(roomKey(room))`. */
export const tell = <Event extends keyof ServerNews>(
  listeners: Listeners,
  event: Event,
  data: ServerNews[Event],
) => listeners.emit(event as never, {data} as never)

const wait = (milliseconds = 0) => new Promise(resolve => setTimeout(resolve, milliseconds))

/** Breaks the connection, as a lost network does: the app will reconnect by itself. */
export const cutConnection = (socket: ChatSocket) => socket.conn.close()

function welcome(clinic: Clinic, socket: ChatSocket) {
  const token = socket.handshake.headers.authorization?.replace(/^Bearer /, '')
  const session = clinic.sessions.find(({authToken}) => authToken === token)
  // A missing session isn't 'everything' either, so it ends here too. The app is told before the
  // connection closes, which lets it tell this case from a lost network.
  if (session?.opens !== 'everything' || session.expiresAt < Date.now()) {
    tell(socket, 'unauthorized', null)
    socket.disconnect(true)
    return
  }
  const {account, appCode} = session
  const userId = userIdOf(account)
  const {info} = account.holder
  // Reaches all the patient's devices at once, and findUser takes the room's existence as the sign
  // that they are online.
  socket.join(toUser(userId))

  /** Events arrive one after the other: what is slow holds up those behind it. */
  let queue: Promise<unknown> = Promise.resolve()
  const on = <Event extends keyof AppEvents>(
    event: Event,
    handle: (payload: Parameters<AppEvents[Event]>[0], travel: Travel) => void,
  ) => {
    const arrive = (payload: never, answer?: Travel['answer']) => {
      // Taken on arrival and not when the queue gets to the event, so a rule's `times` runs down
      // in the order of arrival.
      const rule = takeChatRule(clinic, event)
      // The catch at the end of the chain reports an error to the app, if it wants an answer, and
      // keeps the queue going: without it one failed event would block all later ones.
      queue = queue
        .then(() => wait(rule?.delay))
        .then(() => {
          // An event that isn't heard is still logged, with status 0, but its handler doesn't run.
          const isHeard = rule?.way !== 'lost' && rule?.way !== 'cutBefore'
          keepChatLog(clinic, event, payload, info.phone || info.email, isHeard)
          if (rule?.way === 'cutBefore') cutConnection(socket)
          if (isHeard) handle(payload, {rule, answer})
        })
        .catch(error => answer?.({error: String(error)}))
    }
    socket.on(event, arrive as never)
  }

  const roomOf = (ids: RoomIds) => {
    const room = findRoom(clinic, userId, ids)
    // Thrown inside the queue, so it reaches the app as the answer's `error`.
    if (!room) throw new Error('There is no such room')
    return room
  }
  const takeMessage = (message: OutgoingChatMessage, travel: Travel) =>
    passOn(clinic, socket, userId, roomOf(message), message, travel)

  on('chatData', () => tell(socket, 'chatData', toChatData(clinic, account, appCode)))
  // Until a socket has joined, it misses what is told to the room, and passOn sends it no echo.
  on('joinGroupSocket', ids => socket.join(roomKey(roomOf(ids))))
  on('joinPrivateSocket', ids => socket.join(roomKey(roomOf(ids))))
  on('groupMessage', takeMessage)
  on('privateMessage', takeMessage)
  on('markAsRead', message => {
    const room = roomOf(message)
    markRead(room, userId, message._id)
    tell(clinic.chatServer.to(roomKey(room)), 'markAsRead', {...message, userId})
  })
  on('revokeMessage', message => {
    const room = roomOf(message)
    const own = room.messages.find(({_id}) => _id === message._id)
    // An unknown message and one that somebody else wrote are passed over without an answer.
    if (own?.userId !== userId) return
    own.isRevoke = true
    tell(clinic.chatServer.to(roomKey(room)), 'revokeMessage', {_id: own._id})
  })
}

type Travel = {rule?: ChatRule; answer?: (answer?: SocketAnswer) => void}

/** Keeps the message and tells everybody; the desk decides what of this its sender hears. */
async function passOn(
  clinic: Clinic,
  socket: ChatSocket,
  userId: number,
  room: ChatRoom,
  message: OutgoingChatMessage,
  {rule = {} as ChatRule, answer}: Travel,
) {
  // Comes before the message is kept, so a refused one leaves no trace in the room.
  if (rule.answer === 'refused') return answer?.(false)
  const kept = keepMessage(clinic, room, userId, message)
  const event = isGroup(room) ? 'groupMessage' : 'privateMessage'
  // `socket.to` leaves out the sender, whose own copy goes through toSender below.
  tell(socket.to(roomKey(room)), event, kept)
  // The message is kept and the others have it, but its sender gets neither answer nor echo and
  // can't know that it arrived.
  if (rule.way === 'cutAfter') return cutConnection(socket)

  const {answer: answerRule, echo} = rule
  const toSender = () => {
    // Looked up when the echo is due: a socket that has closed in the meantime is no longer in the
    // room.
    if (socket.rooms.has(roomKey(room))) tell(socket, event, kept)
  }
  // A number is a delay in milliseconds; without a value the answer goes out with no added delay.
  if (answerRule !== 'none') wait(answerRule).then(() => answer?.({success: true}))
  // 'twice' sends one echo now and a second one after 100 milliseconds.
  if (echo !== 'none') wait(echo === 'twice' ? 0 : echo).then(toSender)
  if (echo === 'twice') wait(100).then(toSender)
}

function takeChatRule({desk}: Clinic, event: string) {
  // The rule that was added first wins, and '*' fits each event.
  const rule = desk.chatRules.find(({event: wanted}) => wanted === event || wanted === '*')
  // With times 2, the first event lowers it to 1 and the second to 0, which removes the rule but
  // still applies it to that event. A rule without `times` stays.
  if (rule?.times && --rule.times === 0) {
    desk.chatRules = desk.chatRules.filter(other => other !== rule)
  }
  return rule
}

/** Adds an event of the chat to the desk's log of requests. */
function keepChatLog(
  {desk}: Clinic,
  event: string,
  payload: object | null | undefined,
  login: string | undefined,
  isHeard: boolean,
) {
  // Bytes are logged by their number, so a photo shows up as '3000000 bytes'.
  const entries = Object.entries(payload ?? {}).map(([name, value]) => [
    name,
    value instanceof Uint8Array ? `${value.length} bytes` : value,
  ])
  desk.log.push({
    time: new Date().toISOString(),
    method: 'CHAT',
    path: event,
    query: {},
    login,
    body: payload ? Object.fromEntries(entries) : undefined,
    status: isHeard ? 200 : 0,
    milliseconds: 0,
  })
}

/** Writes for somebody of the staff. */
export function writeAs(
  clinic: Clinic,
  room: ChatRoom,
  userId: number,
  message: Parameters<typeof keepMessage>[3],
) {
  const kept = keepMessage(clinic, room, userId, message)
  // Whoever writes has read what came before. It needs the id of the kept message, so it can't
  // come first.
  markRead(room, userId, kept._id)
  tell(clinic.chatServer.to(roomKey(room)), isGroup(room) ? 'groupMessage' : 'privateMessage', kept)
  return kept
}

/** Somebody of the staff comes online or goes offline. */
export function setPresence(clinic: Clinic, userId: number, isHere: boolean) {
  if (isHere) clinic.chat.away.delete(userId)
  else clinic.chat.away.add(userId)
  // Tells the patient's devices directly, whether or not they have joined the chat's own room.
  for (const room of clinic.chat.rooms.filter(({members}) => members.includes(userId))) {
    tell(
      clinic.chatServer.to(toUser(otherMember(room, userId))),
      isHere ? 'userOnline' : 'userOffline',
      userId,
    )
  }
}

import type {DefaultEventsMap, Server, Socket} from 'socket.io'
import type {AppEvents, ServerEvents, WireMessage} from '@/chat/wire'
import type {Call} from './calls'

export type ChatRoom = {
  /** only groups have one */
  groupId?: number
  name?: string
  /** user ids; in a private chat the patient comes first */
  members: number[]
  /** oldest first */
  messages: WireMessage[]
  /** how many messages each member has seen */
  seen: Map<number, number>
}

export type ChatFile = {type: string; read: () => Promise<Uint8Array<ArrayBuffer>>}

export type Chat = {
  rooms: ChatRoom[]
  /** by their decoded names */
  files: Map<string, ChatFile>
  /** staff who aren't at their desk */
  away: Set<number>
  /** calls that go on, by the patient's user id */
  calls: Map<number, Call>
}

type SocketData = {userId: number; appCode: string}
export type ChatServer = Server<AppEvents, ServerEvents, DefaultEventsMap, SocketData>
export type ChatSocket = Socket<AppEvents, ServerEvents, DefaultEventsMap, SocketData>

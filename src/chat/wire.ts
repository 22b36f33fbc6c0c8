/** What the app and the chat server say to each other. The mock server's side is typed by the same file. */

/** The clinic's operators; other roles make no difference to the app. */
export const Role = {Operator: 'operator'} as const

export type MessageType = 'text' | 'notify' | 'image' | 'video' | 'file' | 'video_conference'

/** Pictures, films and documents travel inside the message. */
export const FILE_MESSAGES: readonly (MessageType | undefined)[] = ['image', 'video', 'file']

export interface WireUser {
  userId: number
  username: string
  /** a path on the chat server */
  avatar: string
  /** 1 while the user is connected */
  online?: 0 | 1
  role?: string
}

export interface WireMember extends WireUser {
  isManager?: 0 | 1
}

export interface WireMessage {
  _id: string
  /** the id under which the sender's device knows it */
  _internalId?: string
  /** who wrote it */
  userId: number
  user?: Pick<WireUser, 'userId' | 'username' | 'avatar'>
  /**
   * - notify: JSON {message}, or the plain notice
   * - image: "(date)$(user id)$(width)$(height)", lies under /static/image/
   * - file: "(date)$(user id)$(size)$(name, percent-encoded)", lies under /static/file/
   * - video: a name, lies under /static/file/
   * - video_conference: JSON {visitId, name}, lies under /static/conf/(visitId)/
   */
  content: string
  messageType?: MessageType
  /** 0: the server has it, 1: it has been read */
  status?: 0 | 1
  cdate: string
  /** only messages of a group have this field at all */
  groupId?: number
  /** whom a private message is for */
  contactId?: number
  isRevoke?: boolean
}

interface WireRoom {
  /** the newest ones */
  messages?: WireMessage[] | null
  unreadCount?: number
  /** how many messages the server has */
  totalCount?: number
}

export interface WireGroup extends WireRoom {
  groupId: number
  name: string
  notice?: string
  members?: WireMember[]
}

export interface WireContact extends WireRoom, WireUser {
  /** the doctor behind this user, as the clinic's own server knows them; null when it doesn't */
  medecinsId?: number | null
  clinicId?: number | null
}

/** The call of a video consultation. */
export interface ConferenceData {
  id: number
  /** who began it */
  userId: number
  contactId: number
  serverAddress?: string
  /** the login at the video server */
  user?: string
  password?: string
  finishDate?: string
  /** milliseconds left when the server sent this */
  remainingDuration?: number | null
}

export interface ChatDataPayload {
  user: WireUser
  groupData?: WireGroup[] | null
  contactData?: WireContact[] | null
  userData?: WireUser[] | null
  operatorData?: WireUser[] | null
  conferenceData?: ConferenceData | null
}

/** One of the two names the room: a group, or the other person of a private chat. */
export interface RoomIds {
  groupId?: number
  contactId?: number
}

export interface OutgoingChatMessage extends RoomIds {
  _id: string
  _internalId: string
  cdate: string
  createdAt: Date | string
  userId: number
  user: {_id: number}
  messageType: MessageType
  /** the text, or a file's bytes */
  content: string | Uint8Array
  text?: string
  image?: string
  video?: string
  localFileUri?: string
  width?: number
  height?: number
  fileName?: string
  size?: number
}

/** Refused when it is false or says so; any other answer, even none at all, is a yes. */
export type SocketAnswer = false | {success?: boolean; error?: string} | null | undefined

type TimeLeft = {timeToEnd: number; minutes: number; seconds: number}
type Joining = {group: {groupId: number}; user: WireUser}

/** What the server tells, by event. */
export interface ServerNews {
  chatData: ChatDataPayload
  groupMessage: WireMessage
  privateMessage: WireMessage
  typing: {userId: number} & RoomIds
  userOnline: number
  userOffline: number
  /** a user has entered the group's room */
  joinGroupSocket: Joining
  /** a user has become a member */
  joinGroup: Joining
  addGroup: WireGroup
  addContact: WireContact
  deleteGroup: {groupId: number; userId: number}
  deleteContact: {userId: number}
  updateGroupInfo: {groupId: number; name: string; notice: string}
  updateUserInfo: Pick<WireUser, 'userId' | 'username' | 'avatar'>
  setActiveRoom: RoomIds & {ifNotExists?: boolean}
  revokeMessage: {_id: string}
  /** `userId` is who has read */
  markAsRead: {userId: number; _id: string} & RoomIds
  startConference: ConferenceData
  setConference: ConferenceData
  pauseConference: ConferenceData
  resumeConference: ConferenceData
  stopConference: ConferenceData
  conferenceTimer: TimeLeft
  conferencePauseTimer: TimeLeft
  conferenceDeleteTimer: null
  /** the token is worth nothing any more */
  unauthorized: null
}

export interface SocketEnvelope<Data = unknown> {
  /** Anything but nothing or 0 is an error, and `msg` tells it to the user. */
  code?: number | string
  msg?: string
  data: Data
}

export type ServerEvents = {
  [Name in keyof ServerNews]: (envelope: SocketEnvelope<ServerNews[Name]>) => void
}

type SendMessage = (message: OutgoingChatMessage, answer: (answer?: SocketAnswer) => void) => void

/** What the app tells the server. */
export interface AppEvents {
  /** asks for the event of the same name */
  chatData: (nothing?: null) => void
  joinGroupSocket: (room: {groupId: number}) => void
  joinPrivateSocket: (room: {contactId: number}) => void
  groupMessage: SendMessage
  privateMessage: SendMessage
  /** up to this message */
  markAsRead: (message: {_id: string} & RoomIds) => void
  revokeMessage: (message: {_id: string} & RoomIds) => void
}

/** GET /group/messages; GET /contact/messages answers with the list alone. */
export interface GroupMessagesPage {
  messages?: WireMessage[] | null
  messageArr?: WireMessage[]
  userArr?: WireUser[] | null
}
/** Either read with `search`. */
export type SearchAnswer =
  WireMessage[] | {messages?: WireMessage[]; totalCount?: number; length?: number}

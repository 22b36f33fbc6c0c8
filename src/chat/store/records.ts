import type {
  ConferenceData,
  RoomIds,
  ServerNews,
  WireContact,
  WireGroup,
  WireMember,
  WireMessage,
  WireUser,
} from '../wire'

export const MessageStatus = {sent: 0, read: 1} as const

/** A message as the chat keeps and shows it. A room's messages are ordered newest first. */
export interface ChatMessage extends Omit<WireMessage, 'content' | 'cdate' | 'user'> {
  /** Absent while a file is on its way. */
  content?: string
  cdate?: string
  createdAt: Date
  /** In a message that this device has created, only the `_id` is set. */
  user?: Partial<NonNullable<WireMessage['user']>> & {_id?: number}
  /** It waits for the server, or has failed to reach it. */
  pending?: boolean
  /** one tick */
  sent?: boolean
  /** two ticks: the other person has read it */
  received?: boolean
  /** It may be sent again or given up. */
  isSendError?: boolean
  /** A notice across the room, in no bubble. */
  system?: boolean
  text?: string
  /** Addresses of what the message shows; one of this device is shown through `useFileSource`. */
  image?: string
  video?: string
  document?: string
  /** what it was, while its deletion waits for the server */
  original?: ChatMessage
  /** From the device's copy: the server hasn't sent it since the chat was opened. */
  isOfCopy?: boolean

  /** Only of a file that is sent from this device: */
  uploadProgress?: number
  fileSizeBytes?: number
  localFileUri?: string
  width?: number
  height?: number
  fileName?: string
  size?: number
}

/**
 * What there is to see of a message. `MessageBubble` renders these parts and no others: a new one is named
 * here and rendered there, or its bubble stays empty.
 */
export type ShownContent = {system?: boolean; text?: string} & (
  | {text: string}
  | {image: string}
  | {video: string}
  | {document: string}
)

/** A message of the server, of this device or of its storage, which knows no dates. */
export type RawMessage = Omit<Partial<ChatMessage>, 'createdAt'> & {createdAt?: Date | string}

export interface ChatUser {
  /** 0 while nobody is known */
  userId: number
  username: string
  /** a path on the chat server */
  avatar: string
  langCode: string
}

export type ChatMember = WireMember
export type ChatUserRecord = WireUser & {messages?: never[]}

interface Room {
  messages?: ChatMessage[]
  unreadCount?: number
  totalCount?: number
  /** The server has no older ones than those loaded. */
  noMoreData?: boolean
}
export type ChatGroup = Omit<WireGroup, 'messages'> & Room
export type ChatContact = Omit<WireContact, 'messages'> & Room
export type ChatRoom = ChatGroup | ChatContact

export interface ChatRoomKey {
  type: 'group' | 'contact'
  id: number
}

export const ConferenceStateEnum = {
  INACTIVE: 'INACTIVE',
  ACTIVE: 'ACTIVE',
  PAUSED: 'PAUSED',
  RESUMED: 'RESUMED',
} as const
export type ConferenceState = keyof typeof ConferenceStateEnum

export interface ConferenceTimer {
  /** milliseconds that were left at `receivedAt` */
  timeToEnd: number
  minutes: number | null
  seconds: number | null
  /** by this device's clock */
  receivedAt: number
  paused: boolean
}

export interface ChatConference {
  data: ConferenceData | null
  state: ConferenceState
  timer: ConferenceTimer | null
}

export interface ChatState {
  /** the name that the host knows the token by */
  tokenKey: string
  user: ChatUser
  /** Empty while the server refuses the last one: the connection waits for another. */
  token: string
  activeRoomKey: ChatRoomKey | null
  groupGather: Record<number, ChatGroup>
  /** private rooms by the other person's user id */
  contactGather: Record<number, ChatContact>
  userGather: Record<number, ChatUserRecord>
  operators: ChatUserRecord[]
  conference: ChatConference
  typing: ServerNews['typing'] | null
  /** There are rooms to show, of the server or of the copy on this device. */
  isChatsLoaded: boolean
  /** They are those of the copy: the server hasn't answered yet. */
  isCachedData: boolean
  /** The user can see the chat: only then a message in the open room counts as read. */
  isVisible: boolean
  /** to show once */
  error?: string
  /** the chat server, without a slash at the end */
  baseURLApi: string
  onTokenChange?: (tokenKey: string, token: string) => void
  onTokenClear?: (tokenKey: string) => void
}

export const emptyUser: ChatUser = {userId: 0, username: '', avatar: '', langCode: ''}

export const noConference: ChatConference = {
  data: null,
  state: ConferenceStateEnum.INACTIVE,
  timer: null,
}

export const emptyChatState: ChatState = {
  tokenKey: '',
  user: emptyUser,
  token: '',
  activeRoomKey: null,
  groupGather: {},
  contactGather: {},
  userGather: {},
  operators: [],
  conference: noConference,
  typing: null,
  isChatsLoaded: false,
  isCachedData: false,
  isVisible: true,
  baseURLApi: '',
}

/** A message of one room, by the id that this device gave it. */
export type OwnMessageKey = {_internalId: string} & RoomIds

import {readJson} from '../utils/readJson'
import {FILE_MESSAGES} from '../wire'
import {type ChatMessage, MessageStatus, type RawMessage, type ShownContent} from './records'

const SENT_OR_READ: unknown[] = [MessageStatus.sent, MessageStatus.read, undefined]

/** The form in which the chat keeps a message, with all that is shown of it. */
export function formatMessage(raw: RawMessage, baseAddress: string): ChatMessage {
  const pending = !!(raw.pending || raw.isSendError)
  const {status} = raw
  const message: ChatMessage = {
    ...raw,
    _id: raw._id ?? '',
    userId: raw.userId || raw.user?.userId || 0,
    createdAt: readDate((pending ? raw.createdAt : raw.cdate) ?? raw.createdAt ?? raw.cdate),
    pending,
    sent: !pending && SENT_OR_READ.includes(status),
    received: !pending && status === MessageStatus.read,
    status: status === undefined ? MessageStatus.read : status,
    system: false,
    isRevoke: !!raw.isRevoke,
  }
  if (message.isRevoke) return revoke(message, pending)
  // A file that is on its way shows what lies on this device.
  if (pending && FILE_MESSAGES.includes(message.messageType)) return message
  return {...message, ...formatContent(message, baseAddress)}
}

/** A message without a readable time counts as the oldest, or it would disturb the order of all. */
const readDate = (moment?: Date | string) => new Date(new Date(moment ?? 0).getTime() || 0)

function formatContent(message: ChatMessage, baseAddress: string): ShownContent {
  const content = String(message.content ?? '')
  switch (message.messageType) {
    case 'notify':
      return {
        system: true,
        text: String(readJson<{message?: unknown}>(content)?.message ?? content),
      }
    case 'image':
      return {image: `${baseAddress}/static/image/${content}`, text: ''}
    case 'video':
      return {video: `${baseAddress}/static/file/${content}`, text: ''}
    case 'file':
      return {text: readFileName(content), document: `${baseAddress}/static/file/${content}`}
    case 'video_conference': {
      const {visitId, name} = readJson<{visitId?: number; name?: string}>(content) ?? {}
      if (!name) return {system: true, text: content}
      return {system: true, video: `${baseAddress}/static/conf/${visitId}/${name}`}
    }
    default:
      // Also kinds of messages that the app doesn't know.
      message.messageType satisfies 'text' | undefined
      return {text: content || (message.text ?? '')}
  }
}

/** What is left of a message that its sender has deleted: who wrote where and when, but not what. */
export function revoke(message: ChatMessage, pending: boolean): ChatMessage {
  const {_id, _internalId, userId, user, groupId, contactId} = message
  const {createdAt, cdate, status, sent, received} = message
  const identity = {_id, _internalId, userId, user, groupId, contactId, createdAt, cdate}
  return {...identity, status, sent, received, pending, messageType: 'text', isRevoke: true}
}

/** The decoded name of the file, or the encoded one when it can't be decoded. */
function readFileName(content: string) {
  const name = content.slice(content.lastIndexOf('$') + 1)
  try {
    return decodeURIComponent(name)
  } catch {
    return name
  }
}

/** In place, newest first. */
export const sortMessages = (messages: ChatMessage[]) =>
  messages.sort((a, b) => b.createdAt.getTime() - a.createdAt.getTime())

export const formatMessages = (raw: RawMessage[], baseAddress: string) =>
  sortMessages(raw.map(message => formatMessage(message, baseAddress)))

/** The list with one more message at its place. */
export function insertMessage(messages: ChatMessage[], message: ChatMessage) {
  const older = messages.findIndex(({createdAt}) => createdAt <= message.createdAt)
  const place = older < 0 ? messages.length : older
  return [...messages.slice(0, place), message, ...messages.slice(place)]
}

/** The server doesn't have it, as far as we know. A deleted one waits too, but the server has it. */
export const isUnsent = ({pending, isRevoke, isSendError}: RawMessage) =>
  !!isSendError || (!!pending && !isRevoke)

/** How many of them the server counts. */
export const countOnServer = (messages: RawMessage[]) =>
  messages.reduce((count, message) => count + (isUnsent(message) ? 0 : 1), 0)

type Identity = Pick<RawMessage, '_id' | '_internalId' | 'userId'>

/** The id of the server, and that of the sender's device. */
const keysOf = ({_id, _internalId, userId}: Identity) => [
  ...(_id ? [_id] : []),
  ...(_internalId ? [`${userId} ${_internalId}`] : []),
]

/** Tells which messages a list holds, under whichever id. */
export function createLookup(messages: Identity[]) {
  const known = new Set(messages.flatMap(keysOf))
  return (message: Identity) => keysOf(message).some(key => known.has(key))
}

/** Older messages join the room's own. Both may overlap, since new messages shift the pages. */
export function joinPage(stored: ChatMessage[], page: ChatMessage[]) {
  const isInPage = createLookup(page)
  return sortMessages([...page, ...stored.filter(message => !isInPage(message))])
}

/**
 * The server's newest messages take the place of what is stored. There remain:
 * - own messages that the server doesn't have
 * - those that came while the list was on its way
 * - older ones that were loaded before, unless some may be missing between them and the list, or have been
 *   taken back since the device's copy was made
 */
export function mergeNewest(stored: ChatMessage[], fresh: ChatMessage[]) {
  // The list may be older than a deletion that is on its way.
  const deleted = new Map(stored.filter(({original}) => original).map(gone => [gone._id, gone]))
  const newest = fresh.map(message =>
    message.isRevoke ? message : (deleted.get(message._id) ?? message),
  )
  const isListed = createLookup(newest)
  const first = newest[0]?.createdAt ?? Number.POSITIVE_INFINITY
  const last = newest.at(-1)?.createdAt ?? 0
  const isOutdated = (message: ChatMessage) =>
    message.isOfCopy && message.createdAt <= last && !isListed(message)
  const isJoined =
    stored.some(message => !isUnsent(message) && isListed(message)) && !stored.some(isOutdated)
  const remaining = stored.filter(
    message =>
      !isListed(message) &&
      (isUnsent(message) || message.createdAt >= first || (isJoined && message.createdAt <= last)),
  )
  return {messages: sortMessages([...newest, ...remaining]), isJoined}
}

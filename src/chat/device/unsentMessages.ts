import type {RawMessage} from '../store/records'
import type {RoomIds, WireMessage} from '../wire'
import {chatStorage, readStored} from './storages'
import {dropUnsentFile} from './unsentFiles'

/*
 * Own messages that the server hasn't confirmed, the waiting ones as well as the failed: a record is
 * written before its message is sent, so that none is lost whatever happens in between.
 */

const KEY = 'failed_messages'

export interface FailedMessageRecord extends RoomIds {
  message: RawMessage & {_internalId: string}
  timestamp: number
  /** Until then the last try may still succeed, even if the chat was closed since. */
  onItsWayUntil?: number
}

/** Oldest first. */
export function getFailedMessages(): FailedMessageRecord[] {
  const records = readStored<FailedMessageRecord[]>('unsent', KEY)
  return Array.isArray(records) ? records : []
}

const save = (records: FailedMessageRecord[]) =>
  chatStorage('unsent').set(KEY, JSON.stringify(records))

export function addFailedMessage(message: FailedMessageRecord['message'], ids: RoomIds) {
  const records = getFailedMessages()
  if (records.some(record => record.message._internalId === message._internalId)) return
  save([...records, {message, ...ids, timestamp: Date.now()}])
}

/** False when the message has been given up or sent meanwhile. */
export const updateFailedMessage = (_internalId: string, changes: RawMessage) =>
  changeRecord(_internalId, ({message}) => Object.assign(message, changes))

/** Without a time the last try has failed. */
export const noteTry = (_internalId: string, onItsWayUntil?: number) =>
  changeRecord(_internalId, record => Object.assign(record, {onItsWayUntil}))

function changeRecord(_internalId: string, changeIt: (record: FailedMessageRecord) => void) {
  const records = getFailedMessages()
  const record = records.find(({message}) => message._internalId === _internalId)
  if (!record) return false
  changeIt(record)
  save(records)
  return true
}

export const removeFailedMessage = (_internalId: string) => removeWhere(id => id === _internalId)

/** The server has listed these messages, so they need no more sending. */
export function removeDelivered(listed: WireMessage[]) {
  const known = new Set(listed.map(({_internalId}) => _internalId))
  if (known.size) removeWhere(id => known.has(id))
}

function removeWhere(isOver: (_internalId: string) => boolean) {
  const records = getFailedMessages()
  const over = records.filter(({message}) => isOver(message._internalId))
  if (!over.length) return
  save(records.filter(record => !over.includes(record)))
  for (const {message} of over) if (message.localFileUri) dropUnsentFile(message._internalId)
}

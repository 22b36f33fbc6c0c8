import type {AppInfo, Visit} from '@/api/schema'
import {getVisitTime} from '@/utils/visitTime'

/** With the time at which it was read, by the phone's clock. */
type ReadVisit = Visit & {readAt: number}

/**
 * The present time, also on a phone whose clock is wrong. It is wrong when the clinic says that a consultation
 * is running, and by the phone's clock it isn't. Then the consultation counts as begun when its visit was read.
 */
export function correctClock(now: number, toCome: ReadVisit[]) {
  const begun = toCome.find(({chatInfo, isCancelled}) => chatInfo?.conferenceId && !isCancelled)
  const {readAt = 0} = begun ?? {}
  const {start, end} = getVisitTime(begun)
  const isWrong = start && end && (readAt < Number(start) || readAt >= Number(end))
  return isWrong ? now - readAt + Number(start) : now
}

/** The times of all online visits with this doctor: messages are allowed around each of them. */
export const findTimesWith = (visits: Visit[], doctorUserId: number) =>
  visits
    .filter(visit => visit.isOnlineConsultation && visit.chatInfo?.doctorUserId === doctorUserId)
    .flatMap(visit => {
      const {start, end} = getVisitTime(visit)
      return start && end ? {start: start.valueOf(), end: end.valueOf()} : []
    })

interface OnlineVisit {
  start: number
  end: number
  /** When a running consultation ends. */
  conferenceFinish?: number
}

/** The clinic's rules, in minutes; -1 is for ever. */
type MessageRules = Pick<AppInfo, 'chatMessagesAllowBeforeVisit' | 'chatMessagesAllowAfterVisit'>

const MINUTE = 60_000

/** Whether the clinic takes messages to the doctor of this visit now. */
export function isWithinMessageWindow(
  now: number,
  {start, end, conferenceFinish = 0}: OnlineVisit,
  {chatMessagesAllowBeforeVisit: before = 0, chatMessagesAllowAfterVisit: after = 0}: MessageRules,
) {
  if (conferenceFinish > now) return true
  if (now >= end) return after === -1 || now < end + Math.max(0, after) * MINUTE
  if (now >= start) return true
  return before === -1 || now > start - Math.max(0, before) * MINUTE
}

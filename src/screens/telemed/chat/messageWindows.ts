import type {AppInfo, Visit} from '@/api/schema'
import {getVisitTime} from '@/utils/visitTime'

/** A visit, and when the clinic told of it, by the phone's clock. */
type ToldVisit = Visit & {toldAt: number}

/**
 * Some phones' clocks are wrong. One is, when the clinic tells of a consultation that has begun and isn't
 * over, and by the phone it isn't the time. Then the visit counts as begun when the clinic told.
 */
export function correctClock(now: number, toCome: ToldVisit[]) {
  const begun = toCome.find(({chatInfo, isCancelled}) => chatInfo?.conferenceId && !isCancelled)
  const {toldAt = 0} = begun ?? {}
  const {start, end} = getVisitTime(begun)
  const isWrong = start && end && (toldAt < Number(start) || toldAt >= Number(end))
  return isWrong ? now - toldAt + Number(start) : now
}

/**
 * The times of the online visits with this doctor. Each has its window: the next one doesn't close that
 * of the last.
 */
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

import type {Visit} from '@/api/schema'
import {getVisitTime} from '@/utils/visitTime'

/** The patient's visit with this doctor that counts now: the running one, else the next, else the last. */
export function findRelevantVisit(visits: Visit[], doctorUserId: number, now: number) {
  const timed = visits
    .filter(({chatInfo}) => chatInfo?.doctorUserId === doctorUserId)
    .flatMap(visit => {
      const {start, end} = getVisitTime(visit)
      return start && end ? {start: start.valueOf(), end: end.valueOf()} : []
    })
  return (
    timed.find(({start, end}) => start <= now && now < end) ??
    timed.filter(({start}) => start > now).sort((a, b) => a.start - b.start)[0] ??
    timed.sort((a, b) => b.end - a.end)[0]
  )
}

interface MessageWindow {
  start: number
  end: number
  /** Minutes; -1 is for ever. */
  minutesBefore?: number
  minutesAfter?: number
  /** When a running consultation ends. */
  conferenceFinish?: number
}

const MINUTE = 60_000

/** Whether the clinic takes messages to the doctor of this visit now. */
export function isWithinMessageWindow(
  now: number,
  {start, end, minutesBefore = 0, minutesAfter = 0, conferenceFinish = 0}: MessageWindow,
) {
  if (conferenceFinish > now) return true
  if (now >= end) return minutesAfter === -1 || now < end + Math.max(0, minutesAfter) * MINUTE
  if (now >= start) return true
  return minutesBefore === -1 || now > start - Math.max(0, minutesBefore) * MINUTE
}

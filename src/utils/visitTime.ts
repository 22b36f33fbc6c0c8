import type {Dayjs} from 'dayjs'
import type {Visit} from '@/api/schema'
import {parseDate} from './parseDate'

export interface VisitTime {
  start: Dayjs | null
  end: Dayjs | null
}

/**
 * When a visit begins and ends. The clinic also tells its own wall-clock time, which a phone in
 * another time zone would read as another moment, so that counts only where the exact one is missing.
 */
export const getVisitTime = (visit?: Visit): VisitTime => ({
  start: parseDate(visit?.startDateTimeUTCZ || visit?.startDateTime),
  end: parseDate(visit?.endDateTimeUTCZ || visit?.endDateTime),
})

/** The visit's beginning by the clinic's wall clock, as it was booked. */
export const getClinicStart = (visit?: Visit) =>
  parseDate(visit?.startDateTime || visit?.startDateTimeUTCZ)

/**
 * The same moment by another clock, the clinic's or the phone's, with the date if that differs. Nothing
 * where both clocks agree, as they do for most patients.
 */
export function readOtherClock(shown: Dayjs | null, other: Dayjs | null, locale: string) {
  if (!shown || !other || other.isSame(shown, 'minute')) return undefined
  return other.locale(locale).format(other.isSame(shown, 'day') ? 'HH:mm' : 'D MMMM, HH:mm')
}

/** Reads a time by the clinic's wall clock. The visit's two start times tell how far the phone's is off. */
export function readClinicClock(text?: string, visit?: Visit) {
  const difference = getVisitTime(visit).start?.diff(getClinicStart(visit)) ?? 0
  return parseDate(text)?.add(difference)
}

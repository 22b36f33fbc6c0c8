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

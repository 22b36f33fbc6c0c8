import dayjs, {type Dayjs} from 'dayjs'
import customParseFormat from 'dayjs/plugin/customParseFormat'
import {TIME_DIFF} from '@/config/constants'
import type {Translate} from '@/i18n'

dayjs.extend(customParseFormat)

/** How the server writes days and moments: the clinic's wall clock, without a zone. */
export const DTO_DATE_FORMAT = 'YYYYMMDD'
export const DTO_DATE_TIME_FORMAT = 'YYYYMMDDHHmmss'

/** "5 March", with the year when it isn't this one. A screen gives the date in its own `locale`. */
export const formatDisplayDate = (date: Dayjs) =>
  date.format(date.isSame(dayjs(), 'year') ? 'D MMMM' : 'D MMMM YYYY')

/** "today", "yesterday" or "5.03". */
export function formatRelativeDate(date: Dayjs, t: Translate) {
  const today = dayjs()
  if (date.isSame(today, 'day')) return t('DateTime.today')
  if (date.isSame(today.subtract(1, 'day'), 'day')) return t('DateTime.yesterday')
  return date.format('D.MM')
}

/** A birth date as typed, "DD.MM.YYYY", for the server. */
export const formatInputDateToApiFormat = (text: string) =>
  dayjs(text, 'DD.MM.YYYY').format(DTO_DATE_FORMAT)

/** @spare Where the second moment lies as seen from the first; less than 24 hours apart is the present. */
export function getDayDiffRelative(first: Dayjs, second: Dayjs) {
  const days = second.diff(first, 'day')
  if (days === 0) return TIME_DIFF.PRESENT
  return days > 0 ? TIME_DIFF.FUTURE : TIME_DIFF.PAST
}

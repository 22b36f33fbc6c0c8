import dayjs, {type Dayjs} from 'dayjs'
import {getMonday, getWeeks, toDay} from '@/utils/days'

export type CalendarType = 'month' | 'week'

const MONTHS_AHEAD = 12

/** Nothing later can be chosen: the Monday of the week in which the thirteenth month begins. */
const getMaxDate = (today: Dayjs) =>
  getMonday(toDay(today.startOf('month').add(MONTHS_AHEAD, 'month')))

/** The first page, and the number of the last one. */
export function getWindow(type: CalendarType, today: Dayjs) {
  const isWeek = type === 'week'
  const origin = isWeek ? dayjs(getMonday(toDay(today))) : today.startOf('month')
  const lastPage = isWeek ? dayjs(getMaxDate(today)).diff(origin, 'week') : MONTHS_AHEAD
  return {origin, lastPage}
}

/** The page with this day, or the nearest one; without a day that of today. */
export function getPageOf(type: CalendarType, origin: Dayjs, lastPage: number, day?: string) {
  const start = day && (type === 'week' ? dayjs(getMonday(day)) : dayjs(day).startOf('month'))
  return Math.min(Math.max(start ? start.diff(origin, type) : 0, 0), lastPage)
}

const WEEKS_OF_MONTH_PAGE = 6

export function getPageWeeks(type: CalendarType, origin: Dayjs, page: number) {
  const start = origin.add(page, type)
  const weeks = getWeeks(toDay(start), type === 'week' ? 1 : WEEKS_OF_MONTH_PAGE)
  return weeks.map(week =>
    week.map(day => ({day, isCurrentMonth: type === 'week' || dayjs(day).isSame(start, 'month')})),
  )
}

export function isDisabled(day: string, today = dayjs()) {
  return day < toDay(today) || day > getMaxDate(today)
}

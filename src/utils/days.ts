import dayjs, {type Dayjs} from 'dayjs'
import isoWeek from 'dayjs/plugin/isoWeek'

dayjs.extend(isoWeek)

/** How a day is written between screens: "2030-05-01". */
const DAY_FORMAT = 'YYYY-MM-DD'

export const toDay = (date: Dayjs) => date.format(DAY_FORMAT)

export const addDays = (day: string, count: number) => toDay(dayjs(day).add(count, 'day'))

/** As the server writes it. */
export const toWireDay = (day: string) => dayjs(day).format('YYYYMMDD')

export const getMonday = (day: string) => toDay(dayjs(day).startOf('isoWeek'))

const getDaysFrom = (day: string, count: number) =>
  Array.from({length: count}, (_, index) => addDays(day, index))

export const getWeek = (monday: string) => getDaysFrom(monday, 7)

export const getMonthDates = (day: string) =>
  getDaysFrom(toDay(dayjs(day).startOf('month')), dayjs(day).daysInMonth())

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

export const getWeek = (monday: string) =>
  Array.from({length: 7}, (_, index) => addDays(monday, index))

/** Whole weeks, beginning with the one of the day. */
export const getWeeks = (day: string, count: number) =>
  Array.from({length: count}, (_, index) => getWeek(addDays(getMonday(day), 7 * index)))

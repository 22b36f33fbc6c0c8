import dayjs from 'dayjs'

export const MINUTE = 60_000
export const HOUR = 60 * MINUTE
export const DAY = 24 * HOUR

/** "YYYYMMDD" */
export const toDay = (date: Date) => dayjs(date).format('YYYYMMDD')
/** "YYYYMMDDHHmmss", by the clinic's wall clock, which is this machine's */
export const toMoment = (date: Date) => dayjs(date).format('YYYYMMDDHHmmss')

/** Reads both wire formats; nothing for a text that is no date. */
export function fromWire(text = ''): Date | undefined {
  if (!/^\d{8}(\d{6})?$/.test(text)) return undefined
  const part = (start: number, end: number) => Number(text.slice(start, end))
  const [year, month, day] = [part(0, 4), part(4, 6), part(6, 8)]
  return new Date(year, month - 1, day, part(8, 10), part(10, 12), part(12, 14))
}

export const addMinutes = (date: Date, minutes: number) =>
  new Date(date.getTime() + minutes * MINUTE)

/** A day from today, at the given hour: `dayFromNow(-3, 14.5)` was three days ago at 14:30. */
export const dayFromNow = (days: number, hour = 0) =>
  dayjs()
    .startOf('day')
    .add(days, 'day')
    .add(hour * 60, 'minute')
    .toDate()

/** "24 декабря в 10:30", for notifications */
export const inWords = (date: Date) =>
  date.toLocaleString('ru', {day: 'numeric', month: 'long', hour: '2-digit', minute: '2-digit'})

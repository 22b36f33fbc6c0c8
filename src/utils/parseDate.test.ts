import dayjs from 'dayjs'
import {parseDate} from './parseDate'

test.each([
  ['20300502093015', new Date(2030, 4, 2, 9, 30, 15)],
  ['2030-05-02', new Date(2030, 4, 2)],
  ['2030-05-02T09:30:00+03:00', new Date(Date.UTC(2030, 4, 2, 6, 30))],
  ['2030-05-02T09:30', new Date(2030, 4, 2, 9, 30)],
])('%s is read as %s', (text, date) => {
  expect(parseDate(text)?.toDate()).toEqual(date)
})

test('no value is no date, an unreadable one is an invalid date', () => {
  expect([parseDate(null), parseDate(''), parseDate(undefined)]).toEqual([null, null, null])
  expect(parseDate('soon')?.isValid()).toBe(false)
  expect(parseDate('20301399000000')?.isValid()).toBe(false)
})

test('a date object is copied', () => {
  const date = dayjs()
  expect(parseDate(date)).not.toBe(date)
  expect(parseDate(date)?.isSame(date)).toBe(true)
})

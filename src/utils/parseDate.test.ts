import dayjs from 'dayjs'
import {parseDate} from './parseDate'

test.each([
  ['20300502093015', new Date(2030, 4, 2, 9, 30, 15)],
  ['20300502', new Date(2030, 4, 2)],
  ['2030-05-02', new Date(2030, 4, 2)],
  // The clocks went forward at that midnight.
  ['19810401000000', new Date(1981, 3, 1, 1)],
  ['2030-05-02T09:30:00+03:00', new Date(Date.UTC(2030, 4, 2, 6, 30))],
  ['2030-05-02T09:30', new Date(2030, 4, 2, 9, 30)],
])('%s is read as %s', (text, date) => {
  expect(parseDate(text)?.toDate()).toEqual(date)
})

test.each([null, undefined, '', 'soon', '20301399000000'])('%p is no date', value => {
  expect(parseDate(value)).toBeNull()
})

test('a date object is copied', () => {
  const date = dayjs()
  expect(parseDate(date)).not.toBe(date)
  expect(parseDate(date)?.isSame(date)).toBe(true)
})

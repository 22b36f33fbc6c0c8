import dayjs from 'dayjs'
import {TIME_DIFF} from '@/config/constants'
import type {Translate} from '@/i18n'
import {formatDisplayDate, formatRelativeDate, getDayDiffRelative} from './dates'

const keyOf: Translate = (key: string) => key

beforeEach(() => {
  jest.useFakeTimers({now: new Date('2030-03-06T12:00')})
})
afterEach(() => {
  jest.useRealTimers()
})

test.each([
  ['2030-03-06T00:10', 'DateTime.today', '6 March'],
  ['2030-03-05T23:50', 'DateTime.yesterday', '5 March'],
  ['2030-03-04T23:50', '4.03', '4 March'],
  ['2029-03-05T10:00', '5.03', '5 March 2029'],
])('%s is shown as "%s" in a list and as "%s" elsewhere', (moment, relative, display) => {
  expect(formatRelativeDate(dayjs(moment), keyOf)).toBe(relative)
  expect(formatDisplayDate(dayjs(moment))).toBe(display)
})

test.each([
  [23, TIME_DIFF.PRESENT],
  [25, TIME_DIFF.FUTURE],
  [-23, TIME_DIFF.PRESENT],
  [-25, TIME_DIFF.PAST],
])('%d hours later is %d', (hours, difference) => {
  expect(getDayDiffRelative(dayjs(), dayjs().add(hours, 'hour'))).toBe(difference)
})

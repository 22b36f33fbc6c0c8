/*
 * Checks the calendar's page arithmetic against a fixed today, a Wednesday afternoon, so the
 * results don't depend on when the tests run.
 */
import dayjs from 'dayjs'
import {getPageOf, getPageWeeks, getWindow, isDisabled} from './pages'

const today = dayjs('2026-01-14T15:00')

test('months reach a year ahead, weeks to the last day that can be chosen', () => {
  const month = getWindow('month', today)
  const days = getPageWeeks('month', month.origin, 0).flat()
  // 1 January 2026 is a Thursday, so the first of the six weeks begins on 29 December, and the 42
  // days end on 8 February.
  expect([month.lastPage, days[0]?.day, days.at(-1)?.day]).toEqual([12, '2025-12-29', '2026-02-08'])
  expect(days.filter(({isCurrentMonth}) => isCurrentMonth)).toHaveLength(31)

  const week = getWindow('week', today)
  expect(getPageWeeks('week', week.origin, week.lastPage)[0]?.[0]?.day).toBe('2026-12-28')
})

test.each([
  ['2026-01-13', true],
  ['2026-01-14', false],
  ['2026-12-28', false],
  ['2026-12-29', true],
])('%s is out of reach: %s', (day, isOut) => expect(isDisabled(day, today)).toBe(isOut))

test('a chosen day is on the page that opens, or on the nearest', () => {
  const {origin, lastPage} = getWindow('month', today)
  const find = (day?: string) => getPageOf('month', origin, lastPage, day)
  // January is page 0 and March page 2; days outside the window are held to its ends, 0 and 12.
  expect([find(), find('2026-03-31'), find('2025-01-01'), find('2030-01-01')]).toEqual([
    0, 2, 0, 12,
  ])
})

import {act, fireEvent, screen, waitFor} from '@testing-library/react'
import {useState} from 'react'
import {queryClient} from '@/api'
import type {AppInfo} from '@/api/schema'
import {storage} from '@/storage/storage'
import {showInApp} from '../../../../tests/unit/renderInApp'
import {scriptPaths} from '../../../../tests/unit/scriptedServer'
import {VisitCalendar, type VisitCalendarProps} from './VisitCalendar'

// A Wednesday.
const TODAY = '2030-05-08'

function Booking({date, ...props}: Partial<VisitCalendarProps> & {date: string}) {
  const [chosen, setChosen] = useState(date)
  return <VisitCalendar doctorId={3} {...props} date={chosen} onDateChange={setChosen} />
}

async function open(
  date: string,
  props: Partial<VisitCalendarProps> = {},
  {
    appInfo = {},
    freeDays = ['20300508', '20300510'],
  }: {appInfo?: AppInfo; freeDays?: string[]} = {},
) {
  const requests = scriptPaths({'/appInfo': appInfo, '/planning/doctorFreeDates': freeDays})
  showInApp(<Booking date={date} {...props} />)
  await waitFor(() => expect(queryClient.isFetching()).toBe(0))
  return requests.filter(({path}) => path.startsWith('/planning')).map(({path}) => path)
}

const button = (name: string) => screen.getByRole('button', {name})
const press = (name: string) => act(async () => void fireEvent.click(button(name)))
const chosenDay = () => document.querySelector('[aria-pressed=true]')?.getAttribute('aria-label')
const isOff = (name: string) => button(name).getAttribute('aria-disabled') === 'true'

beforeEach(() => {
  jest.useFakeTimers({now: new Date(`${TODAY}T12:00`), advanceTimers: true})
  storage.set('app_language_code', 'en')
  queryClient.clear()
})
afterEach(() => jest.useRealTimers())

test('a Sunday belongs to the week before it; the neighbouring weeks are read along', async () => {
  const [request] = await open('2030-05-12')
  expect(request).toContain('dateFrom=20300429')
  expect(request).toContain('dateTo=20300520')
})

test('the arrows lead to Mondays, and back to today', async () => {
  await open(TODAY)
  expect(isOff('29 April – 5 May')).toBe(true)
  await press('13 May – 19 May')
  expect(chosenDay()).toBe('13 May, Monday')
  await press('6 May – 12 May')
  expect(chosenDay()).toBe('8 May, Wednesday')
})

test('at midnight the day that ends can no longer be chosen', async () => {
  await open('2030-05-09')
  expect(isOff('8 May, Wednesday')).toBe(false)
  await act(async () => void jest.advanceTimersByTime(12 * 3600 * 1000))
  expect(isOff('8 May, Wednesday')).toBe(true)
})

test('nobody gets past the last day that the clinic keeps ready', async () => {
  const appInfo = {useTimeSlotsCache: true, timeSlotsCacheDepth: 7}
  await open('2030-05-13', {}, {appInfo})
  expect(isOff('20 May – 26 May')).toBe(true)
  expect([isOff('15 May, Wednesday'), isOff('16 May, Thursday')]).toEqual([false, true])
})

test.each([
  {withTimeSlotsOnly: false, isTakenDayOff: false},
  {withTimeSlotsOnly: true, isTakenDayOff: true},
])('a day without free time, $withTimeSlotsOnly', async ({withTimeSlotsOnly, isTakenDayOff}) => {
  await open(TODAY, {withTimeSlotsOnly})
  expect(isOff('7 May, Tuesday')).toBe(true)
  expect(isOff('9 May, Thursday')).toBe(isTakenDayOff)
  expect(isOff('10 May, Friday')).toBe(false)
})

test('the month offers its free days and closes with the choice', async () => {
  await open(TODAY, {}, {freeDays: ['20300510', '20300529']})
  await press('May')
  await waitFor(() => expect(queryClient.isFetching()).toBe(0))
  expect(isOff('30 May, Thursday')).toBe(true)
  await press('29 May, Wednesday')
  expect(chosenDay()).toBe('29 May, Wednesday')
  expect(screen.queryByText('May 2030')).toBeNull()
})

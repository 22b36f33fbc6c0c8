import {act, fireEvent, screen} from '@testing-library/react'
import dayjs from 'dayjs'
import * as deviceCalendar from '@/platform/calendar'
import type {DeviceCalendar} from '@/platform/calendar.types'
import {deleteVisitCalendarEvent, isVisitCalendarEventExists} from '@/storage/visitCalendarEvents'
import {renderInApp} from '../../tests/unit/renderInApp'
import {useAddCalendarEvent} from './useAddCalendarEvent'

jest.mock('@/platform/calendar')
const phone = jest.mocked(deviceCalendar)

const calendar = (id: string, rest: Partial<DeviceCalendar> = {}): DeviceCalendar => ({
  id,
  title: id,
  isVisible: true,
  allowsModifications: true,
  isPrimary: false,
  isLocalAccount: false,
  ...rest,
})

const details = {title: 'Petrova A. S.', startDate: '', endDate: ''}

async function addEvent(visitId?: number) {
  const {result} = renderInApp(useAddCalendarEvent)
  const outcome = await act(() =>
    result.current.addCalendarEvent(details, visitId).then(
      () => 'added',
      (error: Error) => error.message,
    ),
  )
  const alert = await screen.findByRole('alertdialog')
  fireEvent.click(screen.getByRole('button', {name: 'OK'}))
  return {outcome, alert: alert.textContent}
}

beforeEach(() => {
  phone.requestCalendarAccess.mockResolvedValue(true)
  phone.createCalendarEvent.mockResolvedValue('event-1')
})

const local = calendar('local', {isLocalAccount: true})

test.each([
  {calendars: [local, calendar('first'), calendar('main', {isPrimary: true})], chosen: 'main'},
  {calendars: [local, calendar('first'), calendar('second')], chosen: 'first'},
  {calendars: [calendar('holidays', {allowsModifications: false}), local], chosen: 'local'},
])('the event goes to the calendar "$chosen"', async ({calendars, chosen}) => {
  phone.listCalendars.mockResolvedValue(calendars)
  expect((await addEvent()).outcome).toBe('added')
  expect(phone.createCalendarEvent).toHaveBeenLastCalledWith(chosen, details)
})

test('the event of a visit is remembered until it has been deleted', async () => {
  phone.listCalendars.mockResolvedValue([local])
  await addEvent(7)
  expect(isVisitCalendarEventExists(7)).toBe(true)

  phone.deleteCalendarEvent.mockRejectedValueOnce(new Error())
  await deleteVisitCalendarEvent(7)
  expect(isVisitCalendarEventExists(7)).toBe(true)

  await deleteVisitCalendarEvent(7)
  expect(phone.deleteCalendarEvent).toHaveBeenLastCalledWith('event-1')
  expect(isVisitCalendarEventExists(7)).toBe(false)
})

test('a refused permission is told and leaves nothing behind', async () => {
  phone.requestCalendarAccess.mockResolvedValue(false)
  const {outcome, alert} = await addEvent(8)
  expect(alert).toContain(outcome)
  expect(isVisitCalendarEventExists(8)).toBe(false)
})

test('times are sent in UTC', () => {
  const {dateToString} = renderInApp(useAddCalendarEvent).result.current
  expect(dateToString(dayjs('2030-05-02T10:30:00+03:00'))).toBe('2030-05-02T07:30:00.000Z')
})

/*
 * Wraps the phone's calendars in plain functions that take and return ids and simple objects.
 * Access should be requested before the others are called.
 */
import {
  EntityTypes,
  ExpoCalendar,
  ExpoCalendarEvent,
  getCalendarPermissions,
  getCalendars,
  requestCalendarPermissions,
} from 'expo-calendar'
import type {Calendars} from './calendar.types'

export const requestCalendarAccess: Calendars['requestCalendarAccess'] = async () => {
  const current = await getCalendarPermissions()
  // A final refusal, denied with canAskAgain false, skips the request and returns false straight
  // away.
  const mayAsk = current.status === 'undetermined' || current.canAskAgain
  return (mayAsk ? await requestCalendarPermissions() : current).granted
}

export const listCalendars: Calendars['listCalendars'] = async () =>
  (await getCalendars(EntityTypes.EVENT)).map(calendar => ({
    id: calendar.id,
    title: calendar.title,
    isVisible: !!calendar.isVisible,
    allowsModifications: calendar.allowsModifications,
    isPrimary: !!calendar.isPrimary,
    isLocalAccount: !!calendar.source.isLocalAccount,
  }))

export const createCalendarEvent: Calendars['createCalendarEvent'] = async (
  calendarId,
  details,
) => {
  // Events are created through the calendar object, so it is fetched first; a failed lookup
  // rejects the promise and nothing is created.
  const calendar = await ExpoCalendar.get(calendarId)
  return (await calendar.createEvent(details)).id
}

export const deleteCalendarEvent: Calendars['deleteCalendarEvent'] = async eventId => {
  const event = await ExpoCalendarEvent.get(eventId)
  await event.delete()
}

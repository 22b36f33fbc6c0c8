/*
 * Keeps the events as one JSON object in the browser's local storage, keyed by id. Creating and
 * deleting both read the whole object, change it and write it back. Access is always granted, and
 * the one calendar listed is made up.
 */
import type {CalendarEventDetails, Calendars} from './calendar.types'

/** A browser has no calendar; this one lets a developer see what the phone's would get. */
const STORAGE_KEY = 'calendar-events'

const readEvents = (): Record<string, CalendarEventDetails> =>
  JSON.parse(localStorage.getItem(STORAGE_KEY) ?? '{}')

const writeEvents = (events: Record<string, CalendarEventDetails>) =>
  localStorage.setItem(STORAGE_KEY, JSON.stringify(events))

export const requestCalendarAccess: Calendars['requestCalendarAccess'] = async () => true

export const listCalendars: Calendars['listCalendars'] = async () => [
  {
    id: 'browser',
    title: 'Browser',
    isVisible: true,
    allowsModifications: true,
    isPrimary: true,
    isLocalAccount: true,
  },
]

export const createCalendarEvent: Calendars['createCalendarEvent'] = async (_, details) => {
  const id = `event-${Date.now()}`
  writeEvents({...readEvents(), [id]: details})
  return id
}

export const deleteCalendarEvent: Calendars['deleteCalendarEvent'] = async eventId => {
  // Takes the event out by its id. An unknown id leaves `deleted` undefined, so the call rejects
  // before anything is written.
  const {[eventId]: deleted, ...others} = readEvents()
  if (!deleted) throw new Error('No such event')
  writeEvents(others)
}

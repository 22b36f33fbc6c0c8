import {deleteCalendarEvent} from '@/platform/calendar'
import {storage} from './storage'

export const ASYNC_STORAGE_CALENDAR_EVENT_PREFIX = 'visit-calendar-event-'

type VisitId = string | number

const keyOf = (visitId: VisitId) => `${ASYNC_STORAGE_CALENDAR_EVENT_PREFIX}${visitId}`

/** Remembers which event of the phone's calendar stands for a visit. */
export const saveVisitCalendarEventMappingToAsyncStorage = (visitId: VisitId, eventId: string) =>
  storage.set(keyOf(visitId), eventId)

export const isVisitCalendarEventExists = (visitId: VisitId): boolean =>
  !!storage.getString(keyOf(visitId))

/** For a visit that was cancelled. A failed deletion is remembered, so that a later call tries again. */
export async function deleteVisitCalendarEvent(visitId: VisitId): Promise<void> {
  const eventId = storage.getString(keyOf(visitId))
  if (!eventId) return
  try {
    await deleteCalendarEvent(eventId)
    storage.remove(keyOf(visitId))
  } catch {}
}

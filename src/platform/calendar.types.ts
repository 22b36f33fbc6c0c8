export interface DeviceCalendar {
  id: string
  title: string
  isVisible: boolean
  allowsModifications: boolean
  isPrimary: boolean
  /** Belongs to the phone itself and not to an account of the user. */
  isLocalAccount: boolean
}

export interface CalendarEventDetails {
  title: string
  /** ISO 8601 */
  startDate: string
  endDate: string
}

export interface Calendars {
  /** Asks the user when the phone lets us ask. */
  requestCalendarAccess: () => Promise<boolean>
  listCalendars: () => Promise<DeviceCalendar[]>
  /** Resolves to the id of the new event. */
  createCalendarEvent: (calendarId: string, details: CalendarEventDetails) => Promise<string>
  deleteCalendarEvent: (eventId: string) => Promise<void>
}

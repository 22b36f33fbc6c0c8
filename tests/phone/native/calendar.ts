/** The phone's calendars. */
import {playExpoModule, SharedObject} from './expoModules'
import {permission, refusal, world} from './world'

type Details = {title: string; startDate: string | Date; endDate: string | Date}
const events = new Map<string, Details>()

class ExpoCalendarEvent extends SharedObject {
  constructor(readonly id: string) {
    super()
  }
  async delete() {
    if (!events.delete(this.id)) throw refusal('ERR_EVENT_NOT_FOUND', 'Event not found')
  }
}

class ExpoCalendar extends SharedObject {
  title: string
  isVisible = true
  allowsModifications = true
  isPrimary: boolean
  source = {id: '1', name: 'phone', type: 'LOCAL', isLocalAccount: true}
  constructor(readonly id: string) {
    super()
    this.title = `Календарь ${id}`
    this.isPrimary = id === '2'
  }
  async createEvent(details: Details) {
    if (!details.startDate) throw refusal('ERR_EVENT', 'startDate is needed')
    const id = String(events.size + 1)
    events.set(id, details)
    return new ExpoCalendarEvent(id)
  }
}

playExpoModule('CalendarNext', {
  ExpoCalendar,
  ExpoCalendarEvent,
  async getCalendars() {
    if (!(await permission('calendar')()).granted) {
      throw refusal('ERR_CALENDAR', 'Permission Denial: reading CalendarProvider2')
    }
    return Array.from({length: world.calendars}, (_, index) => new ExpoCalendar(String(index + 1)))
  },
  getCalendarById: async (id: string) => new ExpoCalendar(id),
  async getEventById(id: string) {
    if (!events.has(id)) throw refusal('ERR_EVENT_NOT_FOUND', 'Event not found')
    return new ExpoCalendarEvent(id)
  },
  getCalendarPermissions: permission('calendar'),
  requestCalendarPermissions: permission('calendar'),
})

export const calendarEvents = () => [...events.values()]

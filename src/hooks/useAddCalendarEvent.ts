import dayjs, {type Dayjs} from 'dayjs'
import utc from 'dayjs/plugin/utc'
import {useEffect, useRef, useState} from 'react'
import {type Translate, useTranslation} from '@/i18n'
import {createCalendarEvent, listCalendars, requestCalendarAccess} from '@/platform/calendar'
import type {CalendarEventDetails, DeviceCalendar} from '@/platform/calendar.types'
import {saveVisitCalendarEventMappingToAsyncStorage} from '@/storage/visitCalendarEvents'
import {showAlert} from '@/utils/showAlert'

dayjs.extend(utc)

const dateToString = (date: Dayjs): string => date.utc().format('YYYY-MM-DDTHH:mm:ss.SSS[Z]')

/** The user's main calendar if there is one, else the phone's own. */
async function chooseCalendar(): Promise<DeviceCalendar | undefined> {
  const writable = (await listCalendars()).filter(
    ({isVisible, allowsModifications}) => isVisible && allowsModifications,
  )
  const online = writable.filter(({isLocalAccount}) => !isLocalAccount)
  return online.find(({isPrimary}) => isPrimary) ?? online[0] ?? writable[0]
}

async function addEvent(
  details: CalendarEventDetails,
  chosenCalendar: DeviceCalendar | undefined,
  t: Translate,
) {
  if (!(await requestCalendarAccess())) {
    throw new Error(t('VisitSuccess.result.calendarPermissionDenied'))
  }
  const calendar = chosenCalendar ?? (await chooseCalendar())
  if (!calendar) throw new Error(t('VisitSuccess.result.calendarNoCalendarError'))

  const eventId = await createCalendarEvent(calendar.id, details)
  showAlert(
    t('VisitSuccess.result.calendarAlertTitle'),
    t('VisitSuccess.result.addCalendarEventSuccess', {calendar: calendar.title}),
  )
  return eventId
}

/** Copies a visit into the phone's calendar and tells the user how it went. */
export function useAddCalendarEvent() {
  const {t} = useTranslation()
  const [isLoading, setIsLoading] = useState(false)
  const chosenCalendar = useRef<DeviceCalendar>(undefined)

  useEffect(() => {
    // Fails while the calendar may not be read; then it is chosen when the event is added.
    chooseCalendar().then(
      calendar => {
        chosenCalendar.current = calendar
      },
      () => {},
    )
  }, [])

  const addCalendarEvent = async (details: CalendarEventDetails, visitId?: string | number) => {
    setIsLoading(true)
    try {
      const eventId = await addEvent(details, chosenCalendar.current, t)
      if (visitId) saveVisitCalendarEventMappingToAsyncStorage(visitId, eventId)
      setIsLoading(false)
    } catch (error) {
      setIsLoading(false)
      showFailure(error, t)
      throw error
    }
  }

  return {addCalendarEvent, dateToString, isLoading}
}

function showFailure(error: unknown, t: Translate) {
  const message = error instanceof Error ? error.message : error
  if (typeof message === 'string') showAlert(t('errors.error'), message)
}

import {useState} from 'react'
import {GradientButton} from '@/components'
import {useAddCalendarEvent} from '@/hooks'
import {useTranslation} from '@/i18n'
import {isVisitCalendarEventExists} from '@/storage/visitCalendarEvents'
import type {VisitTime} from '@/utils/visitTime'

interface AddToCalendarProps {
  visitId: number
  time: VisitTime
  doctor?: string
  speciality?: string
}

/** Copies the visit into the phone's calendar, once. */
export function AddToCalendar({
  visitId,
  time: {start, end},
  doctor,
  speciality,
}: AddToCalendarProps) {
  const {t} = useTranslation()
  const {addCalendarEvent, dateToString, isLoading} = useAddCalendarEvent()
  const [isAdded, setIsAdded] = useState(() => isVisitCalendarEventExists(visitId))
  if (isAdded || !start) return null

  const add = async () => {
    const event = {
      title: [doctor, speciality].filter(Boolean).join(', '),
      startDate: dateToString(start),
      endDate: dateToString(end ?? start.add(1, 'hour')),
    }
    try {
      await addCalendarEvent(event, visitId)
      setIsAdded(true)
    } catch {
      // The patient has been told, and can press again.
    }
  }

  return (
    <GradientButton isLoading={isLoading} disabled={isLoading} onPress={add}>
      {t('VisitSuccess.result.addCalendarEvent')}
    </GradientButton>
  )
}

/*
 * Shows a newly booked visit as a card that adds it to the phone's calendar when pressed. The card
 * is drawn at once from the booking's own data, while useVisit loads the visit, whose times are
 * preferred for the calendar. A press moves the state from offered to adding, then to added, which
 * removes the card, or back to offered after a failure. Separately from any press, the booking is
 * reported to analytics once the visit's doctor is known.
 */
import dayjs from 'dayjs'
import localizedFormat from 'dayjs/plugin/localizedFormat'
import {useEffect, useEffectEvent, useState} from 'react'
import {showApiError, useVisit} from '@/api'
import type {DoctorInfo} from '@/api/schema'
import {Loader, Row, TouchableOpacity} from '@/components'
import {parseDate, useAddCalendarEvent} from '@/hooks'
import {useTranslation} from '@/i18n'
import type {VisitSuccessInfo} from '@/scenes'
import {AppText, borderRadius, createStylesHook, rem, TavIcon, useTheme} from '@/theme'
import {AnalyticEventName, analytics} from '@/utils/analytics'
import {getVisitTime, readOtherClock} from '@/utils/visitTime'

// The format 'LLL' below needs this plugin; without it the card would show those letters instead
// of a date.
dayjs.extend(localizedFormat)

/**
 * Minutes, for a visit without an end whose kind has no duration.
 */
const USUAL_DURATION = 60

/** Sums up the new visit and copies it into the phone's calendar. */
export function BookedVisitCard({visitInfo}: {visitInfo: VisitSuccessInfo}) {
  const {visitId, clinicId, doctor, visitKind, timeSlot} = visitInfo
  const {t, locale} = useTranslation()
  const styles = useStyles()
  const {colors, isDark} = useTheme()
  const {visit, refetch} = useVisit({specificRecordId: visitId, clinicId, mmkId: undefined})
  const {addCalendarEvent, dateToString} = useAddCalendarEvent()
  const [state, setState] = useState<'offered' | 'adding' | 'added'>('offered')
  const start = parseDate(timeSlot)

  const booked = visit?.doctor
  // An effect event reads the latest visitInfo and doctor without being a dependency. The effect
  // hangs on isListed alone, so a refetch that brings a new doctor object doesn't report the
  // booking again.
  const reportBooking = useEffectEvent(() => booked && reportNewVisit(visitInfo, booked))
  const isListed = booked !== undefined
  useEffect(() => {
    if (isListed) reportBooking()
  }, [isListed])

  // This has to stay below the hooks, which React needs in the same order on every render. The
  // report above is sent even if the card shows nothing.
  if (!start || state === 'added') return null

  const doctorLine = describeDoctor(doctor)
  const yourTime = readOtherClock(start, getVisitTime(visit).start, locale)

  // The slot has no time zone, and the clinic's may differ from the phone's. The visit has one.
  const readTime = async () => {
    if (visit) return getVisitTime(visit)
    // With cancelRefetch off, a press during the first load waits for that request instead of
    // starting another.
    const {data, error} = await refetch({cancelRefetch: false})
    if (!error) return getVisitTime(data?.[0])
    showApiError(error)
    // Thrown on after it was shown, so that addEvent stops before the calendar and addToCalendar
    // offers the card again.
    throw error
  }

  const addEvent = async () => {
    const time = await readTime()
    // A duration of 0 counts as none because of the ||. For a slot at 10:00 without a known end, a
    // duration of 30 gives 10:30, and 0 or none gives 11:00.
    const end = time.end ?? start.add(visitKind?.duration || USUAL_DURATION, 'minute')
    const event = {
      title: doctorLine,
      startDate: dateToString(time.start ?? start),
      endDate: dateToString(end),
    }
    await addCalendarEvent(event, visitId)
  }

  const addToCalendar = async () => {
    // This also disables the card, so that pressing again during the wait doesn't add a second
    // event.
    setState('adding')
    try {
      await addEvent()
      setState('added')
    } catch {
      // The failure has been shown, and the patient can press again.
      setState('offered')
    }
  }

  return (
    <TouchableOpacity
      disabled={state === 'adding'}
      onPress={addToCalendar}
      style={[
        styles.card,
        {backgroundColor: isDark ? colors.extraLightGrey : colors.extraLightBlue},
      ]}
    >
      <AppText type="h4">{doctorLine}</AppText>
      <AppText type="bodySecondary">{start.locale(locale).format('LLL')}</AppText>
      {yourTime && (
        <AppText type="bodySecondary">{`${t('VisitInfoHeader.yourTime')}: ${yourTime}`}</AppText>
      )}
      <Row justifyContent="flex-start" style={styles.action}>
        {state === 'adding' ? <Loader small bare /> : <TavIcon name="calendar" size={rem(24)} />}
        <AppText style={styles.actionText}>{t('VisitSuccess.result.addCalendarEvent')}</AppText>
      </Row>
    </TouchableOpacity>
  )
}

/**
 * Empty parts are dropped together with their comma, so a doctor without a speciality is just the
 * name.
 */
const describeDoctor = ({plSubjName, specializationInfo}: DoctorInfo) =>
  [plSubjName, specializationInfo?.toLowerCase()].filter(Boolean).join(', ')

/**
 * The doctor comes from the loaded visit, the kind and the time from the booking.
 */
const reportNewVisit = (
  {visitId, visitKind, timeSlot}: VisitSuccessInfo,
  {plSubjName, specializationInfo}: DoctorInfo,
) =>
  analytics.reportEvent({
    name: AnalyticEventName.AddVisit,
    attributes: {
      id: visitId,
      doctor: plSubjName,
      speciality: specializationInfo?.toLowerCase(),
      visitKind: visitKind?.name,
      datetime: parseDate(timeSlot)?.format('YYYY-MM-DD HH:mm'),
    },
  })

const useStyles = createStylesHook(colors => ({
  card: {
    gap: rem(4),
    padding: rem(16),
    borderRadius: borderRadius.card,
  },
  action: {gap: rem(8), marginTop: rem(8)},
  actionText: {color: colors.basedBlue},
}))

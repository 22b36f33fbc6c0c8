import dayjs from 'dayjs'
import {useState} from 'react'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {useDoctorFreeDates} from '@/api'
import {CONSULTATION_TYPES, type ConsultationType} from '@/config/constants'
import {useToday} from '@/hooks'
import {useTranslation} from '@/i18n'
import {AppText, rem} from '@/theme'
import {addDays, getMonday, getWeek, toWireDay} from '@/utils/days'
import {CalendarDay} from './CalendarDay'
import {CalendarHeader} from './CalendarHeader'
import {MonthCalendarDialog} from './MonthCalendarDialog'
import {useCalendarMaxDate} from './useCalendarMaxDate'
import {WeekPager} from './WeekPager'

/** Whose free time is looked for. */
export interface CalendarFilter {
  clinicId?: number
  doctorId?: number
  specializationId?: number
  visitKindId?: number
  consultationType?: ConsultationType
}

export interface VisitCalendarProps extends CalendarFilter {
  /** "YYYY-MM-DD" */
  date: string
  onDateChange: (date: string) => void
  /** Days without free time can't be chosen. */
  withTimeSlotsOnly?: boolean
  calendarWidth?: number
  style?: StyleProp<ViewStyle>
}

/** A week to choose the day of a visit from; its title opens the whole month. */
export function VisitCalendar({
  date,
  onDateChange,
  withTimeSlotsOnly = false,
  calendarWidth,
  style,
  clinicId,
  doctorId,
  specializationId,
  visitKindId,
  consultationType = CONSULTATION_TYPES.OFFLINE,
}: VisitCalendarProps) {
  const {t, locale} = useTranslation()
  const today = useToday()
  const maxDate = useCalendarMaxDate()
  const [isMonthOpen, setIsMonthOpen] = useState(false)
  const filter = {clinicId, doctorId, specializationId, visitKindId, consultationType}

  const monday = getMonday(date)
  const {freeDays, isFetching} = useFreeDaysAround(monday, filter)

  const canGoBack = monday > today
  const canGoForward = !maxDate || monday < getMonday(maxDate)

  /** Chooses the first day of the week that isn't over. */
  const openWeek = (start: string) =>
    onDateChange(getWeek(start).find(day => day >= today) ?? start)
  const goBack = () => openWeek(addDays(monday, -7))
  const goForward = () => openWeek(addDays(monday, 7))

  const nameWeek = (start: string) =>
    [start, addDays(start, 6)].map(day => dayjs(day).locale(locale).format('D MMMM')).join(' – ')

  const renderDay = (day: string, index: number) => {
    const isFree = freeDays.has(toWireDay(day))
    const isOutside = day < today || (!!maxDate && day > maxDate)
    return (
      <View key={day} style={styles.day}>
        <AppText type="caption" hasLittleSpace align="center">
          {t(`calendar.weekDayNamesShort.${index + 1}`)}
        </AppText>
        <CalendarDay
          day={day}
          isToday={day === today}
          isSelected={day === date}
          isMarked={isFree}
          isDisabled={isOutside || (withTimeSlotsOnly && !isFree)}
          onPress={onDateChange}
        />
      </View>
    )
  }

  return (
    <View style={style}>
      <CalendarHeader
        title={t(`calendar.monthNames.${dayjs(date).month() + 1}`)}
        onTitlePress={() => setIsMonthOpen(true)}
        isLoading={isFetching}
        back={{label: nameWeek(addDays(monday, -7)), isDisabled: !canGoBack, onPress: goBack}}
        forward={{
          label: nameWeek(addDays(monday, 7)),
          isDisabled: !canGoForward,
          onPress: goForward,
        }}
      />
      <WeekPager
        monday={monday}
        width={calendarWidth}
        canGoBack={canGoBack}
        canGoForward={canGoForward}
        onSwipe={direction => (direction === 1 ? goForward() : goBack())}
        renderWeek={start => <View style={styles.week}>{getWeek(start).map(renderDay)}</View>}
      />
      {isMonthOpen && (
        <MonthCalendarDialog
          {...filter}
          date={date}
          isVisible
          onClose={() => setIsMonthOpen(false)}
          onDateChanged={onDateChange}
        />
      )}
    </View>
  )
}

/** The free days of a week and its neighbours, so that these show their marks already during a swipe. */
function useFreeDaysAround(monday: string, filter: CalendarFilter) {
  const {data, isFetching} = useDoctorFreeDates(
    {
      ...filter,
      dateFrom: toWireDay(addDays(monday, -7)),
      dateTo: toWireDay(addDays(monday, 14)),
      cached: true,
    },
    {enabled: !!filter.doctorId || !!filter.specializationId},
  )

  // While the next weeks are read, the former answer stays, if it was for the same filter.
  const filterKey = JSON.stringify(filter)
  const [known, setKnown] = useState({filterKey, data})
  if (data && data !== known.data) setKnown({filterKey, data})
  const days = data ?? (known.filterKey === filterKey ? known.data : undefined)

  return {freeDays: new Set(days), isFetching}
}

const styles = StyleSheet.create({
  // The phone rounds heights, and would cut off the lower edge of the chosen day's circle.
  week: {flexDirection: 'row', paddingHorizontal: rem(8), paddingBottom: 1},
  day: {flex: 1, gap: rem(2)},
})

import dayjs from 'dayjs'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useDoctorFreeDates} from '@/api'
import {Dialog} from '@/components'
import {CONSULTATION_TYPES} from '@/config/constants'
import {useToday} from '@/hooks'
import {useTranslation} from '@/i18n'
import {AppText, rem} from '@/theme'
import {getWeeks, toDay, toWireDay} from '@/utils/days'
import {CalendarDay} from './CalendarDay'
import {CalendarHeader} from './CalendarHeader'
import {useCalendarMaxDate} from './useCalendarMaxDate'
import type {CalendarFilter} from './VisitCalendar'

interface MonthCalendarDialogProps extends CalendarFilter {
  /** "YYYY-MM-DD" */
  date: string
  isVisible: boolean
  onClose: () => void
  onDateChanged: (date: string) => void
}

/** A whole month, to jump to any of its free days. */
export function MonthCalendarDialog({
  isVisible,
  onClose,
  onDateChanged,
  ...monthProps
}: MonthCalendarDialogProps) {
  const choose = (day: string) => {
    onDateChanged(day)
    onClose()
  }
  return (
    <Dialog isVisible={isVisible} onClose={onClose}>
      {/* Another date turns the calendar back to its month. */}
      <Month key={monthProps.date} {...monthProps} onChoose={choose} />
    </Dialog>
  )
}

interface MonthProps extends CalendarFilter {
  date: string
  onChoose: (day: string) => void
}

function Month({
  date,
  onChoose,
  consultationType = CONSULTATION_TYPES.OFFLINE,
  ...filter
}: MonthProps) {
  const {t} = useTranslation()
  const today = useToday()
  const maxDate = useCalendarMaxDate()
  const [firstDay, setFirstDay] = useState(toDay(dayjs(date).startOf('month')))
  const lastDay = toDay(dayjs(firstDay).endOf('month'))
  const isInMonth = (day: string) => day >= firstDay && day <= lastDay

  const {data, isFetching} = useDoctorFreeDates(
    {
      ...filter,
      consultationType,
      dateFrom: toWireDay(firstDay),
      dateTo: toWireDay(lastDay),
      cached: true,
    },
    // Each month that is opened shows what is free now.
    {staleTime: 0},
  )

  const nameMonth = (day: string) =>
    `${t(`calendar.monthNames.${dayjs(day).month() + 1}`)} ${dayjs(day).year()}`
  const turn = (months: number) => {
    const next = toDay(dayjs(firstDay).add(months, 'month'))
    return {label: nameMonth(next), onPress: () => setFirstDay(next)}
  }

  const renderDay = (day: string) => {
    // Until the clinic has answered, any day may be free.
    const isFree = data?.includes(toWireDay(day)) ?? true
    const isPast = day < today
    return (
      <CalendarDay
        day={day}
        isToday={day === today}
        isSelected={day === date}
        isMarked={!!data && isFree}
        isDisabled={isPast || (!isFree && day !== today)}
        isLocked={isPast || !isFree}
        onPress={onChoose}
      />
    )
  }

  return (
    <View style={styles.month}>
      <CalendarHeader
        title={nameMonth(firstDay)}
        isLoading={isFetching}
        back={{...turn(-1), isDisabled: firstDay <= today}}
        forward={{...turn(1), isDisabled: !!maxDate && maxDate <= lastDay}}
      />
      <View style={styles.week}>
        {weekDays.map(weekDay => (
          <AppText key={weekDay} type="caption" hasLittleSpace align="center" style={styles.cell}>
            {t(`calendar.weekDayNamesShort.${weekDay}`)}
          </AppText>
        ))}
      </View>
      {getWeeks(firstDay, MOST_WEEKS)
        .filter(week => week.some(isInMonth))
        .map(week => (
          <View key={week[0]} style={styles.week}>
            {week.map(day => (
              <View key={day} style={styles.cell}>
                {isInMonth(day) && renderDay(day)}
              </View>
            ))}
          </View>
        ))}
    </View>
  )
}

/** A month spans at most so many weeks. */
const MOST_WEEKS = 6
const weekDays: number[] = [1, 2, 3, 4, 5, 6, 7]

const styles = StyleSheet.create({
  month: {gap: rem(4), marginHorizontal: rem(-12)},
  week: {flexDirection: 'row'},
  cell: {flex: 1},
})

import dayjs from 'dayjs'
import {useEffect, useState} from 'react'
import {View} from 'react-native'
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated'
import {SwipePager, TouchableOpacity} from '@/components'
import {useTranslation} from '@/i18n'
import {AppText, createStylesHook, rem} from '@/theme'
import {type CalendarType, getPageOf, getPageWeeks, getWindow, isDisabled} from './pages'

interface CalendarProps {
  /** How much a page shows. */
  type: CalendarType
  /** "2030-05-01". The last one decides which page is shown first. */
  selectedDays: string[]
  /** The day that was pressed. */
  onPressDay: (day: string) => void
  /** The month of the page that has come to rest. */
  onChangeMonth?: (firstDay: string) => void
}

/** Days to choose from, today and later, a month or a week at a time. */
export function Calendar({type, selectedDays, onPressDay, onChangeMonth}: CalendarProps) {
  const styles = useStyles()
  // An app may live for days, so the pages are counted from the day on which they are opened.
  const [{origin, lastPage}] = useState(() => getWindow(type, dayjs()))
  const lastDay = selectedDays.at(-1)
  const [page, setPage] = useState(() => getPageOf(type, origin, lastPage, lastDay))

  // The page follows only a newly chosen day, and otherwise stays where the patient has turned it.
  const [followedDay, setFollowedDay] = useState(lastDay)
  if (lastDay !== followedDay) {
    setFollowedDay(lastDay)
    if (lastDay) setPage(getPageOf(type, origin, lastPage, lastDay))
  }

  const month = origin.add(page, type).startOf('month').format('YYYY-MM-DD')
  useEffect(() => onChangeMonth?.(month), [month])

  return (
    <View>
      <WeekRow />
      <SwipePager
        page={page}
        canGoBack={page > 0}
        canGoForward={page < lastPage}
        onSwipe={direction => setPage(page + direction)}
        renderPage={shown =>
          getPageWeeks(type, origin, shown).map(week => (
            <View key={week[0]?.day} style={styles.week}>
              {week.map(({day, isCurrentMonth}) => (
                <Day
                  key={day}
                  day={day}
                  isSelected={selectedDays.includes(day)}
                  isCurrentMonth={isCurrentMonth}
                  disabled={isDisabled(day)}
                  onPress={onPressDay}
                />
              ))}
            </View>
          ))
        }
      />
    </View>
  )
}

const WEEK_DAYS = [1, 2, 3, 4, 5, 6, 7]

function WeekRow() {
  const {t} = useTranslation()
  const styles = useStyles()
  return (
    <View style={[styles.week, styles.weekDays]}>
      {WEEK_DAYS.map(day => (
        <AppText
          key={day}
          type="bodySecondary"
          hasLittleSpace
          align="center"
          style={styles.weekDay}
        >
          {t(`calendar.weekDayNamesShort.${day}`).toLowerCase()}
        </AppText>
      ))}
    </View>
  )
}

interface DayProps {
  day: string
  isSelected: boolean
  isCurrentMonth: boolean
  disabled: boolean
  onPress: (day: string) => void
}

function Day({day, isSelected, isCurrentMonth, disabled, onPress}: DayProps) {
  const {locale} = useTranslation()
  const styles = useStyles()
  const selection = useSharedValue(isSelected ? 1 : 0)
  useEffect(() => {
    selection.set(withTiming(isSelected ? 1 : 0, {duration: 350}))
  }, [isSelected, selection])

  const circle = useAnimatedStyle(() => ({
    // The circle begins to grow a moment late.
    transform: [{scale: Math.max(0, (selection.get() - 0.3) / 0.7)}],
  }))

  return (
    <View style={styles.cell}>
      <TouchableOpacity
        disabled={disabled}
        accessibilityLabel={dayjs(day).locale(locale).format('D MMMM')}
        accessibilityState={{selected: isSelected}}
        onPress={() => onPress(day)}
        style={[styles.day, disabled && styles.disabled]}
      >
        <Animated.View style={[styles.circle, circle]} />
        <AppText
          // The circle is no larger in the largest letters.
          hasLittleSpace
          style={[(!isCurrentMonth || disabled) && styles.pale, isSelected && styles.selected]}
        >
          {dayjs(day).date()}
        </AppText>
      </TouchableOpacity>
    </View>
  )
}

const useStyles = createStylesHook(colors => ({
  week: {flexDirection: 'row'},
  weekDays: {marginBottom: rem(5)},
  weekDay: {flex: 1, color: colors.grey},
  cell: {flex: 1, alignItems: 'center', marginVertical: rem(5)},
  day: {
    width: rem(35),
    height: rem(35),
    borderRadius: rem(17.5),
    alignItems: 'center',
    justifyContent: 'center',
  },
  disabled: {opacity: 0.3},
  circle: {
    position: 'absolute',
    width: '100%',
    height: '100%',
    borderRadius: rem(17.5),
    backgroundColor: colors.basedBlue,
  },
  pale: {color: colors.grey},
  selected: {color: colors.white},
}))

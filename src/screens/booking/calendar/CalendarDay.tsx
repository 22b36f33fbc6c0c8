import dayjs from 'dayjs'
import {View} from 'react-native'
import {TouchableOpacity} from '@/components'
import {useTranslation} from '@/i18n'
import {AppText, createStylesHook, rem} from '@/theme'

interface CalendarDayProps {
  /** "YYYY-MM-DD" */
  day: string
  isToday: boolean
  isSelected: boolean
  /** Has free time: a dot under the number. */
  isMarked: boolean
  /** Greyed. */
  isDisabled: boolean
  /** Can't be chosen, whatever it looks like. */
  isLocked?: boolean
  onPress: (day: string) => void
}

export function CalendarDay({
  day,
  isToday,
  isSelected,
  isMarked,
  isDisabled,
  isLocked = isDisabled,
  onPress,
}: CalendarDayProps) {
  const {locale} = useTranslation()
  const styles = useStyles()
  const date = dayjs(day)

  return (
    <TouchableOpacity
      accessibilityLabel={date.locale(locale).format('D MMMM, dddd')}
      accessibilityState={{selected: isSelected, disabled: isLocked}}
      disabled={isLocked}
      onPress={() => onPress(day)}
      style={[styles.day, isSelected && styles.selected]}
    >
      <AppText
        // The circle is no larger in the largest letters.
        hasLittleSpace
        style={[
          styles.number,
          isToday && styles.today,
          isDisabled && styles.disabled,
          isSelected && styles.numberOnSelected,
        ]}
      >
        {date.date()}
      </AppText>
      <View style={[styles.dot, isMarked && (isSelected ? styles.dotOnSelected : styles.marked)]} />
    </TouchableOpacity>
  )
}

const SIZE = rem(40)

const useStyles = createStylesHook(colors => ({
  day: {
    width: SIZE,
    height: SIZE,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
  },
  selected: {backgroundColor: colors.basedBlue},
  number: {marginTop: rem(2)},
  today: {color: colors.basedBlue},
  disabled: {color: colors.grey},
  dot: {width: rem(4), height: rem(4), borderRadius: rem(2)},
  marked: {backgroundColor: colors.basedBlue},
  numberOnSelected: {color: colors.staticWhite},
  dotOnSelected: {backgroundColor: colors.staticWhite},
}))

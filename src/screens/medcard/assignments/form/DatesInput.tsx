import dayjs from 'dayjs'
import {useState} from 'react'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {InputWrapper, Modal, usePickerStyles} from '@/components'
import {useTranslation} from '@/i18n'
import {AppText, rem, useTheme} from '@/theme'
import {toDay} from '@/utils/days'
import {Calendar} from '../calendar/Calendar'

interface DatesInputProps {
  label: string
  /** "2030-05-01", in the order of choosing. */
  dates: string[]
  /** Gets the change, not its result, so that no quick press is lost. */
  onChange: (change: (dates: string[]) => string[]) => void
}

/** Several days, chosen in a calendar of their own. */
export function DatesInput({label, dates, onChange}: DatesInputProps) {
  const {locale} = useTranslation()
  const pickerStyles = usePickerStyles()
  const {width} = useWindowDimensions()
  const [isOpen, setIsOpen] = useState(false)
  const text = dates.map(day => dayjs(day).locale(locale).format('D MMMM')).join(', ')

  const toggle = (day: string) =>
    onChange(chosen =>
      chosen.includes(day) ? chosen.filter(other => other !== day) : [...chosen, day],
    )

  return (
    <>
      <InputWrapper
        label={label}
        isFocused={isOpen}
        hasValue={dates.length > 0}
        accessibilityLabel={[label, text].filter(Boolean).join(', ')}
        onPress={() => setIsOpen(true)}
        style={styles.field}
      >
        <View style={pickerStyles.textValueContainer}>
          <AppText>{text}</AppText>
        </View>
      </InputWrapper>
      <Modal
        withCloseButton
        isVisible={isOpen}
        onClose={() => setIsOpen(false)}
        contentStyle={[styles.calendar, {width: width - rem(32), maxWidth: rem(400)}]}
      >
        <MonthCalendar days={dates} onPressDay={toggle} />
      </Modal>
    </>
  )
}

function MonthCalendar({days, onPressDay}: {days: string[]; onPressDay: (day: string) => void}) {
  const [month, setMonth] = useState(() => toDay(dayjs()))
  return (
    <>
      <MonthControls month={month} />
      <Calendar type="month" selectedDays={days} onPressDay={onPressDay} onChangeMonth={setMonth} />
    </>
  )
}

function MonthControls({month}: {month: string}) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const date = dayjs(month)
  return (
    <AppText align="center" role="heading" style={[styles.month, {color: colors.basedBlue}]}>
      {`${t(`calendar.monthNames.${date.month() + 1}`)} ${date.year()}`}
    </AppText>
  )
}

const styles = StyleSheet.create({
  field: {marginVertical: rem(6)},
  calendar: {paddingTop: rem(40), paddingBottom: rem(16), paddingHorizontal: rem(12)},
  month: {marginHorizontal: rem(15), marginBottom: rem(30)},
})

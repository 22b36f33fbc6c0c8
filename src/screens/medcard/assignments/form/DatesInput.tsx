import dayjs from 'dayjs'
import {useState} from 'react'
import {StyleSheet} from 'react-native'
import {InputWrapper, Modal} from '@/components'
import {useTranslation} from '@/i18n'
import {AppText, rem, useTheme} from '@/theme'
import {toDay} from '@/utils/days'
import {Calendar} from '../calendar/Calendar'

interface DatesInputProps {
  label: string
  /** "2030-05-01", in the order of choosing. */
  dates: string[]
  onChange: (dates: string[]) => void
}

/** Several days, chosen in a calendar of their own. */
export function DatesInput({label, dates, onChange}: DatesInputProps) {
  const {locale} = useTranslation()
  const [isOpen, setIsOpen] = useState(false)

  const toggle = (day: string) =>
    onChange(dates.includes(day) ? dates.filter(chosen => chosen !== day) : [...dates, day])

  return (
    <>
      <InputWrapper
        label={label}
        isFocused={isOpen}
        hasValue={dates.length > 0}
        onPress={() => setIsOpen(true)}
        style={styles.field}
      >
        <AppText>{dates.map(day => dayjs(day).locale(locale).format('D MMMM')).join(', ')}</AppText>
      </InputWrapper>
      <Modal withCloseButton isVisible={isOpen} onClose={() => setIsOpen(false)}>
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
  month: {marginHorizontal: rem(15), marginBottom: rem(30)},
})

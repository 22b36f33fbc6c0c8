/*
 * Lets a date be typed under a mask or picked from a calendar, both ending as DD.MM.YYYY text.
 * Typing and picking meet in change, which keeps the text, takes back the mark that the field was
 * left, and tells the owner. The validity check is exported so that a form's rule can judge the
 * same text by the same limits.
 */
import dayjs, {type Dayjs} from 'dayjs'
import customParseFormat from 'dayjs/plugin/customParseFormat'
import {useRef, useState} from 'react'
import {DOUBLE_TAP} from '@/config/doubleTap'
import {useTranslation} from '@/i18n'
import {pickDate} from '@/platform/datePicker'
import {TavIcon} from '@/theme'
import type {IconComponent} from './FieldIcon'
import {InputField, type InputFieldProps} from './InputField'

// Without this plugin dayjs ignores the format, so it must be in place before readDate is first
// called.
dayjs.extend(customParseFormat)

const DATE_FORMAT = 'DD.MM.YYYY'
const DATE_MASK = '[00]{.}[00]{.}[9900]'

interface DateLimits {
  minimumDate?: Dayjs
  maximumDate?: Dayjs
}

const readDate = (text: string) => dayjs(text, DATE_FORMAT, true)

/**
 * Parsing is strict: 31.02.2024 and 1.2.2024 both fail. A date equal to a limit passes, as only
 * earlier or later ones are refused.
 */
export const isDateTextValid = (text: string, {minimumDate, maximumDate}: DateLimits): boolean => {
  const date = readDate(text)
  const isTooEarly = minimumDate && date.isBefore(minimumDate)
  const isTooLate = maximumDate && date.isAfter(maximumDate)
  return date.isValid() && !isTooEarly && !isTooLate
}

export interface DateInputProps extends Omit<InputFieldProps, 'onChange'>, DateLimits {
  /** "DD.MM.YYYY" */
  value?: string
  onChange?: (text: string) => void
  /** Where the calendar opens while there is no date. */
  initialCalendarDate?: Dayjs
}

/** A date that is typed or picked from the calendar. */
export function DateInput({
  value = '',
  onChange,
  error,
  minimumDate,
  maximumDate,
  initialCalendarDate,
  onBlur,
  ...fieldProps
}: DateInputProps) {
  const {t} = useTranslation()
  // Once the user has touched it, the text is the user's, whatever the form says later.
  const [ownText, setOwnText] = useState<string>()
  const [isLeft, setIsLeft] = useState(false)
  const openedAt = useRef(0)

  const text = ownText ?? value
  // Ten characters are judged at once, fewer only after the field was left. So "31.02." is no
  // mistake while it is being typed, but "31.02.2024" is one immediately.
  const isFinished = text.length === DATE_FORMAT.length
  const isWrong = isFinished
    ? !isDateTextValid(text, {minimumDate, maximumDate})
    : isLeft && text !== ''

  const change = (changed: string) => {
    setOwnText(changed)
    setIsLeft(false)
    onChange?.(changed)
  }

  const openCalendar = async () => {
    openedAt.current = Date.now()
    const date = readDate(text)
    const picked = await pickDate({
      date: (date.isValid() ? date : (initialCalendarDate ?? dayjs())).toDate(),
      minimumDate: minimumDate?.toDate(),
      maximumDate: maximumDate?.toDate(),
      confirmText: t('common.ok'),
      cancelText: t('common.cancel'),
    })
    // A second tap on the icon may land on the calendar's button.
    const isByDoubleTap = Date.now() - openedAt.current < DOUBLE_TAP
    // A calendar that was cancelled gives nothing, and the text stays as it was.
    if (picked && !isByDoubleTap) change(dayjs(picked).format(DATE_FORMAT))
  }

  return (
    <InputField
      keyboardType="number-pad"
      placeholder={t('DateInput.placeholder')}
      {...fieldProps}
      mask={DATE_MASK}
      value={text}
      onChangeText={change}
      error={isWrong ? t('DateInput.errors.incorrectDate') : error}
      iconName="calendar"
      iconComponent={TavIcon as IconComponent}
      iconLabel={t('accessibility.openCalendar')}
      onIconPress={openCalendar}
      onBlur={() => {
        setIsLeft(true)
        onBlur?.()
      }}
    />
  )
}

/*
 * Turns a day string into a pressable profile row and back: the parsed day is shown as DD.MM.YYYY,
 * a press opens the date picker, and the pick goes to onChange in the API's date format. Without a
 * day that parses, the row shows a placeholder and the picker starts at today.
 */
import dayjs from 'dayjs'
import {DTO_DATE_FORMAT} from '@/api'
import {useTranslation} from '@/i18n'
import {pickDate} from '@/platform/datePicker'
import {parseDate} from '@/utils/parseDate'
import {ProfileFieldRow} from './ProfileFieldRow'

interface DayRowProps {
  title: string
  /** "YYYYMMDD", or "" */
  day: string
  onChange: (day: string) => void
  minimumDate?: Date
  maximumDate?: Date
  enabled: boolean
  validationFunc?: () => string | undefined
  isWithBorderBottom?: boolean
}

/** A day that is picked from the phone's calendar. */
export function DayRow({title, day, onChange, minimumDate, maximumDate, ...rowProps}: DayRowProps) {
  const {t} = useTranslation()
  const date = parseDate(day)

  const pick = async () => {
    const picked = await pickDate({
      date: (date ?? dayjs()).toDate(),
      minimumDate,
      maximumDate,
      confirmText: t('common.ok'),
      cancelText: t('common.cancel'),
    })
    // Nothing picked leaves the held day as it is.
    if (picked) onChange(dayjs(picked).format(DTO_DATE_FORMAT))
  }

  return (
    <ProfileFieldRow
      title={title}
      value={date?.format('DD.MM.YYYY') ?? t('EditProfile.birthDate.placeholder')}
      onPress={pick}
      {...rowProps}
    />
  )
}

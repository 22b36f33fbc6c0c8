import dayjs, {type ConfigType, type Dayjs} from 'dayjs'
import customParseFormat from 'dayjs/plugin/customParseFormat'

dayjs.extend(customParseFormat)

const WRITTEN_FORMS: [RegExp, string][] = [
  // A day, such as a birth date. Where the clocks went forward at midnight, it has no such moment.
  [/^\d{8}(000000)?$/, 'YYYYMMDD'],
  [/^\d{14}$/, 'YYYYMMDDHHmmss'],
  [/^\d{4}-\d{2}-\d{2}$/, 'YYYY-MM-DD'],
]

/**
 * Reads the dates that screens receive; a text without an offset is local time. Null when there is
 * none, or one that doesn't exist: nobody wants to read "Invalid Date".
 */
export function parseDate(value: ConfigType): Dayjs | null {
  if (!value) return null
  const form = typeof value === 'string' && WRITTEN_FORMS.find(([shape]) => shape.test(value))
  const date = form ? dayjs(value.slice(0, form[1].length), form[1], true) : dayjs(value)
  return date.isValid() ? date : null
}

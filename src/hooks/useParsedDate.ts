import type {ConfigType} from 'dayjs'
import {parseDate} from '@/utils/parseDate'

/** The same date object for as long as the value stays the same. */
export function useParsedDate(value: ConfigType) {
  'use memo'
  return parseDate(value)
}

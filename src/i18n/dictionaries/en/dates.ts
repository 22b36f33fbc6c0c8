/*
 * Supplies the English words for days, months and lengths of time, the names that the app's own
 * calendars show.
 */
import type {dates as ru} from '../ru/dates'

/**
 * Months and weekdays are keyed from 1, with Monday first. JavaScript's getMonth() and getDay()
 * count from 0, so March comes as 2 and needs the key 3, and Sunday comes as 0 and needs the key
 * 7. In `time.minutes` and `year`, a count of 1 takes `one` ("1 minute") and 5 takes `other` ("5
 * minutes"); `few` and `many` are there for the shared type.
 */
export const dates: typeof ru = {
  DateTime: {
    today: 'today',
    tomorrow: 'tomorrow',
    until: 'until',
    yesterday: 'yesterday',
  },
  calendar: {
    monthNames: {
      1: 'January',
      2: 'February',
      3: 'March',
      4: 'April',
      5: 'May',
      6: 'June',
      7: 'July',
      8: 'August',
      9: 'September',
      10: 'October',
      11: 'November',
      12: 'December',
    },
    today: 'Today',
    weekDayNamesShort: {
      1: 'Mon',
      2: 'Tue',
      3: 'Wed',
      4: 'Thu',
      5: 'Fri',
      6: 'Sat',
      7: 'Sun',
    },
  },
  time: {
    minutes: {
      one: '{{count}} minute',
      few: '{{count}} minutes',
      many: '{{count}} minutes',
      other: '{{count}} minutes',
    },
  },
  year: {
    one: '{{count}} year',
    few: '{{count}} years',
    many: '{{count}} years',
    other: '{{count}} years',
  },
}

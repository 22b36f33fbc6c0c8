/**
 * Holds the Russian words for dates, calendar headings and durations. Months are keyed 1 to 12 and
 * weekdays 1 to 7 from Monday, unlike JavaScript's `getMonth()` (0 to 11) and `getDay()` (0 for
 * Sunday): March comes back as 2 but is key 3, and Sunday comes back as 0 but is key 7. Counted
 * forms follow the Russian plural categories, so 1 and 21 give "год", 3 gives "года", and 5 and 11
 * give "лет"; `other` covers fractions. `today` is lower case in `DateTime`, for use inside a
 * sentence, and capitalised in `calendar`.
 */
export const dates = {
  DateTime: {
    today: 'сегодня',
    tomorrow: 'завтра',
    until: 'до',
    yesterday: 'вчера',
  },
  calendar: {
    monthNames: {
      1: 'Январь',
      2: 'Февраль',
      3: 'Март',
      4: 'Апрель',
      5: 'Май',
      6: 'Июнь',
      7: 'Июль',
      8: 'Август',
      9: 'Сентябрь',
      10: 'Октябрь',
      11: 'Ноябрь',
      12: 'Декабрь',
    },
    today: 'Сегодня',
    weekDayNamesShort: {
      1: 'Пн',
      2: 'Вт',
      3: 'Ср',
      4: 'Чт',
      5: 'Пт',
      6: 'Сб',
      7: 'Вс',
    },
  },
  time: {
    minutes: {
      one: '{{count}} минута',
      few: '{{count}} минуты',
      many: '{{count}} минут',
      other: '{{count}} минут',
    },
  },
  year: {
    one: '{{count}} год',
    few: '{{count}} года',
    many: '{{count}} лет',
    other: '{{count}} лет',
  },
}

/*
 * Supplies French words for dates, calendar headings and counted durations, in a shape fixed by
 * the Russian dictionary.
 */
import type {dates as ru} from '../ru/dates'

/**
 * Month keys run from 1 to 12 and weekday keys from 1 for Monday to 7 for Sunday, unlike
 * JavaScript's Date. For August getMonth() returns 7, so the key is 8, and for Sunday getDay()
 * returns 0, so the key is 7. The lower-case today suits running text and the capitalised one
 * stands alone. "jusqu'au" already contains the article, as in "jusqu'au 5 mai". French uses the
 * singular for 0 and 1, hence "1 an" and "2 ans".
 */
export const dates: typeof ru = {
  DateTime: {
    today: "aujourd'hui",
    tomorrow: 'demain',
    until: "jusqu'au",
    yesterday: 'hier',
  },
  calendar: {
    monthNames: {
      1: 'Janvier',
      2: 'Février',
      3: 'Mars',
      4: 'Avril',
      5: 'Mai',
      6: 'Juin',
      7: 'Juillet',
      8: 'Août',
      9: 'Septembre',
      10: 'Octobre',
      11: 'Novembre',
      12: 'Décembre',
    },
    today: "Aujourd'hui",
    weekDayNamesShort: {
      1: 'Lun',
      2: 'Mar',
      3: 'Mer',
      4: 'Jeu',
      5: 'Ven',
      6: 'Sam',
      7: 'Dim',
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
    one: '{{count}} an',
    few: '{{count}} ans',
    many: '{{count}} ans',
    other: '{{count}} ans',
  },
}

/*
 * Holds the month and day names a calendar widget needs, one set for each app language. Every set
 * is built from space-separated strings that are split into arrays, and the record at the end ties
 * the sets to the language codes, so a code added to Language without a set here won't compile.
 */
import type {Language} from './language'

/**
 * The lists are read by position, and the type checks neither their length nor their order: twelve
 * months and seven days are up to whoever edits them.
 */
interface CalendarLocale {
  /** January first. */
  monthNames: string[]
  monthNamesShort: string[]
  /** Sunday first. */
  dayNames: string[]
  /**
   * Same order as dayNames, so index 0 is Sunday, unlike the dates dictionary, where day 1 is
   * Monday.
   */
  dayNamesShort: string[]
  today: string
}

/**
 * Splits at single spaces, so a name can't contain one, and a doubled space would add an empty
 * entry and shift the names after it.
 */
const names = (list: string) => list.split(' ')

export const calendarLocaleRu: CalendarLocale = {
  monthNames: names(
    'Январь Февраль Март Апрель Май Июнь Июль Август Сентябрь Октябрь Ноябрь Декабрь',
  ),
  monthNamesShort: names('Янв. Фев. Март Апр. Май Июнь Июль Авг. Сент. Окт. Нояб. Дек.'),
  dayNames: names('Воскресенье Понедельник Вторник Среда Четверг Пятница Суббота'),
  dayNamesShort: names('Вс Пн Вт Ср Чт Пт Сб'),
  today: 'Сегодня',
}

export const calendarLocaleEn: CalendarLocale = {
  monthNames: names(
    'January February March April May June July August September October November December',
  ),
  monthNamesShort: names('Jan. Feb. Mar. Apr. May June July Aug. Sept. Oct. Nov. Dec.'),
  dayNames: names('Sunday Monday Tuesday Wednesday Thursday Friday Saturday'),
  dayNamesShort: names('Su Mo Tu We Th Fr Sa'),
  today: 'Today',
}

export const calendarLocaleFr: CalendarLocale = {
  monthNames: names(
    'Janvier Février Mars Avril Mai Juin Juillet Août Septembre Octobre Novembre Décembre',
  ),
  monthNamesShort: names('Janv. Févr. Mars Avril Mai Juin Juil. Août Sept. Oct. Nov. Déc.'),
  dayNames: names('Dimanche Lundi Mardi Mercredi Jeudi Vendredi Samedi'),
  dayNamesShort: names('Dim. Lun. Mar. Mer. Jeu. Ven. Sam.'),
  today: "Aujourd'hui",
}

/** For the calendar widget. The app's own calendars take their names from the dictionaries. */
export const calendarLocales: Record<Language, CalendarLocale> = {
  ru: calendarLocaleRu,
  en: calendarLocaleEn,
  fr: calendarLocaleFr,
}

import type {DrugIntake} from '@/api/schema'
import {groupBy} from '@/utils/groupBy'

export type IntakeDay = {day: string; intakes: DrugIntake[]}

/** The intakes of each day, "20300501", the earliest day first. */
export const groupByDay = (drugIntakes: DrugIntake[] = []): IntakeDay[] =>
  groupBy(drugIntakes, ({dateTime}) => dateTime?.slice(0, 8) ?? '')
    .map(([day, intakes]) => ({day, intakes}))
    .sort((a, b) => a.day.localeCompare(b.day))

/** How often a day the medicine is taken, on the day on which it is taken most. */
export const getTimesDay = (days: IntakeDay[]) =>
  Math.max(0, ...days.map(({intakes}) => intakes.length))

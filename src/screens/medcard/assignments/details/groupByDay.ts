import type {DrugIntake} from '@/api/schema'

export type IntakeDay = {day: string; intakes: DrugIntake[]}

/** The intakes of each day, "20300501", the earliest day first. */
export function groupByDay(drugIntakes: DrugIntake[] = []): IntakeDay[] {
  const days = new Map<string, DrugIntake[]>()
  for (const intake of drugIntakes) {
    const day = intake.dateTime?.slice(0, 8) ?? ''
    days.set(day, [...(days.get(day) ?? []), intake])
  }
  return [...days]
    .map(([day, intakes]) => ({day, intakes}))
    .sort((a, b) => a.day.localeCompare(b.day))
}

/** How often a day the medicine is taken, on the day on which it is taken most. */
export const getTimesDay = (days: IntakeDay[]) =>
  Math.max(0, ...days.map(({intakes}) => intakes.length))

import type {Visit} from '@/api/schema'
import type {ListSection} from '@/components'
import {getVisitTime} from '@/utils/visitTime'

/** The days in the order in which they first come; a visit joins its day wherever it stands. */
export function groupByDay(visits: Visit[], locale: string): ListSection<Visit>[] {
  const days = new Map<string, Visit[]>()
  for (const visit of visits) {
    const day = getVisitTime(visit).start?.locale(locale).format('D MMMM YYYY') ?? ''
    const visitsOfDay = days.get(day)
    if (visitsOfDay) visitsOfDay.push(visit)
    else days.set(day, [visit])
  }
  return [...days].map(([title, data]) => ({title, data}))
}

import type {Visit} from '@/api/schema'
import type {ListSection} from '@/components'
import {groupBy} from '@/utils/groupBy'
import {getVisitTime} from '@/utils/visitTime'

export const groupByDay = (visits: Visit[], locale: string): ListSection<Visit>[] =>
  groupBy(
    visits,
    visit => getVisitTime(visit).start?.locale(locale).format('D MMMM YYYY') ?? '',
  ).map(([title, data]) => ({title, data}))

import type {MmkHeader} from '@/api/schema'
import type {ListSection} from '@/components'
import {parseDate} from '@/utils/parseDate'
import {capitalizeFirstLetter} from '@/utils/text'

/**
 * The months in the order in which they first come; a record joins its month wherever it stands. One
 * whose date can't be read stands alone, without a title.
 */
export function groupByMonth(records: MmkHeader[], locale: string): ListSection<MmkHeader>[] {
  const months = new Map<string | MmkHeader, ListSection<MmkHeader>>()
  for (const record of records) {
    const date = parseDate(record.dateTime)?.locale(locale)
    const title = date ? capitalizeFirstLetter(date.format('MMMM YYYY')) : ''
    const month = months.get(title || record)
    if (month) month.data.push(record)
    else months.set(title || record, {title, data: [record]})
  }
  return [...months.values()]
}

import type {MmkHeader} from '@/api/schema'
import type {ListSection} from '@/components'
import {groupBy} from '@/utils/groupBy'
import {parseDate} from '@/utils/parseDate'
import {capitalizeFirstLetter} from '@/utils/text'

/** A record whose date can't be read stands alone, without a title. */
export const groupByMonth = (records: MmkHeader[], locale: string): ListSection<MmkHeader>[] =>
  groupBy(records, record => {
    const date = parseDate(record.dateTime)?.locale(locale)
    return date ? capitalizeFirstLetter(date.format('MMMM YYYY')) : record
  }).map(([month, data]) => ({title: typeof month === 'string' ? month : '', data}))

import dayjs from 'dayjs'
import {type ComponentProps, type ReactNode, useState} from 'react'
import {SwipePager} from '@/components'
import {addDays} from '@/utils/days'

interface WeekPagerProps extends Omit<ComponentProps<typeof SwipePager>, 'page' | 'renderPage'> {
  /** The week in the middle. */
  monday: string
  renderWeek: (monday: string) => ReactNode
}

/** A week with its neighbours left and right of it. */
export function WeekPager({monday, renderWeek, ...pager}: WeekPagerProps) {
  const [origin] = useState(monday)
  return (
    <SwipePager
      {...pager}
      page={dayjs(monday).diff(origin, 'week')}
      renderPage={page => renderWeek(addDays(origin, page * 7))}
    />
  )
}

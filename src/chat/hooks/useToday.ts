import dayjs from 'dayjs'
import {useEffect, useState} from 'react'
import {callAt} from '@/utils/callAt'

const getToday = () => dayjs().startOf('day').valueOf()

/** When this day began. At midnight whoever names days draws them anew. */
export function useToday(): number {
  const [today, setToday] = useState(getToday)
  useEffect(() => callAt(dayjs(today).add(1, 'day').toDate(), () => setToday(getToday())), [today])
  return today
}

import dayjs from 'dayjs'
import {useEffect, useState} from 'react'
import {useAppState} from '@/hooks'
import {toDay} from './days'

/** Today's day; a new one after midnight, also when the phone has slept through it. */
export function useToday() {
  const appState = useAppState()
  const [today, setToday] = useState(() => toDay(dayjs()))

  useEffect(() => {
    const now = dayjs()
    setToday(toDay(now))
    const midnight = now.add(1, 'day').startOf('day')
    const timer = setTimeout(() => setToday(toDay(dayjs())), midnight.diff(now))
    return () => clearTimeout(timer)
  }, [appState, today])

  return today
}

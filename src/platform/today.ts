import dayjs from 'dayjs'
import {useEffect, useState} from 'react'
import {useAppState} from './appState'

const getToday = () => dayjs().format('YYYY-MM-DD')

/** Today's day, "2030-05-01"; a new one after midnight, also when the phone has slept through it. */
export function useToday() {
  const appState = useAppState()
  const [today, setToday] = useState(getToday)

  useEffect(() => {
    setToday(getToday())
    const now = dayjs()
    const midnight = now.add(1, 'day').startOf('day')
    const timer = setTimeout(() => setToday(getToday()), midnight.diff(now))
    return () => clearTimeout(timer)
  }, [appState, today])

  return today
}

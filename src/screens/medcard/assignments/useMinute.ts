import dayjs from 'dayjs'
import {useEffect, useState} from 'react'
import {useAppState} from '@/hooks'

const MINUTE = 60_000

/** The current time; a new one each minute, and when the app comes back to the front. */
export function useMinute() {
  const appState = useAppState()
  const [now, setNow] = useState(() => dayjs())

  useEffect(() => {
    const look = () => setNow(dayjs())
    look()
    const timer = setInterval(look, MINUTE)
    return () => clearInterval(timer)
  }, [appState])

  return now
}

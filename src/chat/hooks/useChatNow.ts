import {useEffect, useState} from 'react'

const TICK = 1000

/** A clock for what counts seconds. It stands still while nobody needs it. */
export function useChatNow(isTicking: boolean): Date {
  const [now, setNow] = useState(() => new Date())
  useEffect(() => {
    if (!isTicking) return
    setNow(new Date())
    const timer = setInterval(() => setNow(new Date()), TICK)
    return () => clearInterval(timer)
  }, [isTicking])
  return now
}

import dayjs from 'dayjs'
import {useEffect, useRef, useState} from 'react'

const TICK = 1000

/** The current time. It stands still until `resumeNowUpdate` or `refreshNow`. */
export function useNow() {
  const [now, setNow] = useState(() => dayjs())
  const isNowUpdateEnabledRef = useRef(false)
  const pendingTick = useRef<ReturnType<typeof setInterval>>(undefined)

  const refreshNow = () => setNow(dayjs())

  const pauseNowUpdate = () => {
    clearInterval(pendingTick.current)
    isNowUpdateEnabledRef.current = false
  }

  const resumeNowUpdate = () => {
    if (isNowUpdateEnabledRef.current) return
    refreshNow()
    isNowUpdateEnabledRef.current = true
    pendingTick.current = setInterval(refreshNow, TICK)
  }

  useEffect(() => () => clearInterval(pendingTick.current), [])

  return {now, resumeNowUpdate, pauseNowUpdate, refreshNow, isNowUpdateEnabledRef}
}

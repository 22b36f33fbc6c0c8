import {useEffect, useRef, useState} from 'react'

/** Milliseconds since `start`, renewed at every interval until `stop` or the limit. */
export function useTimer(interval = 1000, isAutoStart = true, limit = 0) {
  const [elapsedTime, setElapsedTime] = useState(0)
  const lastTick = useRef(0)
  const pendingTick = useRef<ReturnType<typeof setInterval>>(undefined)

  /** The elapsed time stays, so that a form still knows that a wait is over, unless it is reset. */
  const stop = (isReset = false) => {
    clearInterval(pendingTick.current)
    if (isReset) setElapsedTime(0)
  }

  const start = () => {
    stop(true)
    lastTick.current = Date.now()
    pendingTick.current = setInterval(() => {
      const now = Date.now()
      // Not below 0: when the clock was put back, the wait would become longer.
      const passed = Math.max(0, now - lastTick.current)
      lastTick.current = now
      setElapsedTime(elapsed => elapsed + passed)
    }, interval)
  }

  useEffect(() => {
    if (isAutoStart) start()
    return () => stop(true)
  }, [isAutoStart, interval])

  useEffect(() => {
    if (limit && elapsedTime >= limit) stop()
  }, [limit, elapsedTime])

  return {elapsedTime, start, stop}
}

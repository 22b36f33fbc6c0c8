import {useEffect, useRef} from 'react'

interface Countdown {
  onExpire: () => void
  /** Milliseconds left at the last start or pause. */
  remaining: number
  startedAt: number
  /** Absent while paused. */
  pending?: ReturnType<typeof setTimeout>
}

/** A one-shot timer that can be paused. It never causes a render. */
export function useTimerWithPause() {
  const active = useRef<Countdown>(undefined)

  const stopTimer = () => {
    clearTimeout(active.current?.pending)
    active.current = undefined
  }

  const resumeTimer = () => {
    const countdown = active.current
    if (!countdown || countdown.pending) return
    countdown.startedAt = Date.now()
    countdown.pending = setTimeout(() => {
      // Ended first, so that the callback may start the next one.
      stopTimer()
      countdown.onExpire()
    }, countdown.remaining)
  }

  const pauseTimer = () => {
    const countdown = active.current
    if (!countdown?.pending) return
    clearTimeout(countdown.pending)
    countdown.pending = undefined
    countdown.remaining -= Date.now() - countdown.startedAt
  }

  const startTimer = (onExpire: () => void, duration: number, isPaused = false) => {
    stopTimer()
    active.current = {onExpire, remaining: duration, startedAt: 0}
    if (!isPaused) resumeTimer()
  }

  useEffect(() => stopTimer, [])

  return {startTimer, stopTimer, pauseTimer, resumeTimer}
}

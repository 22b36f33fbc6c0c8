import {useEffect, useEffectEvent} from 'react'
import type {MediaCacheEntity} from '@/store'
import {useTimerWithPause} from './useTimerWithPause'

interface MediaTimerOptions {
  media?: MediaCacheEntity
  /** The picture or video belongs to the open story. */
  isActive: boolean
  isPaused: boolean
  onTimerEnd: () => void
}

/** Ends each picture or video after its time. A pause stops the clock. */
export function useMediaTimer({media, isActive, isPaused, onTimerEnd}: MediaTimerOptions) {
  const {startTimer, stopTimer, pauseTimer, resumeTimer} = useTimerWithPause()
  const end = useEffectEvent(onTimerEnd)
  const start = useEffectEvent(() => {
    if (media) startTimer(() => end(), media.durationMs, isPaused)
  })
  const setPaused = useEffectEvent(() => (isPaused ? pauseTimer() : resumeTimer()))
  const stop = useEffectEvent(stopTimer)

  useEffect(() => {
    if (!isActive) return
    start()
    return () => stop()
  }, [isActive, media?.id, media?.isReady])

  useEffect(() => {
    setPaused()
  }, [isPaused])
}

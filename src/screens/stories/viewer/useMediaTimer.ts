import {useEffect, useEffectEvent} from 'react'
import type {MediaCacheEntity} from '@/store'
import {useTimerWithPause} from './useTimerWithPause'

interface MediaTimerOptions {
  media?: MediaCacheEntity
  /** Its story is the open one. */
  isActive: boolean
  isPaused: boolean
  onTimerEnd: () => void
}

/** Each picture or video has its time. A pause leaves what is left of it. */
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

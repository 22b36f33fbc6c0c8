import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {invalidate, QueryKeys} from '@/api'
import type {Visit} from '@/api/schema'
import {useCallAfter, useNow} from '@/hooks'
import {getVisitTime} from '@/utils/visitTime'
import {isVisitContinues, isVisitOnline} from '../visitRules'

/**
 * How far an online visit has come: it waits, runs, and may end while it is looked at. Only while it
 * runs does its clock tick.
 */
export function useVisitProgress(visit: Visit) {
  const {now, resumeNowUpdate, pauseNowUpdate, refreshNow} = useNow()
  const {start, end} = getVisitTime(visit)
  const isOnline = isVisitOnline(visit)
  const isRunning = isOnline && isVisitContinues(visit, now)
  // Stays true, so that a visit which ends on the screen still shows that it has ended.
  const [wasSeenRunning, setWasSeenRunning] = useState(isRunning)
  if (isRunning && !wasSeenRunning) setWasSeenRunning(true)

  const startTime = Number(start)
  const isAwaited = isOnline && !visit.isCancelled && startTime > Number(now)
  useCallAfter(isAwaited ? startTime : undefined, refreshNow)

  const wasRunning = useRef(isRunning)
  const followClock = useEffectEvent(() => {
    if (isRunning) resumeNowUpdate()
    else pauseNowUpdate()
    if (wasRunning.current && !isRunning) invalidate(QueryKeys.appointments)
    wasRunning.current = isRunning
  })
  useEffect(followClock, [isRunning])

  const totalSeconds = start && end ? end.diff(start, 'second') : undefined
  const elapsedSeconds = isRunning ? now.diff(start, 'second') : totalSeconds
  return {
    isOnline,
    wasSeenRunning,
    elapsedSeconds: wasSeenRunning ? elapsedSeconds : undefined,
    /** From 0 to 1; unknown for a visit without an end, and clocks may differ. */
    share:
      wasSeenRunning && totalSeconds && elapsedSeconds !== undefined
        ? Math.min(Math.max(elapsedSeconds / totalSeconds, 0), 1)
        : undefined,
  }
}

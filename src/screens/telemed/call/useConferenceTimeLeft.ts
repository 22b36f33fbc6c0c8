import {useEffect, useEffectEvent} from 'react'
import {useNow} from '@/hooks'
import {
  type ActiveConferenceMirror,
  selectActiveConference,
  selectIsCallActive,
  useAppSelector,
} from '@/store'
import {getDurationString} from '@/utils/text'

type Conference = ActiveConferenceMirror['conference']

/** Seconds until the consultation ends; nothing when that isn't known, or it should have ended. */
export function getSecondsLeft({timer, data}: Conference, now: number): number | undefined {
  if (!timer) {
    const left = data?.finishDate ? Math.trunc((Date.parse(data.finishDate) - now) / 1000) : -1
    return left >= 0 ? left : undefined
  }
  const {paused, minutes, seconds, timeToEnd, receivedAt} = timer
  const isTold = paused && minutes !== null && seconds !== null
  const left = isTold
    ? minutes * 60 + seconds
    : Math.floor((timeToEnd - (paused ? 0 : now - receivedAt)) / 1000)
  return left > 0 ? left : undefined
}

/** When the consultation ends, as the video service wants it: ISO 8601 in UTC. */
export function getConferenceEnd({timer, data}: Conference): string | undefined {
  const end =
    timer && !timer.paused ? timer.receivedAt + timer.timeToEnd : Date.parse(data?.finishDate ?? '')
  return Number.isFinite(end) ? new Date(end).toISOString() : undefined
}

/** The time that is left of the running consultation, such as "12:34". */
export function useConferenceTimeLeft() {
  const isCallActive = useAppSelector(selectIsCallActive)
  const conference = useAppSelector(selectActiveConference)?.conference
  const {now, resumeNowUpdate, pauseNowUpdate} = useNow()
  const isRunning = isCallActive && !!conference?.data

  const follow = useEffectEvent(() => (isRunning ? resumeNowUpdate() : pauseNowUpdate()))
  useEffect(() => {
    follow()
  }, [isRunning])

  const seconds = isRunning ? getSecondsLeft(conference, now.valueOf()) : undefined
  return seconds === undefined ? undefined : getDurationString(seconds)
}

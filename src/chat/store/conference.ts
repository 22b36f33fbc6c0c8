import type {ConferenceData} from '../wire'
import {change} from './change'
import {
  type ChatConference,
  type ChatState,
  type ConferenceState,
  ConferenceStateEnum,
  type ConferenceTimer,
  noConference,
} from './records'

interface ConferenceChange {
  conferenceData?: ConferenceData | null
  conferenceState?: ConferenceState
}

export function setConference(
  state: ChatState,
  {conferenceData, conferenceState}: ConferenceChange,
): ChatState {
  const held = state.conference
  const isSame = held.data?.id === conferenceData?.id
  if (conferenceState === ConferenceStateEnum.INACTIVE) {
    // The end of another call doesn't end this one.
    return isSame ? change(state, {conference: noConference}) : state
  }
  const data = (isSame && held.data ? {...held.data, ...conferenceData} : conferenceData) ?? null
  const conference: ChatConference = {
    data,
    state: conferenceState ?? held.state,
    timer:
      data?.remainingDuration == null
        ? held.timer
        : startTimer({timeToEnd: data.remainingDuration}, conferenceState === 'PAUSED'),
  }
  return {...state, conference}
}

type TimeLeft = Pick<ConferenceTimer, 'timeToEnd'> & Partial<ConferenceTimer>

const startTimer = (
  {timeToEnd, minutes = null, seconds = null}: TimeLeft,
  paused: boolean,
): ConferenceTimer => ({timeToEnd, minutes, seconds, receivedAt: Date.now(), paused})

export const setConferenceTimer = (
  state: ChatState,
  {timerData, paused = false}: {timerData?: TimeLeft | null; paused?: boolean},
) =>
  change(state, {
    conference: change(state.conference, {
      timer: timerData ? startTimer(timerData, paused) : null,
    }),
  })

/** In whole seconds, never less than 0. */
export function getTimeLeft({timer, data}: ChatConference, now: number) {
  const toSeconds = (milliseconds: number) => Math.max(0, Math.floor(milliseconds / 1000))
  if (!timer) return data?.finishDate ? toSeconds(Date.parse(data.finishDate) - now) : 0
  const {timeToEnd, minutes, seconds, receivedAt, paused} = timer
  if (!paused) return toSeconds(timeToEnd - (now - receivedAt))
  return minutes === null || seconds === null ? toSeconds(timeToEnd) : minutes * 60 + seconds
}

/** The person on the other side of the call; null without a call. */
export function getConferenceContactId(
  user: {userId: number} | null | undefined,
  conference: {userId: number; contactId: number} | null | undefined,
): number | null {
  if (!user || !conference) return null
  return user.userId === conference.userId ? conference.contactId : conference.userId
}

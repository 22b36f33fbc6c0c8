import {useRef, useState} from 'react'
import {useAppInfo, useChosenOwner} from '@/api'
import {selectActiveConference, useAppSelector} from '@/store'
import {useOnlineVisits} from '../useOnlineVisits'
import {correctClock, findTimesWith, isWithinMessageWindow} from './messageWindows'

const VISITS_PAGE_SIZE = 100

/** The clinic takes messages to a doctor around the patient's online visits with them. */
export function useMessageWindows() {
  const {appInfo} = useAppInfo()
  const {data: owner} = useChosenOwner()
  const {visits, toCome, toldAt} = useOnlineVisits(VISITS_PAGE_SIZE, {
    includeCancelled: true,
    clinicId: owner?.clinicIds[0],
  })
  const finishDate = useAppSelector(selectActiveConference)?.conference.data?.finishDate

  const decide = (room: object) => {
    if (!appInfo) return false
    // A group has no other person.
    const userId = 'userId' in room ? Number(room.userId) : 0
    const times = userId ? findTimesWith(visits, userId) : []
    if (!times.length) return true
    const now = correctClock(Date.now(), toCome, toldAt)
    const conferenceFinish = finishDate ? Date.parse(finishDate) : undefined
    return times.some(time => isWithinMessageWindow(now, {...time, conferenceFinish}, appInfo))
  }
  // One function for the chat, which asks it again and again.
  const latest = useRef(decide)
  latest.current = decide
  const [ask] = useState(() => (room: object) => latest.current(room))
  return ask
}

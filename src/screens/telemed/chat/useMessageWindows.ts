import {useRef, useState} from 'react'
import {useAppInfo, useChosenOwner, useVisitsInfinite} from '@/api'
import {selectActiveConference, useAppSelector, useIsAuthorized} from '@/store'
import {findRelevantVisit, isWithinMessageWindow} from './messageWindows'

const VISITS_PAGE_SIZE = 100

function useOnlineVisits() {
  const isAuthorized = !!useIsAuthorized()
  const {data: owner} = useChosenOwner()
  const query = {
    includeCancelled: true,
    mmkId: owner?.number || undefined,
    clinicId: owner?.clinicIds[0],
  }
  const options = {enabled: isAuthorized && !!owner, initialCount: VISITS_PAGE_SIZE}
  const future = useVisitsInfinite({...query, futureVisits: true}, options)
  const past = useVisitsInfinite({...query, futureVisits: false}, options)
  return [future, past]
    .flatMap(({data}) => data?.pages.flat() ?? [])
    .filter(({isOnlineConsultation}) => isOnlineConsultation)
}

/** The clinic takes messages to a doctor around the patient's online visits with them. */
export function useMessageWindows() {
  const {appInfo} = useAppInfo()
  const visits = useOnlineVisits()
  const finishDate = useAppSelector(selectActiveConference)?.conference.data?.finishDate

  const decide = (room: object) => {
    if (!appInfo) return false
    // A group has no other person.
    const userId = 'userId' in room ? Number(room.userId) : 0
    const visit = userId ? findRelevantVisit(visits, userId, Date.now()) : undefined
    if (!visit) return true
    const conferenceFinish = finishDate ? Date.parse(finishDate) : undefined
    return isWithinMessageWindow(Date.now(), {...visit, conferenceFinish}, appInfo)
  }
  // One function for the chat, which asks it again and again.
  const latest = useRef(decide)
  latest.current = decide
  const [ask] = useState(() => (room: object) => latest.current(room))
  return ask
}

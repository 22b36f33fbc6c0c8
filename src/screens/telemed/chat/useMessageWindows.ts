import {useAppInfo, useEverybodysVisits} from '@/api'
import {selectActiveConference, selectIsChatShown, useAppSelector} from '@/store'
import {correctClock, findTimesWith, isWithinMessageWindow} from './messageWindows'

/** The first hundred, both of those to come and of those past. */
const VISITS = {includeCancelled: true, startIndex: 0, count: 100}

/**
 * The clinic takes messages to a doctor around the online visits with them. The patient may talk about one
 * child while another is chosen, so everybody's visits count.
 */
export function useMessageWindows() {
  const {appInfo} = useAppInfo()
  // A closed chat stays mounted. Its reads would hold up what the patient waits for, after each booking.
  const enabled = useAppSelector(selectIsChatShown)
  const toCome = useEverybodysVisits({...VISITS, futureVisits: true}, {enabled})
  const over = useEverybodysVisits({...VISITS, futureVisits: false}, {enabled})
  const finishDate = useAppSelector(selectActiveConference)?.conference.data?.finishDate

  return (room: object) => {
    if (!appInfo) return false
    // A group has no other person.
    const userId = 'userId' in room ? Number(room.userId) : 0
    // Until all visits are there, one of them may be a consultation that is running now.
    if (!userId || !toCome || !over) return true
    const times = findTimesWith([...toCome, ...over], userId)
    if (!times.length) return true
    const now = correctClock(Date.now(), toCome)
    const conferenceFinish = finishDate ? Date.parse(finishDate) : undefined
    return times.some(time => isWithinMessageWindow(now, {...time, conferenceFinish}, appInfo))
  }
}

import {useState} from 'react'
import {showApiError, useCancelVisit, useUserInfo} from '@/api'
import type {Visit} from '@/api/schema'
import {useOneAtATime} from '@/hooks'
import {useNavigation} from '@/scenes'
import {deleteVisitCalendarEvent} from '@/storage/visitCalendarEvents'
import {getVisitTime} from '@/utils/visitTime'

/** A visit can be cancelled until it begins, unless its consultation runs already. */
export const isCancelAllowed = (visit: Visit, now = new Date()) =>
  !visit.isCancelled && !getVisitTime(visit).start?.isBefore(now) && !visit.chatInfo?.conferenceId

export function useCancellation(visit: Visit, clinicId?: number) {
  const navigation = useNavigation()
  const {mmkId} = useUserInfo()
  const {run, isStillHere} = useOneAtATime()
  const cancel = useCancelVisit()
  const [state, setState] = useState<'planned' | 'cancelling' | 'cancelled'>('planned')

  const cancelVisit = () =>
    run(async () => {
      setState('cancelling')
      try {
        await cancel({planningId: visit.id, clinicId, mmkId})
      } catch (error) {
        setState('planned')
        showApiError(error)
        return
      }
      setState('cancelled')
      await deleteVisitCalendarEvent(visit.id)
      if (!isStillHere()) return
      navigation.leaveFlow()
      navigation.push('VisitCancelled')
    })

  return {
    isCancelling: state === 'cancelling',
    isCancelOffered: state !== 'cancelled' && isCancelAllowed(visit),
    cancelVisit,
  }
}

import {useAppInfo, useUserInfo} from '@/api'
import type {AppInfo, UserInfo, Visit} from '@/api/schema'
import brandConfig from '@/config/brandConfig'
import {useCallAfter, useNow} from '@/hooks'
import {getVisitTime} from '@/utils/visitTime'
import {isVisitFinished, isVisitOnline} from './visitRules'

/** The clinic takes money only for visits at branches that keep the patient's card. */
export function isPaymentOffered(
  visit: Visit,
  {isPaymentsEnabled, showPayVisitButton}: AppInfo,
  {mmkList = []}: UserInfo,
  clinicId = visit.clinicId,
) {
  const kind = isVisitOnline(visit) ? 'online' : 'offline'
  return (
    !!isPaymentsEnabled &&
    !visit.isCancelled &&
    !visit.isPaid &&
    (showPayVisitButton === 'all' || showPayVisitButton === kind) &&
    mmkList.some(({clinicIds}) => !!clinicId && clinicIds?.includes(clinicId))
  )
}

/** Whether the chosen patient can pay a visit in the app. */
export function useIsPaymentOffered() {
  const {appInfo} = useAppInfo()
  const {userInfo} = useUserInfo()
  return (visit: Visit, clinicId?: number) =>
    !!appInfo && !!userInfo && isPaymentOffered(visit, appInfo, userInfo, clinicId)
}

/** Whether the patient can tell the doctor that they have come: until the visit ends before their eyes. */
export function useIsArrivalOffered(visit: Visit) {
  const {now, refreshNow} = useNow()
  const isOffered =
    brandConfig.abilities.is_visit_came_enabled &&
    !!visit.canAcceptICameMessage &&
    !isVisitOnline(visit) &&
    !isVisitFinished(visit, now)

  useCallAfter(isOffered ? Number(getVisitTime(visit).end) : undefined, refreshNow)
  return isOffered
}

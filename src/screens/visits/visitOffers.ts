import {useAppInfo, useUserInfo} from '@/api'
import type {AppInfo, UserInfo, Visit} from '@/api/schema'
import brandConfig from '@/config/brandConfig'
import {isVisitFinished, isVisitOnline} from '@/screens/booking'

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
  const {userInfo, isLoaded} = useUserInfo()
  return (visit: Visit, clinicId?: number) =>
    !!appInfo && isLoaded && !!userInfo && isPaymentOffered(visit, appInfo, userInfo, clinicId)
}

/** Whether the patient can tell the doctor that they have come. */
export const isArrivalOffered = (visit: Visit) =>
  brandConfig.abilities.is_visit_came_enabled &&
  !!visit.canAcceptICameMessage &&
  !isVisitOnline(visit) &&
  !isVisitFinished(visit)

import {PREFETCH_PAGE_SIZE, useChosenOwner, useVisitsInfinite} from '@/api'
import {useIsAuthorized} from '@/store'

/** The chosen patient's consultations, those to come before those past. */
export function useOnlineVisits() {
  const isAuthorized = !!useIsAuthorized()
  const {data: owner} = useChosenOwner()
  const query = {includeCancelled: false, mmkId: owner?.number || undefined}
  const options = {
    enabled: isAuthorized && !!owner,
    initialCount: PREFETCH_PAGE_SIZE.TELEMED_VISITS,
  }
  const future = useVisitsInfinite({...query, futureVisits: true}, options)
  const past = useVisitsInfinite({...query, futureVisits: false}, options)

  return {
    visits: [future, past]
      .flatMap(({data}) => data?.pages.flat() ?? [])
      .filter(({isOnlineConsultation}) => isOnlineConsultation),
    isLoading: future.isFetching || past.isFetching,
  }
}

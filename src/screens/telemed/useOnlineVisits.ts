import {useChosenOwner, useVisitsInfinite} from '@/api'
import type {VisitListQuery} from '@/api/schema'
import {useIsAuthorized} from '@/store'

/** The chosen patient's consultations, those to come before those past. */
export function useOnlineVisits(initialCount: number, wish: Omit<VisitListQuery, 'mmkId'>) {
  const isAuthorized = !!useIsAuthorized()
  const {data: owner} = useChosenOwner()
  const query = {...wish, mmkId: owner?.number || undefined}
  const options = {enabled: isAuthorized && !!owner, initialCount}
  const future = useVisitsInfinite({...query, futureVisits: true}, options)
  const past = useVisitsInfinite({...query, futureVisits: false}, options)

  const [toCome = [], over = []] = [future, past].map(({data}) =>
    data?.pages.flat().filter(({isOnlineConsultation}) => isOnlineConsultation),
  )
  return {
    visits: [...toCome, ...over],
    toCome,
    /** When the clinic has told of those to come, by the phone's clock. */
    toldAt: future.dataUpdatedAt,
    isLoading: future.isFetching || past.isFetching,
  }
}

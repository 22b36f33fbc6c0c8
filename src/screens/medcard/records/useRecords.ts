import {invalidate, QueryKeys, showApiError, useChosenOwner, useMmkHeadersInfinite} from '@/api'
import type {MmkHeadersQuery} from '@/api/schema'
import {usePagedList} from '@/components'

export interface RecordChoices {
  search: string
  /** 0 for all; absent when no type is marked */
  recordTypeId?: number
  sortOrder: NonNullable<MmkHeadersQuery['sortOrder']>
}

const isUntouched = ({search, recordTypeId, sortOrder}: RecordChoices) =>
  !search && recordTypeId === 0 && sortOrder === 'desc'

/**
 * The records of the chosen owner. Whether there are any is told by the list without filters, which
 * is read ahead at start: a search that finds nothing doesn't mean that the card is empty.
 */
export function useRecords(choices: RecordChoices) {
  const chosen = useChosenOwner()
  const {data: owner, isFetching: isWaiting} = chosen
  const ofOwner = {mmkId: owner?.number || undefined, clinicId: owner?.clinicIds[0]}
  const options = {enabled: !!owner}
  const waiting = {
    isWaiting,
    waitingError: chosen.error,
    onRetryWaiting: chosen.refetch,
  }

  const allRead = useMmkHeadersInfinite(ofOwner, options)
  const foundRead = useMmkHeadersInfinite(
    {
      ...ofOwner,
      recordTypeIdFilter: choices.recordTypeId,
      filterString: choices.search,
      sortOrder: choices.sortOrder,
    },
    options,
  )
  const all = usePagedList(allRead, waiting)
  const found = usePagedList(foundRead, waiting)

  const refresh = async () => {
    // The lists of other choices as well, once they are shown.
    invalidate(QueryKeys.medicalRecords)
    const going = {cancelRefetch: false}
    const reads = await Promise.all([allRead.refetch(going), foundRead.refetch(going)])
    const failed = reads.find(({error, data}) => error && data)
    if (failed) showApiError(failed.error)
  }

  return {
    ownerNumber: owner?.number,
    isCardKnown: !!owner && !!allRead.data,
    hasRecords: all.items.length > 0,
    cardError: all.listProps.error,
    retryCard: owner ? refresh : chosen.refetch,
    /** The same records, until the list with the choices has come. */
    ...(isUntouched(choices) && found.items.length === 0 ? all : found),
    isRefreshing: !!foundRead.data && foundRead.isFetching && !foundRead.isFetchingNextPage,
    refresh,
  }
}

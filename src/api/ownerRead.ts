import type {UseQueryResult} from '@tanstack/react-query'
import {useChosenOwner} from './owners'

/**
 * For reads of the chosen owner's card. They begin when the owner is known. A screen sees the wait
 * for the owner, and its failure, as part of the read.
 */
export function useOwnerRead() {
  const chosen = useChosenOwner()
  const {data: owner, isFetching: isWaiting} = chosen

  return {
    owner: {mmkId: owner?.number || undefined, clinicId: owner?.clinicIds[0]},
    isOwnerKnown: !!owner,
    toOwnerRead: <Data>({
      data,
      dataUpdatedAt,
      isFetching,
      error,
      errorUpdateCount,
      refetch,
    }: UseQueryResult<Data, unknown>) => ({
      data,
      /** 0 before the first answer */
      readAt: dataUpdatedAt,
      errorUpdateCount,
      isLoading: data === undefined && (isWaiting || isFetching),
      isFetching,
      error: error ?? chosen.error,
      refetch: async () => {
        if (owner) await refetch()
        else chosen.refetch()
      },
    }),
  }
}

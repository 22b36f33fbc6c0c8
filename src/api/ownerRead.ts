import type {UseQueryResult} from '@tanstack/react-query'
import {useChosenOwner} from './owners'

/**
 * For reads of the chosen owner's card. They begin when it is known whose card it is; for a screen
 * that wait is a part of the read, and so is its failure.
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
      error: error ?? (owner ? undefined : chosen.error),
      refetch: async () => {
        if (owner) await refetch()
        else chosen.refetch()
      },
    }),
  }
}

import {notifyManager} from '@tanstack/react-query'
import {useSyncExternalStore} from 'react'
import {queryClient} from './queryClient'

const onCacheChange = (tell: () => void) =>
  queryClient.getQueryCache().subscribe(notifyManager.batchCalls(tell))

/**
 * A record as another read has brought it, for as long as the cache holds that. Unlike placeholder
 * data it also stays when the record's own read fails.
 */
export const useFromCache = <Found>(find: () => Found | undefined) =>
  useSyncExternalStore(onCacheChange, find)

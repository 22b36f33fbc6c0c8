import {notifyManager} from '@tanstack/react-query'
import {useSyncExternalStore} from 'react'
import {queryClient} from './queryClient'

const onCacheChange = (tell: () => void) =>
  queryClient.getQueryCache().subscribe(notifyManager.batchCalls(tell))

/**
 * A record that another read has put into the cache, for as long as it is there. Unlike placeholder
 * data it also stays when the record's own read fails.
 */
export const useFromCache = <Found>(find: () => Found | undefined) =>
  useSyncExternalStore(onCacheChange, find)

import {useAppInfo} from '@/api'
import {useToday} from '@/hooks'
import {addDays} from '@/utils/days'

/** The last day whose free times the clinic keeps ready. None when it looks them up each time. */
export function useCalendarMaxDate() {
  const {appInfo} = useAppInfo()
  const today = useToday()
  const {useTimeSlotsCache: isCached, timeSlotsCacheDepth: depth} = appInfo ?? {}
  return isCached && depth ? addDays(today, depth) : undefined
}

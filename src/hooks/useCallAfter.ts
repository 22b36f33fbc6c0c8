import {useEffect, useEffectEvent} from 'react'
import {callAt} from '@/utils/callAt'

/**
 * Calls one millisecond after the given moment: only then do comparisons with a visit's start or end
 * tell that it is running or over.
 */
export function useCallAfter(moment: number | undefined, action: () => void) {
  const act = useEffectEvent(action)
  useEffect(() => {
    if (moment && Number.isFinite(moment)) return callAt(moment + 1, () => act())
  }, [moment])
}

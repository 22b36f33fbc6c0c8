import {useEffect, useEffectEvent} from 'react'
import {callAt} from '@/utils/callAt'

/**
 * Calls right after a moment, if there is one: a visit runs after its start and is over after its end,
 * not at them.
 */
export function useCallAfter(moment: number | undefined, action: () => void) {
  const act = useEffectEvent(action)
  useEffect(() => {
    if (moment && Number.isFinite(moment)) return callAt(moment + 1, () => act())
  }, [moment])
}

/*
 * Reports a navigation event with the doctor's name once the name and the navigation state are
 * both there. The ref outlives renders, so a later change of either doesn't send it again.
 */
import {useEffect, useRef} from 'react'
import {useNavigationState} from '@/store'
import {AnalyticEventName, analytics} from '@/utils/analytics'

/** Tells once whose page was opened, and from where. */
export function useDoctorScreenAnalytics(name: string) {
  const navigationState = useNavigationState()
  const isReported = useRef(false)

  useEffect(() => {
    if (!navigationState || !name || isReported.current) return
    isReported.current = true
    const {previousScreen: from, currentScreen: to} = navigationState
    analytics.reportEvent({
      name: AnalyticEventName.Navigation,
      attributes: {from, to, doctor: {name}},
    })
  }, [navigationState, name])
}

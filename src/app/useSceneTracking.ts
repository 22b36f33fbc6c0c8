import type {NavigationState} from '@react-navigation/native'
import {useRef} from 'react'
import {noteOtherButtons} from '@/primitives/secondTap'
import {getActiveRouteFromState, navigationService} from '@/scenes'
import {setCurrentScreen, useAppDispatch} from '@/store'
import {AnalyticEventName, analytics} from '@/utils/analytics'
import {checkInitialNotification} from './push/setupPush'

/** Reports the shown scene to the store and to analytics. */
export function useSceneTracking() {
  const dispatch = useAppDispatch()
  const shownScene = useRef<string>(undefined)

  const onReady = () => {
    const state = navigationService.navigatorRef.current?.getRootState()
    shownScene.current = getActiveRouteFromState(state)?.name
    navigationService.onNavigationStateChange(state)
    checkInitialNotification()
  }

  const onStateChange = (state?: NavigationState) => {
    const from = shownScene.current
    const to = getActiveRouteFromState(state)?.name
    if (from !== to) {
      noteOtherButtons()
      dispatch(setCurrentScreen(to ?? ''))
      analytics.reportEvent({name: AnalyticEventName.Navigation, attributes: {from, to}})
      shownScene.current = to
    }
    navigationService.onNavigationStateChange(state)
  }

  return {onReady, onStateChange}
}

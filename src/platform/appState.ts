import {useSyncExternalStore} from 'react'
import {AppState} from 'react-native'

/** "inactive" is the moment between the two, such as under the list of running apps. */
export type AppStateName = 'active' | 'background' | 'inactive'

export const getAppState = () => AppState.currentState as AppStateName

export function onAppStateChange(listener: (state: AppStateName) => void) {
  const subscription = AppState.addEventListener('change', state => listener(state as AppStateName))
  return () => subscription.remove()
}

/** Runs the action at once, or when the patient comes back from another app. */
export function whenInFront(work: () => void) {
  if (getAppState() === 'active') {
    work()
    return
  }
  const stopListening = onAppStateChange(state => {
    if (state !== 'active') return
    stopListening()
    work()
  })
}

/** "active" in the foreground, "background" behind another app. */
export const useAppState = () => useSyncExternalStore(onAppStateChange, getAppState)

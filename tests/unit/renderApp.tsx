import type {NavigationState, PartialState} from '@react-navigation/native'
import {act, render} from '@testing-library/react'
import {queryClient} from '@/api'
import type {AppInfo} from '@/api/schema'
import {App} from '@/app/App'
import {navigationService} from '@/scenes'
import {
  applicationStore,
  devSettingsRegistry,
  setIsAppStartupFinished,
  setIsAuthorized,
  setIsOnboardingPassed,
  setIsPinPassed,
  setTokens,
} from '@/store'

const {dispatch} = applicationStore

/** Each action with the time that the navigation takes for it. Needs fake timers. */
export async function go(...actions: (() => unknown)[]) {
  for (const action of actions) {
    await act(async () => {
      action()
    })
    await act(async () => {
      jest.advanceTimersByTime(1500)
    })
  }
}

/** The whole app as it is after its start, without a server. */
export async function renderApp({isGuest = false, appInfo = {} as AppInfo} = {}) {
  queryClient.setQueryData(['get', '/appInfo', {}], appInfo)
  devSettingsRegistry.selectDevSettingByCode(devSettingsRegistry.getAppCode())
  if (isGuest) dispatch(setIsAuthorized(false))
  else dispatch(setTokens({authToken: 'token', refreshToken: 'token'}))
  dispatch(setIsPinPassed(!isGuest))
  dispatch(setIsOnboardingPassed(true))
  dispatch(setIsAppStartupFinished(true))
  await go(() => render(<App />))
}

type AnyState = NavigationState | PartialState<NavigationState>

function pathIn(state?: AnyState): string[] {
  const index = state?.index ?? 0
  const shown = state?.routes[index]
  if (!state || !shown) return []
  const below = state.type === 'stack' ? state.routes.slice(0, index).map(({name}) => name) : []
  return [...below, ...(shown.state ? pathIn(shown.state) : [shown.name])]
}

/** The scenes that Back would lead through, the shown one last: "Home > VisitInfo". */
export const shownPath = () =>
  pathIn(navigationService.navigatorRef.current?.getRootState()).join(' > ')

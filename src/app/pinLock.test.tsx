import type {NavigationState, PartialState} from '@react-navigation/native'
import {act, fireEvent, render} from '@testing-library/react'
import {queryClient} from '@/api'
import {navigationService, openTab} from '@/scenes'
import {
  applicationStore,
  setIsAppStartupFinished,
  setIsOnboardingPassed,
  setIsPinPassed,
  setNavRedirectRouteAndParams,
  setTokens,
} from '@/store'
import {App} from './App'

jest.mock('@/platform/network', () => ({onNetworkChange: () => () => {}}))

const {dispatch} = applicationStore
const {navigatorRef} = navigationService

type AnyState = NavigationState | PartialState<NavigationState>

/** The scenes that Back would lead through, the shown one last. */
function pathIn(state?: AnyState): string[] {
  const index = state?.index ?? 0
  const shown = state?.routes[index]
  if (!state || !shown) return []
  const below = state.type === 'stack' ? state.routes.slice(0, index).map(({name}) => name) : []
  return [...below, ...(shown.state ? pathIn(shown.state) : [shown.name])]
}
const shownPath = () => pathIn(navigatorRef.current?.getRootState()).join(' > ')

const go = async (...actions: (() => unknown)[]) => {
  for (const action of actions) {
    await act(async () => {
      action()
      jest.advanceTimersByTime(1500)
    })
  }
}

const pressBack = () => fireEvent.keyDown(window, {key: 'Escape'})
const lock = () => dispatch(setIsPinPassed(false))
const unlock = () => dispatch(setIsPinPassed(true))

beforeEach(async () => {
  jest.useFakeTimers()
  queryClient.setQueryData(['get', '/appInfo', {}], {})
  dispatch(setTokens({authToken: 'token', refreshToken: 'token'}))
  dispatch(setIsOnboardingPassed(true))
  dispatch(setIsAppStartupFinished(true))
  unlock()
  await go(() => render(<App />))
})
afterEach(() => jest.useRealTimers())

test.each([
  ['a scene of a tab', () => navigationService.push('VisitsList')],
  ['another tab', () => openTab('MedCard')],
  ['a modal scene', () => navigationService.push('EditProfileStack')],
])('from %s nothing but the PIN is left, and nothing leads around it', async (_, openScene) => {
  await go(openScene, lock)
  expect(shownPath()).toBe('Pin')

  await go(
    pressBack,
    () => openTab('Home'),
    () => navigationService.navigate('VisitsList'),
    () => navigationService.push('EditProfileStack'),
    () => navigationService.reset({routes: [{name: 'MainTabs'}]}),
    () => dispatch(setNavRedirectRouteAndParams(['VisitsList'])),
  )
  expect(shownPath()).toBe('Pin')
})

test('a screen that is gone cannot open another one over the PIN', async () => {
  const staleNavigator = navigatorRef.current
  await go(lock, () => staleNavigator?.navigate('VisitsList'))
  expect(shownPath()).toBe('Pin')
})

test('after the PIN the last tab opens, and over it what was asked for', async () => {
  await go(
    () => openTab('MedCard'),
    lock,
    () => dispatch(setNavRedirectRouteAndParams(['VisitsList'])),
    unlock,
  )
  expect(shownPath()).toBe('MedCard > VisitsList')
  await go(pressBack)
  expect(shownPath()).toBe('MedCard')
})

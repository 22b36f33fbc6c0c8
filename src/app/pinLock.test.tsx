import {fireEvent, screen} from '@testing-library/react'
import {navigationService, openTab} from '@/scenes'
import {
  applicationStore,
  hideRequestReview,
  setIsPinPassed,
  setNavRedirectRouteAndParams,
  showRequestReview,
} from '@/store'
import {go, renderApp, shownPath} from '../../tests/unit/renderApp'

jest.mock('@/platform/network', () => ({onNetworkChange: () => () => {}}))

const {dispatch} = applicationStore

const pressBack = () => fireEvent.keyDown(window, {key: 'Escape'})
const lock = () => dispatch(setIsPinPassed(false))
const unlock = () => dispatch(setIsPinPassed(true))

beforeEach(async () => {
  jest.useFakeTimers()
  await renderApp()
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

test('a question that was open does not lie over the PIN', async () => {
  await go(() => dispatch(showRequestReview()))
  expect(screen.queryByText('Ask later')).not.toBeNull()
  await go(lock)
  expect(screen.queryByText('Ask later')).toBeNull()
  await go(() => dispatch(hideRequestReview()))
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

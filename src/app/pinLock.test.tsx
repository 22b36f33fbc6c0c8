import {fireEvent, screen} from '@testing-library/react'
import {TextInput} from 'react-native'
import {captchaService} from '@/api'
import {navigationService, openTab} from '@/scenes'
import {
  applicationStore,
  hideRequestReview,
  setIsPinPassed,
  setNavRedirectRouteAndParams,
  showRequestReview,
} from '@/store'
import {go, renderApp, shownPath} from '../../tests/unit/renderApp'
import {showInApp} from '../../tests/unit/renderInApp'
import {BehindPin} from './BehindPin'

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

test('what was open over the scenes does not lie over the PIN', async () => {
  const giveUp = jest.fn()
  const overlays = () => screen.queryAllByText(/Ask later|Security check/).length
  await go(
    () => dispatch(showRequestReview()),
    () => captchaService.requestToken('site', 'smartcaptcha').catch(giveUp),
  )
  expect(overlays()).toBe(2)
  await go(lock)
  expect(overlays()).toBe(0)
  expect(giveUp).toHaveBeenCalled()
  await go(() => dispatch(hideRequestReview()))
})

test('what goes on behind the PIN is neither seen nor reached, and keeps its state', async () => {
  showInApp(
    <BehindPin>
      <TextInput aria-label="message" />
    </BehindPin>,
  )
  const field = screen.getByRole('textbox', {name: 'message'})
  fireEvent.change(field, {target: {value: 'I feel dizzy'}})

  await go(lock)
  expect(screen.queryByRole('textbox', {name: 'message'})).toBeNull()
  expect(getComputedStyle(field.closest('[inert]') as Element).opacity).toBe('0')
  await go(unlock)
  expect(screen.getByRole('textbox', {name: 'message'})).toBe(field)
  expect(field).toHaveProperty('value', 'I feel dizzy')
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

/*
 * Runs the whole app and checks where presses, Back and redirects lead, mostly by comparing the
 * path of the shown scenes. Timers are faked for each test, so delayed work proceeds only when the
 * clock is advanced.
 */
import {act, fireEvent, screen} from '@testing-library/react'
import {Text} from 'react-native'
import {useChangeEmailMutation} from '@/api'
import {navigationService, openTab} from '@/scenes'
import {applicationStore, setIsPinPassed, setNavRedirectRouteAndParams, setTokens} from '@/store'
import {go, renderApp, shownPath} from '../../tests/unit/renderApp'
import {scriptPaths} from '../../tests/unit/scriptedServer'
import {EDIT_PROFILE_SCENES} from './sceneTables'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const press = (text: string) => () => fireEvent.click(screen.getByText(text))
/**
 * Escape in the browser window plays the part of Back.
 */
const pressBack = () => fireEvent.keyDown(window, {key: 'Escape'})

test('a guest who presses a tab is asked to sign in, and again when they come back to it', async () => {
  await renderApp({isGuest: true})
  // Back from the sign-in returns to the home tab, so the second tab has to ask anew. The path
  // expected below holds the sign-in once, not twice.
  for (const action of [press('Med Card'), pressBack, press('Profile')]) {
    await act(async () => void action())
    await act(async () => void jest.advanceTimersByTime(400))
  }
  expect(shownPath()).toBe('Home > SignInWithEmail')
})

test('Back leads from the first scene of a tab to the home tab', async () => {
  await renderApp()
  await go(press('Profile'), pressBack)
  expect(shownPath()).toBe('Home')
})

test('a scene that can’t be rendered says so, and Back leads on', async () => {
  // React reports a caught rendering error to the console as well; this keeps the expected one out
  // of the test's output.
  jest.spyOn(console, 'error').mockImplementation(() => {})
  // An object where a text belongs makes React throw during render. The cast gets it past the
  // types.
  const title = {text: 'a title of another form'} as never
  await renderApp()
  await go(() => navigationService.push('PushDetails', {notification: {id: '1', title}}))
  expect(screen.getByRole('alert').textContent).toMatch('something went wrong')
  await go(press('Back'))
  expect(shownPath()).toBe('Home')
  expect(screen.queryByRole('alert')).toBeNull()
})

/**
 * Takes the place of the real screen and calls the mutation directly, so the test needs no form to
 * fill in.
 */
function ConfirmButton() {
  const {confirmChange} = useChangeEmailMutation()
  return (
    <Text onPress={() => confirmChange({type: 'phone', contact: '+79000000002', code: '12345'})}>
      Confirm
    </Text>
  )
}

test('a confirmed new phone is told above the profile, and Back leads to it', async () => {
  scriptPaths({'/user/info': {}, '/user/confirmNewPhone': {}})
  const {ChangeEmail} = EDIT_PROFILE_SCENES
  // Has to come before the app is rendered, since the stack reads the table while rendering.
  // "screen" is a function that returns the component, hence the extra arrow.
  jest.replaceProperty(EDIT_PROFILE_SCENES, 'ChangeEmail', {
    ...ChangeEmail,
    screen: () => ConfirmButton,
  })
  await renderApp()
  await go(
    press('Profile'),
    () =>
      navigationService.push('EditProfileStack', {
        screen: 'ChangeEmail',
        params: {type: 'phone', newPhone: '+79000000009'},
      }),
    press('Confirm'),
  )
  // The editing modal is gone from the path, so Back can't return to the form that was just
  // confirmed.
  expect(shownPath()).toBe('ProfileHome > SuccessScreen')
  await go(pressBack)
  expect(shownPath()).toBe('ProfileHome')
})

test('what a guest asked for opens after a sign-in without a PIN', async () => {
  await renderApp({isGuest: true})
  await go(
    () => openTab('Home'),
    () => applicationStore.dispatch(setNavRedirectRouteAndParams(['VisitsList'])),
    () => {
      // The PIN is marked as passed before the token arrives, so the store doesn't hold this token
      // with the PIN still open.
      applicationStore.dispatch(setIsPinPassed(true))
      applicationStore.dispatch(setTokens({authToken: 'token'}))
    },
  )
  expect(shownPath()).toBe('Home > VisitsList')
})

test('a result screen leads from another tab to the home tab, and leaves nothing behind', async () => {
  await renderApp()
  await go(
    () => openTab('MedCard'),
    () =>
      navigationService.push('StatusScreen', {
        imageSvg: '<svg/>',
        subTitle: 'Готово',
        gotoButtonText: 'Дальше',
        gotoScreen: 'Home',
        gotoAndClearNavigation: true,
      }),
    press('Дальше'),
  )
  // The result was opened over the MedCard tab, but its button leads to Home. Visiting MedCard
  // again then shows that the result screen was removed there and not merely left behind.
  expect(shownPath()).toBe('Home')
  await go(press('Med Card'))
  expect(shownPath()).toBe('MedCard')
})

import {act, fireEvent, screen} from '@testing-library/react'
import {navigationService} from '@/scenes'
import {applicationStore, selectNavRedirectRouteAndParams} from '@/store'
import {go, renderApp} from '../../../../tests/unit/renderApp'
import {scriptPaths} from '../../../../tests/unit/scriptedServer'

const booking = {doctor: {id: 7}, date: '2030-05-02', timeSlot: '20300502100000'}
const press = (text: string) => () => fireEvent.click(screen.getByText(text))

beforeEach(async () => {
  jest.useFakeTimers()
  scriptPaths({
    '/auth/esiaAuthLink': {link: 'https://portal.example'},
    '/auth/esiaAuthCode': {authToken: 'token', refreshToken: 'token'},
  })
  await renderApp({isGuest: true, appInfo: {showEsiaAuth: true}})
  await go(() => navigationService.navigate('SignInWithEmail', {confirmVisitProps: booking}))
})
afterEach(() => jest.useRealTimers())

test.each(['to get registered.', 'Forgot your password?'])(
  'what a guest was about to book goes along to "%s"',
  async link => {
    await go(press(link))
    expect(navigationService.route.params).toMatchObject({confirmVisitProps: booking})
  },
)

test('what a guest was about to book waits behind the PIN after the portal’s sign-in', async () => {
  await go(press('Sign in with Gosuslugi'))
  const {contentWindow: source} = document.querySelector('iframe') as HTMLIFrameElement
  const origin = 'http://localhost:4080'
  const data = {type: 'navigation', url: `${origin}/back?code=1`}
  await act(async () => {
    window.dispatchEvent(new MessageEvent('message', {data, source, origin}))
  })
  await go(() => {})
  expect(selectNavRedirectRouteAndParams(applicationStore.getState())).toEqual([
    'ConfirmVisit',
    booking,
  ])
})

import {act, fireEvent, screen} from '@testing-library/react'
import {navigationService, openTab} from '@/scenes'
import {go, renderApp, shownPath} from '../../tests/unit/renderApp'

jest.mock('@/platform/network', () => ({onNetworkChange: () => () => {}}))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const press = (text: string) => () => fireEvent.click(screen.getByText(text))
const pressBack = () => fireEvent.keyDown(window, {key: 'Escape'})

test('a guest who presses a tab is asked to sign in, and again when they come back to it', async () => {
  await renderApp({isGuest: true})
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
  expect(shownPath()).toBe('Home')
  await go(press('Med Card'))
  expect(shownPath()).toBe('MedCard')
})

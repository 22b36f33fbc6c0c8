import {act, fireEvent, screen} from '@testing-library/react'
import {queryClient} from '@/api'
import {applicationStore, setIsAppStartupFinished, setIsLogoutProcessing} from '@/store'
import {go, renderApp} from '../../tests/unit/renderApp'
import {showInApp} from '../../tests/unit/renderInApp'
import {scriptPaths} from '../../tests/unit/scriptedServer'
import {Startup} from './Startup'

const mockFinishAppStartup = jest.fn()
jest.mock('@/session', () => ({
  ...jest.requireActual('@/session'),
  useFinishAppStartup: () => () => mockFinishAppStartup(),
}))

const {dispatch} = applicationStore
const readAppInfoAgain = () =>
  queryClient.setQueryData(['get', '/appInfo', {}], {isFaqEnabled: true})

test('the start-up sequence runs once, and once more after a sign-out', async () => {
  jest.useFakeTimers()
  await renderApp({isGuest: true})
  expect(mockFinishAppStartup).not.toHaveBeenCalled()

  await go(() => dispatch(setIsAppStartupFinished(false)), readAppInfoAgain)
  expect(mockFinishAppStartup).toHaveBeenCalledTimes(1)

  await go(() => dispatch(setIsLogoutProcessing(true)), readAppInfoAgain)
  expect(mockFinishAppStartup).toHaveBeenCalledTimes(1)

  await go(() => dispatch(setIsLogoutProcessing(false)))
  expect(mockFinishAppStartup).toHaveBeenCalledTimes(2)
  jest.useRealTimers()
})

test('a first start without an answer says so after ten seconds, and asks again when told to', async () => {
  jest.useFakeTimers()
  queryClient.clear()
  const requests = scriptPaths({})
  showInApp(<Startup />)
  const word = () => screen.queryByText('Check your Internet connection and try again')
  await act(() => jest.advanceTimersByTimeAsync(9999))
  expect(word()).toBeNull()
  await act(() => jest.advanceTimersByTimeAsync(1))
  expect(word()).toBeTruthy()

  fireEvent.click(screen.getByText('Refresh'))
  await act(() => jest.advanceTimersByTimeAsync(500))
  expect(requests).toHaveLength(2)
  expect(word()).toBeNull()
  jest.useRealTimers()
})

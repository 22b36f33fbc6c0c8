import {queryClient} from '@/api'
import {applicationStore, setIsAppStartupFinished, setIsLogoutProcessing} from '@/store'
import {go, renderApp} from '../../tests/unit/renderApp'

const mockFinishAppStartup = jest.fn()
jest.mock('@/platform/network', () => ({onNetworkChange: () => () => {}}))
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

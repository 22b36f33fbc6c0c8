import {act, waitFor} from '@testing-library/react'
import {renderInApp} from '../../../../tests/unit/renderInApp'
import {failure, later, scriptPaths} from '../../../../tests/unit/scriptedServer'
import {useSignInUpConfirmationCode} from './useSignInUpConfirmationCode'

jest.mock('@/scenes', () => ({
  ...jest.requireActual('@/scenes'),
  useNavigation: () => ({addListener: () => {}}),
}))

const vera = {login: '+79000000003', password: 'Patient1!'}

test('a code is sent once while it is checked, and again after a refusal or with a new code', async () => {
  const firstCheck = later()
  const answers = [firstCheck.promise, failure(400, {message: 'Wrong code'}), later().promise]
  const requests = scriptPaths({
    '/auth/confirmLogin': () => answers.shift() ?? null,
    '/auth/login': {authToken: 'half', isTwoFactorAuth: true},
  })
  const sentTo = (path: string) => requests.filter(request => request.path === path).length

  const {result} = renderInApp(() => useSignInUpConfirmationCode({...vera, isSignIn: true}))
  const submit = () => act(async () => void result.current.onSubmit('11111'))

  await submit()
  await submit()
  expect(sentTo('/auth/confirmLogin')).toBe(1)

  firstCheck.answer(failure(400, {message: 'Too late'}))
  await waitFor(() => expect(result.current.error).toBe('Too late'))
  await submit()
  await waitFor(() => expect(result.current.error).toBe('Wrong code'))

  await act(() => result.current.resendCode())
  expect(result.current.error).toBeUndefined()
  await submit()
  expect([sentTo('/auth/login'), sentTo('/auth/confirmLogin')]).toEqual([1, 3])
})

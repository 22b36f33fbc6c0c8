import {act} from '@testing-library/react'
import {renderInApp} from '../../../../tests/unit/renderInApp'
import {scriptPaths} from '../../../../tests/unit/scriptedServer'
import {useSignInWithEmail} from './useSignInWithEmail'

jest.mock('@/scenes', () => ({
  ...jest.requireActual('@/scenes'),
  useNavigation: () => ({addListener: () => {}}),
}))

test('two quick presses sign in once', async () => {
  const requests = scriptPaths({})
  const {result} = renderInApp(useSignInWithEmail)
  await act(async () => {
    result.current.signIn({login: 'anna@clinic.example', password: 'Patient1!'})
    result.current.signIn({login: 'anna@clinic.example', password: 'Patient1!'})
  })
  expect(requests.filter(({path}) => path === '/auth/login')).toHaveLength(1)
  expect(result.current.isProcessing).toBe(true)
})

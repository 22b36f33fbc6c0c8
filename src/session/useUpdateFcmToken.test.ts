import {act, waitFor} from '@testing-library/react'
import {push} from '@/platform/push'
import {applicationStore, setIsReloginInProcess, setTokens} from '@/store'
import {renderInApp, signIn} from '../../tests/unit/renderInApp'
import {scriptPaths} from '../../tests/unit/scriptedServer'
import {useUpdateFcmToken} from './useUpdateFcmToken'

const {dispatch} = applicationStore

const setIsClinicChanging = (isInProcess: boolean) =>
  dispatch(setIsReloginInProcess({isInProcess, oldAuth: null}))

test('a clinic that the patient moves to learns the token with its own session', async () => {
  jest.spyOn(push, 'getToken').mockResolvedValue('phone')
  const requests = scriptPaths({'/auth/setAppInstanceId': {}})
  const sessions = () =>
    requests
      .filter(({path}) => path === '/auth/setAppInstanceId')
      .map(({headers}) => headers.authorization)
  signIn()
  setIsClinicChanging(true)
  await act(async () => void renderInApp(useUpdateFcmToken))
  await act(async () => {
    dispatch(setTokens({authToken: 'new', refreshToken: 'new'}))
    setIsClinicChanging(false)
  })
  await waitFor(() => expect(sessions()).toEqual(['Bearer new']))
})

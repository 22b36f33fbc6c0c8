import {act} from '@testing-library/react'
import {applicationStore, setIsReloginInProcess} from '@/store'
import {renderInApp, signIn} from '../../tests/unit/renderInApp'
import {buildApiImageUri, useMakeApiImageUri} from './imageAddress'

const api = 'https://clinic.example/api'

test.each([
  [
    '/story/media?storyId=4&mediaIndex=0',
    {code: 'A'},
    '/story/media?storyId=4&mediaIndex=0&appCode=A',
  ],
  [
    'clinic/image?clinicId=1',
    {code: 'A', token: 'x+/='},
    '/clinic/image?clinicId=1&appCode=A&token=x%2B%2F%3D',
  ],
  ['/photo?appCode=B&size=2', {code: 'A', cacheKey: 'v2'}, '/photo?appCode=A&size=2&cacheKey=v2'],
  ['/icon', {}, '/icon'],
])('%s with %j is at %s', (path, {code, token, cacheKey}: Record<string, string>, address) => {
  expect(buildApiImageUri(path, api, code, token, cacheKey)).toBe(api + address)
})

test('while the app code changes, pictures keep the old address', () => {
  signIn()
  const {result} = renderInApp(() => useMakeApiImageUri('/photo', true))
  expect(result.current).toMatch(/appCode=.*&token=token$/)
  const changeTo = (isInProcess: boolean) =>
    act(() => {
      const oldAuth = {authToken: 'old', appCode: 'A'}
      applicationStore.dispatch(setIsReloginInProcess({isInProcess, oldAuth}))
    })
  changeTo(true)
  expect(result.current).toMatch(/\?appCode=A&token=old$/)
  changeTo(false)
  expect(result.current).toMatch(/&token=token$/)
})

import {waitFor} from '@testing-library/react'
import {renderInApp, signIn} from '../../tests/unit/renderInApp'
import {failure, type Reply, scriptPaths} from '../../tests/unit/scriptedServer'
import {getRequiredRegistrationFields, useAppInfo} from './appInfo'
import {$api} from './client'
import {queryClient} from './queryClient'
import {qk} from './queryKeys'

beforeEach(signIn)

test.each([
  [undefined, ['isLastNameRequired', 'isFirstNameRequired']],
  ['', ['isLastNameRequired', 'isFirstNameRequired']],
  ['middleName', []],
  ['LastName, birthDate,  gender', ['isBirthDateRequired', 'isGenderRequired']],
])('for "%s" sign-up requires %j', (requiredRegistrationFields, required) => {
  const fields = getRequiredRegistrationFields({requiredRegistrationFields})
  expect(Object.keys(fields).filter(name => fields[name as keyof typeof fields])).toEqual(required)
})

test('the configuration outlives a failed refresh, whose text always says something', async () => {
  scriptPaths({'/appInfo': {uiType: 'petClinic'}})
  const {result} = renderInApp(useAppInfo)
  await waitFor(() => expect(result.current.isPetClinic).toBe(true))
  scriptPaths({'/appInfo': failure(400, {})})
  result.current.reload()
  await waitFor(() => expect(result.current.isError).toBe(true))
  expect(result.current).toMatchObject({isPetClinic: true, isLoaded: true})
  expect(result.current.error).toBeTruthy()
})

test('a clinic that can’t be reached is no reason to wait without a word', async () => {
  queryClient.setQueryDefaults(qk.appInfo, {retry: false})
  scriptPaths({'/appInfo': () => Promise.reject(new TypeError('Failed to fetch'))})
  const {result} = renderInApp(useAppInfo)
  await waitFor(() => expect(result.current.error).toMatch(/your Internet/))
})

test('a clinic without settings has the defaults, and an empty answer changes nothing', async () => {
  const read = (answer: Reply) => {
    scriptPaths({'/appInfo': answer})
    return queryClient.fetchQuery($api.queryOptions('get', '/appInfo', {}, {staleTime: 0}))
  }
  expect(await read(null)).toEqual({})
  await read({appVersionMin: 'android:999'})
  expect(await read(null)).toEqual({appVersionMin: 'android:999'})
  expect(await read(new Response())).toEqual({appVersionMin: 'android:999'})
  // Otherwise every phone would go on waiting for an update that isn't wanted any more.
  expect(await read({})).toEqual({})
})

import {secureStore} from '@/platform/secureStore'
import {getCredentialsLogin, getSession, parseJwt} from './session'
import {storage} from './storage'

const tokens = {authToken: 'bearer', refreshToken: 'refresh'}

beforeEach(async () => {
  storage.clearAll()
  await secureStore.remove('session_key')
})

test('a plain copy of an older version is moved to the secure store, not used up', async () => {
  storage.set('session_key', JSON.stringify(tokens))
  expect(await getSession()).toEqual(tokens)
  expect(storage.getString('session_key')).toBeUndefined()
  expect(await getSession()).toEqual(tokens)
})

test('the plain copy stays while the secure store takes nothing', async () => {
  jest.spyOn(secureStore, 'set').mockRejectedValueOnce(new Error('no room'))
  storage.set('CREDENTIALS/LOGIN', '{"login":"anna","password":"secret"}')
  expect(await getCredentialsLogin()).toEqual({login: 'anna', password: 'secret'})
  expect(storage.getString('CREDENTIALS/LOGIN')).toContain('anna')
})

test.each([
  ['a bare token', 'bearer', {authToken: 'bearer'}],
  ['an empty record', '{}', {}],
  ['broken JSON', '{"authToken":', {}],
])('%s in the secure store is read as a session', async (_, stored, session) => {
  await secureStore.set('session_key', stored)
  expect(await getSession()).toEqual(session)
})

test.each([
  [`x.${btoa('{"jti":"7","name":"\xc3\x89va"}').replace(/=+$/, '')}.y`, {jti: '7', name: 'Éva'}],
  ['no token', undefined],
  ['x.e30{.y', undefined],
])('the payload of %s is %j', (token, payload) => {
  expect(parseJwt(token)).toEqual(payload)
})

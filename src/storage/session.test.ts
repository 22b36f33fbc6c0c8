import {secureStore} from '@/platform/secureStore'
import {getSession, parseJwt} from './session'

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

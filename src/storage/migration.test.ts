import {legacyStore} from '@/platform/legacyStore'
import {secureStore} from '@/platform/secureStore'
import {getPatientPresence} from './deviceFlags'
import {migrateFromLegacyStorage, removeExposedSecrets} from './migration'
import {
  getCredentialsLogin,
  getCredentialsTokens,
  getSession,
  removeCredentialsLogin,
} from './session'
import {MIGRATION_FLAG, storage} from './storage'

const older = new Map<string, string>()

beforeEach(async () => {
  storage.clearAll()
  await removeCredentialsLogin()
  jest.spyOn(legacyStore, 'getAllKeys').mockImplementation(async () => [...older.keys()])
  jest.spyOn(legacyStore, 'getItem').mockImplementation(async key => older.get(key) ?? null)
  jest.spyOn(legacyStore, 'removeItem').mockImplementation(async key => {
    older.delete(key)
  })
})

test('flags and numbers get their type, and texts of digits stay texts where they are read so', async () => {
  older.set('ONBOARDING_DATA', 'true')
  older.set('STORE_REVIEW_KEYS/weight/v2', '0042')
  older.set('visit-calendar-event-17', '311')
  await migrateFromLegacyStorage()

  expect(storage.getBoolean('ONBOARDING_DATA')).toBe(true)
  expect(storage.getNumber('STORE_REVIEW_KEYS/weight/v2')).toBe(42)
  expect(storage.getString('visit-calendar-event-17')).toBe('311')
  expect([older.size, storage.getBoolean(MIGRATION_FLAG)]).toEqual([0, true])
})

const appCodes = (secret: object) => JSON.stringify([{appCode: {code: 'a'}, ...secret}])

test('secrets that lay in the clear are left out, and removed where they were moved before', async () => {
  const exposed = {chatToken: 'secret', DEV_SETTINGS_KEY: appCodes({secretKey: 'secret'})}
  const expectNoSecrets = () => {
    expect(storage.getString('chatToken')).toBeUndefined()
    expect(storage.getString('DEV_SETTINGS_KEY')).toBe(appCodes({}))
  }
  for (const [key, text] of Object.entries(exposed)) older.set(key, text)
  await migrateFromLegacyStorage()
  expectNoSecrets()
  expect(older.size).toBe(0)

  for (const [key, text] of Object.entries(exposed)) storage.set(key, text)
  await removeExposedSecrets()
  expectNoSecrets()
})

const login = {login: 'anna', password: 'secret'}
const pair = (authToken: string) => ({authToken, refreshToken: 'refresh'})

test('session, login and password move to the secure store, but not over newer ones', async () => {
  await secureStore.set('CREDENTIALS/TOKENS/b', JSON.stringify(pair('newer')))
  older.set('session_key', JSON.stringify(pair('a')))
  older.set('CREDENTIALS/LOGIN', JSON.stringify(login))
  for (const code of ['a', 'b']) older.set(`CREDENTIALS/TOKENS/${code}`, JSON.stringify(pair('a')))
  await migrateFromLegacyStorage()

  expect(older.size).toBe(0)
  expect(storage.getAllKeys().join()).not.toMatch(/session_key|CREDENTIALS/)
  expect([await getSession(), await getCredentialsLogin()]).toEqual([pair('a'), login])
  expect(await getCredentialsTokens('a')).toEqual(pair('a'))
  expect(await getCredentialsTokens('b')).toEqual(pair('newer'))
  // Were there no session, the next start would take them for a former patient's.
  expect(getPatientPresence()).toBe('signedIn')
})

test('what the secure store refuses can still be read, and moves with the next start', async () => {
  jest.spyOn(secureStore, 'set').mockRejectedValueOnce(new Error('no space'))
  older.set('CREDENTIALS/LOGIN', JSON.stringify(login))
  await migrateFromLegacyStorage()
  expect(await getCredentialsLogin()).toEqual(login)
  expect(storage.getString('CREDENTIALS/LOGIN')).toContain('secret')

  await removeExposedSecrets()
  expect(storage.getString('CREDENTIALS/LOGIN')).toBeUndefined()
  expect(await getCredentialsLogin()).toEqual(login)
})

test('a migration that broke off goes on with the rest, without undoing anything', async () => {
  older.set('app_language_code', 'fr')
  older.set('last_active_tab', 'HomeStack')
  jest
    .spyOn(legacyStore, 'getItem')
    .mockResolvedValueOnce('fr')
    .mockRejectedValueOnce(new Error('unreadable'))

  await expect(migrateFromLegacyStorage()).rejects.toThrow('unreadable')
  expect(storage.getBoolean(MIGRATION_FLAG)).toBeUndefined()

  storage.set('app_language_code', 'en')
  await migrateFromLegacyStorage()
  expect(storage.getString('app_language_code')).toBe('en')
  expect(storage.getString('last_active_tab')).toBe('HomeStack')
})

test('what a full device can’t take stays in the older store', async () => {
  older.set('app_language_code', 'fr')
  jest.spyOn(Storage.prototype, 'setItem').mockImplementationOnce(() => {
    throw new DOMException('', 'QuotaExceededError')
  })
  await expect(migrateFromLegacyStorage()).rejects.toThrow()
  expect([...older.keys()]).toEqual(['app_language_code'])
})

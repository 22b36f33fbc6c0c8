import {
  removeCredentialsLogin,
  removeCredentialsTokens,
  removePinData,
  removeSerpaneData,
  removeSession,
  setCredentialsLogin,
  setCredentialsTokens,
  setPinData,
  setSerpaneData,
  setSession,
} from './session'

const mockKeychain = new Map<string, string>()
jest.mock('expo-secure-store', () => ({
  getItemAsync: async (name: string) => mockKeychain.get(name) ?? null,
  setItemAsync: async (name: string, value: string) => mockKeychain.set(name, value),
  deleteItemAsync: async (name: string) => mockKeychain.delete(name),
}))
jest.mock('@/platform/secureStore', () => jest.requireActual('@/platform/secureStore.ts'))

// If a name changed, an update of the app would sign patients out or lock them out, and leave the old secret.
test.each([
  ['session_key', () => setSession({authToken: 'a'}), removeSession],
  ['CREDENTIALS-47-LOGIN', () => setCredentialsLogin('anna', 'secret'), removeCredentialsLogin],
  [
    'CREDENTIALS-47-TOKENS-47-com.clinic-45-a',
    () => setCredentialsTokens('com.clinic-a', 'a', 'r'),
    () => removeCredentialsTokens('com.clinic-a'),
  ],
  ['PIN_DATA', () => setPinData('1234'), removePinData],
  ['SERPANE_DATA', () => setSerpaneData({serverAddress: 'a', token: 't'}), removeSerpaneData],
])('the phone knows a secret by the name %s', async (name, keep, remove) => {
  await keep()
  expect([...mockKeychain.keys()]).toEqual([name])
  await remove()
  expect(mockKeychain.size).toBe(0)
})

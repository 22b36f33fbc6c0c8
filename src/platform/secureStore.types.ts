/** Where the phone keeps secrets. Every operation rejects when it didn't succeed. */
export interface SecureStore {
  get: (key: string) => Promise<string | undefined>
  set: (key: string, value: string) => Promise<void>
  remove: (key: string) => Promise<void>
}

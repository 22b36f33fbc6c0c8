/** The older store that earlier versions of the app kept everything in. All values are texts. */
export interface LegacyStore {
  getAllKeys: () => Promise<readonly string[]>
  getItem: (key: string) => Promise<string | null>
  removeItem: (key: string) => Promise<void>
}

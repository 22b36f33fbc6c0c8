import type {LegacyStore} from './legacyStore.types'

/** No earlier version ever ran in a browser. */
export const legacyStore: LegacyStore = {
  getAllKeys: async () => [],
  getItem: async () => null,
  removeItem: async () => {},
}

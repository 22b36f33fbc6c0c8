import type {ApplicationStore} from './applicationStore'

let store: ApplicationStore | undefined

export const setStore = (created: ApplicationStore) => {
  store = created
}

/** For modules that the store itself loads: they can reach it only when they are called. */
export function getStore(): ApplicationStore {
  if (!store) throw new Error('Store not initialized yet')
  return store
}

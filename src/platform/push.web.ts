import type {Push} from './push.types'

/** A browser page gets no push messages. */
export const push: Push = {
  getToken: async () => undefined,
  deleteToken: async () => {},
}

import type {ChatStore} from '../store/chatStore'

/** How long the chat waits for another token, in milliseconds. */
const LONGEST_WAIT = 15_000

/** A refused token goes back to the host, which hands on another one. */
export function createTokenRefusals(store: ChatStore, reconnect: () => void) {
  let shown = ''
  let timer: ReturnType<typeof setTimeout> | undefined

  /** If none comes, the same token is tried again: the renewal may have failed, or the server erred. */
  const askForAnother = () => {
    clearTimeout(timer)
    timer = setTimeout(() => {
      if (!store.getState().token) store.getState().setToken(shown)
    }, LONGEST_WAIT)
    store.getState().clearToken()
  }

  return {
    /** The server is about to see the token. */
    onAttempt() {
      shown = store.getState().token
    },
    onRefusal() {
      if (store.getState().token === shown) askForAnother()
      // The host has renewed it while the server was refusing the former one.
      else reconnect()
    },
    end: () => clearTimeout(timer),
  }
}

import type {ChatStore} from '../store/chatStore'

/** How often the host is reminded that the chat waits for a token, in milliseconds. */
const REMINDER_INTERVAL = 15_000

/** A refused token goes back to the host, which hands on another one. */
export function createTokenRefusals(store: ChatStore, reconnect: () => void) {
  let shown = ''
  let timer: ReturnType<typeof setTimeout> | undefined

  /** Again and again, for the host may fail to get one at first. */
  const askForAnother = () => {
    clearTimeout(timer)
    timer = setTimeout(() => {
      if (!store.getState().token) askForAnother()
    }, REMINDER_INTERVAL)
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

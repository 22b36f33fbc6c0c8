import type {OutgoingChatMessage} from '../wire'

/** How long a text may take, in milliseconds. */
export const SOCKET_ACK_TIMEOUT = 10_000

/** A slow line carries at least so many bytes in a millisecond. */
const SLOWEST_LINE = 16

/** A photo on a slow line is still on its way when a text would have failed. */
export const getTimeLimit = ({content}: Pick<OutgoingChatMessage, 'content'>) =>
  SOCKET_ACK_TIMEOUT + (typeof content === 'string' ? 0 : content.length / SLOWEST_LINE)

export type SendCallback = (error: Error | null, ok: boolean | null) => void

export const isSocketSendError = (error: unknown, ok: unknown) => error !== null || ok !== true

/** A server that says nothing against a message has taken it. */
export function parseSocketResponse(answer: unknown): boolean {
  if (answer === false) return false
  if (!answer || typeof answer !== 'object') return true
  const {success, error} = answer as {success?: unknown; error?: unknown}
  return success !== false && !error
}

/** The server's address and the place of its socket below the address's path. */
export function buildSocketUrl(url: string, path?: string) {
  const {protocol, host, pathname} = new URL(url)
  return {
    baseUrl: `${protocol}//${host}`,
    socketPath: `${(path ?? pathname).replace(/\/?$/, '/')}socket.io`,
  }
}

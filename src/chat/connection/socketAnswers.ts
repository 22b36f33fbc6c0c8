import type {OutgoingChatMessage} from '../wire'

/** How long a text may take, in milliseconds. */
export const SOCKET_ACK_TIMEOUT = 10_000

/** A slow connection carries at least so many bytes in a millisecond. */
const SLOWEST_CONNECTION = 16

/** How long the last of these messages may take. They are sent one after the other, and photos are large. */
export const getTimeLimit = (messages: Pick<OutgoingChatMessage, 'content'>[]) =>
  messages.reduce(
    (limit, {content}) =>
      limit + (typeof content === 'string' ? 0 : content.length / SLOWEST_CONNECTION),
    SOCKET_ACK_TIMEOUT,
  )

export type SendCallback = (error: Error | null, ok: boolean | null) => void

export const isSocketSendError = (error: unknown, ok: unknown) => error !== null || ok !== true

/** True unless the answer refuses the message: servers needn't say that they have taken it. */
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

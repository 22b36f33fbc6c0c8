import http from 'node:http'
import WebSocket from 'ws'
import type {Clock} from './clock'

/** The clinic's address as the app knows it. It leads to the mock server, whatever port that has. */
export const CLINIC = 'http://clinic.example'

export type Request = {
  method?: string
  headers?: Record<string, string> | [string, string][]
  redirect?: string
  body?: Uint8Array
}
export type Answer = {status: number; headers: [string, string][]; url: string; bytes: Uint8Array}
type Done = (error: string | null, answer?: Answer) => void
type Listener = (event: 'Open' | 'Message' | 'Closed' | 'Failed', body: object) => void

/** A socket of Android's closes itself where more than this would wait in it. */
const MOST_IN_SOCKET = 16 * 1024 * 1024
const GOING_AWAY = 1001

const NO_LINE = 'Unable to resolve host: No address associated with hostname'

/** The phone's connection. It can be cut; then nothing goes out, and requests that are under way fail. */
export function createNetwork(clock: Clock, clinic: string) {
  const sockets = new Map<number, WebSocket>()
  const breakOff = new Set<(error?: string) => void>()
  let isOnline = true

  const toRealAddress = (url: string) =>
    url.replace(/^(http|ws):\/\/clinic\.example/, (_, scheme) => clinic.replace('http', scheme))

  /** Gives a function that breaks the request off. */
  function request(url: string, given: Request, done: Done) {
    const end = clock.begin()
    let outgoing: http.ClientRequest | undefined
    const finish: Done = (error, answer) => {
      if (!breakOff.delete(cut)) return
      end()
      done(error, answer)
    }
    const cut = (error = 'Connection reset') => {
      finish(error)
      outgoing?.destroy()
    }
    breakOff.add(cut)
    if (isOnline) outgoing = send(url, given, finish)
    else clock.setTimeout(() => finish(NO_LINE), 20)
    return cut
  }

  function send(url: string, given: Request, done: Done) {
    const {method = 'GET', body} = given
    const headers: http.OutgoingHttpHeaders = Object.fromEntries(
      Array.isArray(given.headers) ? given.headers : Object.entries(given.headers ?? {}),
    )
    headers.host = new URL(url).host
    if (body || method !== 'GET') headers['content-length'] = body?.length ?? 0
    // A new connection each time: the clinic may just be closing one that was kept.
    const outgoing = http.request(toRealAddress(url), {method, headers, agent: false}, response => {
      const chunks: Buffer[] = []
      response.on('data', chunk => chunks.push(chunk))
      response.on('error', error => done(error.message))
      response.on('end', () => {
        const {statusCode: status = 0, rawHeaders} = response
        const {location} = response.headers
        if (status > 300 && status < 400 && location && given.redirect !== 'manual') {
          send(new URL(location, url).href, {...given, method: 'GET', body: undefined}, done)
          return
        }
        const pairs = rawHeaders.flatMap((name, index) =>
          index % 2 ? [] : [[name, rawHeaders[index + 1]] as [string, string]],
        )
        done(null, {status, headers: pairs, url, bytes: Buffer.concat(chunks)})
      })
    })
    outgoing.on('error', error => done(error.message))
    outgoing.end(body && Buffer.from(body))
    return outgoing
  }

  return {
    request,
    openSocket(
      id: number,
      url: string,
      protocols: string[] | undefined,
      headers: Record<string, string>,
      tell: Listener,
    ) {
      if (!isOnline) {
        clock.setTimeout(() => tell('Failed', {message: NO_LINE}), 20)
        return
      }
      const end = clock.begin()
      const socket = new WebSocket(toRealAddress(url), protocols ?? [], {
        headers: {...headers, host: new URL(url).host},
      })
      sockets.set(id, socket)
      socket.on('open', () => {
        end()
        tell('Open', {protocol: socket.protocol})
      })
      socket.on('message', (data: Buffer, isBinary) =>
        tell(
          'Message',
          isBinary
            ? {type: 'binary', data: data.toString('base64')}
            : {type: 'text', data: data.toString()},
        ),
      )
      socket.on('close', (code, reason) => {
        end()
        sockets.delete(id)
        tell('Closed', {code, reason: String(reason), clean: true})
      })
      socket.on('error', error => tell('Failed', {message: error.message}))
    },
    sendToSocket(id: number, data: string, isBinary: boolean) {
      const socket = sockets.get(id)
      if (socket?.readyState !== WebSocket.OPEN) return
      const content = Buffer.from(data, isBinary ? 'base64' : 'utf8')
      if (socket.bufferedAmount + content.length > MOST_IN_SOCKET) socket.close(GOING_AWAY)
      else socket.send(content, {binary: isBinary})
    },
    closeSocket: (id: number) => sockets.get(id)?.close(),
    setOnline(value: boolean) {
      isOnline = value
      if (value) return
      for (const cut of [...breakOff]) cut()
      for (const socket of sockets.values()) socket.terminate()
    },
    close() {
      for (const socket of sockets.values()) socket.terminate()
    },
  }
}

export type Network = ReturnType<typeof createNetwork>

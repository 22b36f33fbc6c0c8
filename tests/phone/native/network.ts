/** HTTP for Expo's `fetch` and React Native's `XMLHttpRequest`, sockets, and the state of the connection. */
import type {Answer, Request} from '../network'
import {playExpoModule, SharedObject} from './expoModules'
import {tellApp} from './globals'
import {host, setTimer} from './host'
import {playModule} from './modules'
import {world} from './world'

const {network} = host

/** Bytes from outside belong to another context, whose arrays the app wouldn't know for such. */
const ownBytes = (bytes: Uint8Array) => Uint8Array.from(bytes)

export const request = (url: string, given: Request = {}) =>
  new Promise<Answer>((resolve, reject) =>
    network.request(url, given, (error, answer) =>
      answer ? resolve({...answer, bytes: ownBytes(answer.bytes)}) : reject(new Error(`${error}`)),
    ),
  )

class NativeResponse extends SharedObject {
  answer?: Answer
  bodyUsed = false
  statusText = ''
  get _rawHeaders() {
    return this.answer?.headers ?? []
  }
  get status() {
    return this.answer?.status ?? -1
  }
  get url() {
    return this.answer?.url ?? ''
  }
  get redirected() {
    return false
  }
  async startStreaming() {
    return this.answer?.bytes
  }
  cancelStreaming() {}
  async arrayBuffer() {
    return this.answer?.bytes.buffer
  }
  async text() {
    return host.decode(this.answer?.bytes ?? new Uint8Array())
  }
}

/** The phone sends no header with other signs than these. */
const HEADER = /^[\t -~]*$/

/** The phone's HTTP client sends no more to one server; the others wait for their turn. */
const MOST_AT_ONCE = 5
let underWay = 0
const waiting: (() => void)[] = []

async function takeTurn() {
  if (underWay === MOST_AT_ONCE) await new Promise<void>(resolve => waiting.push(resolve))
  else underWay += 1
}
function passTurn() {
  const next = waiting.shift()
  if (next) next()
  else underWay -= 1
}

class NativeRequest extends SharedObject {
  isCancelled = false
  cancel = () => {
    this.isCancelled = true
  }
  constructor(readonly response: NativeResponse) {
    super()
  }
  async start(url: string, settings: Request, body?: Uint8Array) {
    for (const [name, value] of Object.values(settings.headers ?? {})) {
      if (!HEADER.test(value as string)) throw new Error(`Unexpected char in ${name} value`)
    }
    await takeTurn()
    return new Promise<NativeResponse>((resolve, reject) => {
      const cut = network.request(url, {...settings, body}, (error, answer) => {
        passTurn()
        if (!answer) return reject(new Error(`${error}`))
        this.response.answer = {...answer, bytes: ownBytes(answer.bytes)}
        resolve(this.response)
      })
      this.cancel = cut
      if (this.isCancelled) cut()
    })
  }
}
playExpoModule('ExpoFetchModule', {NativeRequest, NativeResponse})

type RequestBody = {string?: string; base64?: string}
const requests = new Map<number, () => void>()

playModule('Networking', {
  clearCookies(tell: (hadSome: boolean) => void) {
    host.note('cookies cleared')
    tell(true)
  },
  abortRequest: (id: number) => requests.get(id)?.(),
  sendRequest(
    method: string,
    url: string,
    id: number,
    headers: [string, string][],
    data: RequestBody,
    responseType: string,
  ) {
    const body = toBytes(data)
    const cut = network.request(url, {method, headers, body}, (error, answer) => {
      if (answer) {
        const text = host.decode(answer.bytes)
        tellApp('didReceiveNetworkResponse', [
          id,
          answer.status,
          Object.fromEntries(answer.headers),
          url,
        ])
        tellApp('didReceiveNetworkData', [id, responseType === 'base64' ? btoa(text) : text])
      }
      tellApp('didCompleteNetworkResponse', [id, error, false])
    })
    requests.set(id, cut)
  },
})

/** React Native sends them with each request, also with one that has no body. */
const TRACES = ['trackingName', 'devToolsRequestId']

function toBytes(data: RequestBody) {
  if (data.string !== undefined) return host.encode(data.string)
  if (data.base64 !== undefined) return host.encode(atob(data.base64))
  const kind = Object.keys(data ?? {})
    .filter(key => !TRACES.includes(key))
    .join()
  if (kind) host.fault(`An XMLHttpRequest with ${kind} isn’t simulated: see tests/phone/native`)
  return undefined
}

type SocketOptions = {headers?: Record<string, string>}
playModule('WebSocketModule', {
  connect(url: string, protocols: string[], options: SocketOptions | undefined, id: number) {
    const tell = (event: string, body: object) => tellApp(`websocket${event}`, {id, ...body})
    if (world.hasSockets) network.openSocket(id, url, protocols, options?.headers ?? {}, tell)
    else setTimer(() => tell('Failed', {message: 'Expected HTTP 101 response but was 403'}), 20)
  },
  send: (text: string, id: number) => network.sendToSocket(id, text, false),
  sendBinary: (base64: string, id: number) => network.sendToSocket(id, base64, true),
  ping() {},
  close: (_code: number, _reason: string, id: number) => network.closeSocket(id),
})
playModule('BlobModule', {
  getConstants: () => ({BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'clinic'}),
  createFromParts(parts: object[]) {
    if (parts.length) host.fault('A blob’s content isn’t simulated: see tests/phone/native')
  },
  addNetworkingHandler() {},
  addWebSocketHandler() {},
  removeWebSocketHandler() {},
  release() {},
})
playModule('FileReaderModule', {})

const connectionState = () => ({
  type: world.isOnline ? world.connection : 'none',
  isConnected: world.isOnline,
  isInternetReachable: world.isOnline && world.connection !== 'vpn',
  isWifiEnabled: world.isOnline,
  details: world.isOnline ? {isConnectionExpensive: false} : null,
})
const UNKNOWN = {
  type: 'unknown',
  isConnected: false,
  isInternetReachable: false,
  isWifiEnabled: true,
  details: null,
}
let isConnectionKnown = false
setTimer(() => {
  isConnectionKnown = true
  tellApp('netInfo.networkStatusDidChange', connectionState())
}, 50)
playModule('RNCNetInfo', {
  // The first answer comes before the phone itself has been asked.
  getCurrentState: async () => (isConnectionKnown ? connectionState() : UNKNOWN),
  configure() {},
})

export function setOnline(isOnline: boolean) {
  world.isOnline = isOnline
  network.setOnline(isOnline)
  tellApp('netInfo.networkStatusDidChange', connectionState())
}

import {cancellation, NETWORK_FAILURE} from '../errors'

/** The platform's own request can't be sent twice; this one keeps its body. */
export interface ApiRequest {
  url: string
  method: string
  headers: Headers
  body?: string | FormData
  signal?: AbortSignal
}

export interface ApiAnswer {
  status: number
  /** parsed; undefined when there is none */
  body: unknown
}

export const isSuccess = ({status}: Pick<ApiAnswer, 'status'>) => status >= 200 && status < 300

function parseJson(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    return undefined
  }
}

/**
 * The clinic writes null for a value that it doesn't have. Such fields and rows are left out here, so that
 * the app needs to check only for missing ones.
 */
const leaveOutNulls = (_: string, value: unknown) =>
  Array.isArray(value) ? value.filter(item => item !== undefined) : (value ?? undefined)

/** Writes that may arrive twice without harm. A code serves once: `useAuthMutations` sees to that. */
const REPEATABLE = ['/auth/', '/notification/', '/visit/customCheck']

const isRepeatable = ({method, url}: ApiRequest) =>
  method === 'GET' || REPEATABLE.some(path => url.includes(path))

/**
 * Callers get JSON from a success, though many writes answer with nothing or with a word, and a text or
 * a status from a failure. A proxy's error page is left out, its status is enough.
 */
function readBody(request: ApiRequest, {status, headers}: Response, text: string): unknown {
  const isJson = headers.get('content-type')?.includes('application/json')
  if (status === 204) return undefined
  if (status >= 200 && status < 300) {
    // The sign-in page of a Wi-Fi, or a note that the site is being repaired: no answer of the clinic's.
    if (/^\s*<(!doctype )?html/i.test(text)) throw new Error('A web page instead of an answer')
    // Without content, the clinic's settings stay as they are known.
    if (!isJson) return request.url.endsWith('/appInfo') ? undefined : {}
    // When the connection breaks during an answer, a phone gives the part that has come, perhaps none. A read
    // has failed then. A write has succeeded, for the status came first.
    const isEmpty = !text && (!isRepeatable(request) || headers.get('content-length') === '0')
    if (isEmpty) return undefined
    // Throws when a part of the answer is missing.
    return JSON.parse(text, text.includes('null') ? leaveOutNulls : undefined)
  }
  const said = parseJson(text) ?? (isJson || /^\s*</.test(text) ? undefined : text)
  return said || {status}
}

const SECOND = 1000

/**
 * A phone may not notice that its connection is lost, and would wait for ever. After this time the request
 * fails like any other without an answer, though it may have arrived. Photos take long on a slow connection.
 */
function getLongestWait(request: ApiRequest) {
  if (request.body instanceof FormData) return 300 * SECOND
  return (isRepeatable(request) ? 30 : 60) * SECOND
}

let session = new AbortController()

/** Aborts when the session that holds now has ended. */
export const getSessionSignal = () => session.signal

/** For a sign-out. One patient's requests must not be answered, or sent again, for the next patient. */
export function abandonRequests() {
  session.abort()
  session = new AbortController()
}

/** Sends the request as it stands. Each platform has its own error for a lost connection; callers get one. */
export async function exchange(request: ApiRequest): Promise<ApiAnswer> {
  const {url, signal, ...init} = request
  const controller = new AbortController()
  const abort = () => controller.abort()
  const ends = [signal, getSessionSignal()]
  if (signal?.aborted) abort()
  for (const end of ends) end?.addEventListener('abort', abort)
  let isLost = false
  const giveUp = () => {
    isLost = true
    abort()
  }
  const timer = setTimeout(giveUp, getLongestWait(request))
  try {
    const response = await fetch(url, {...init, signal: controller.signal})
    return {status: response.status, body: readBody(request, response, await response.text())}
  } catch (cause) {
    if (controller.signal.aborted && !isLost) throw cancellation('Aborted')
    throw new TypeError(NETWORK_FAILURE, {cause})
  } finally {
    clearTimeout(timer)
    for (const end of ends) end?.removeEventListener('abort', abort)
  }
}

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
  statusText: string
  text: string
}

export const isSuccess = ({status}: ApiAnswer) => status >= 200 && status < 300

export function parseJson(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    return undefined
  }
}

/**
 * What callers go by: a success is JSON, for many writes answer with nothing or with a word; and a
 * failure always says something. A proxy's error page is for nobody's eyes, its status is enough.
 */
function readBody({status, headers}: Response, text: string) {
  const isJson = headers.get('content-type')?.includes('application/json')
  if (status === 204) return ''
  if (status >= 200 && status < 300) {
    // A Wi-Fi that wants a sign-in, or a note that the site is being repaired: not the clinic's word.
    if (/^\s*<(!doctype )?html/i.test(text)) throw new Error('A web page instead of an answer')
    return isJson ? text : '{}'
  }
  const said = parseJson(text) ?? (isJson || /^\s*</.test(text) ? undefined : text)
  return said ? text : JSON.stringify({status})
}

/**
 * A phone whose connection dies unheard waits for ever, and so would the patient. Only reads are given
 * up: a write may have arrived.
 */
const LONGEST_READ = 30_000

/** Given up as well: the first three change nothing at the clinic, and everything waits for the last. */
const SHORT_POSTS = [
  '/visit/customCheck',
  '/notification/list',
  '/notification/count',
  '/auth/refreshToken',
]

const canBeGivenUp = ({method, url}: ApiRequest) =>
  method === 'GET' || SHORT_POSTS.some(path => url.endsWith(path))

let session = new AbortController()

/** Aborts when the session that holds now has ended. */
export const getSessionSignal = () => session.signal

/** For a sign-out. What was asked for one patient must not come back, or go out again, for the next. */
export function abandonRequests() {
  session.abort()
  session = new AbortController()
}

/** Sends the request as it stands. Each platform has its own words for a lost connection; here it has one. */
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
  const timer = canBeGivenUp(request) ? setTimeout(giveUp, LONGEST_READ) : undefined
  try {
    const response = await fetch(url, {...init, signal: controller.signal})
    const {status, statusText} = response
    return {status, statusText, text: readBody(response, await response.text())}
  } catch (cause) {
    if (controller.signal.aborted && !isLost) throw cancellation('Aborted')
    throw new TypeError(NETWORK_FAILURE, {cause})
  } finally {
    clearTimeout(timer)
    for (const end of ends) end?.removeEventListener('abort', abort)
  }
}

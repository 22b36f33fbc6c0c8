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
 * The clinic writes null for what it has nothing to say of. Here such fields and rows are left out, so
 * that whoever reads an answer knows only what is there and what is absent.
 */
const leaveOutNulls = (_: string, value: unknown) =>
  Array.isArray(value) ? value.filter(item => item !== undefined) : (value ?? undefined)

/** They change nothing at the clinic, or nothing that a second try would spoil. */
const REPEATABLE = ['/auth/', '/notification/', '/visit/customCheck']

const isRepeatable = ({method, url}: ApiRequest) =>
  method === 'GET' || REPEATABLE.some(path => url.includes(path))

/**
 * What callers go by: a success is JSON, for many writes answer with nothing or with a word; and a
 * failure always says something. A proxy's error page is for nobody's eyes, its status is enough.
 */
function readBody(request: ApiRequest, {status, headers}: Response, text: string): unknown {
  const isJson = headers.get('content-type')?.includes('application/json')
  if (status === 204) return undefined
  if (status >= 200 && status < 300) {
    // A Wi-Fi that wants a sign-in, or a note that the site is being repaired: not the clinic's word.
    if (/^\s*<(!doctype )?html/i.test(text)) throw new Error('A web page instead of an answer')
    if (!isJson) return {}
    // Of an answer that broke off, a phone hands over as much as has come, and be it nothing. What was
    // asked for is missing then, but what was sent for good has arrived: the status has said so.
    const isEmpty = !text && (!isRepeatable(request) || headers.get('content-length') === '0')
    if (isEmpty) return undefined
    // It throws at half an answer.
    return JSON.parse(text, text.includes('null') ? leaveOutNulls : undefined)
  }
  const said = parseJson(text) ?? (isJson || /^\s*</.test(text) ? undefined : text)
  return said || {status}
}

const SECOND = 1000

/**
 * A phone whose connection dies unheard would wait for ever, and so would the patient. What is given up
 * fails as any lost connection does: it may have arrived all the same. Photos take their time on a slow
 * line.
 */
function getLongestWait(request: ApiRequest) {
  if (request.body instanceof FormData) return 300 * SECOND
  return (isRepeatable(request) ? 30 : 60) * SECOND
}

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

export interface SentRequest {
  method: string
  /** without the clinic's address: "/visit/list?count=3" */
  path: string
  headers: Record<string, string>
  body: unknown
}

/** A body, or a whole answer when the status or the kind of body matters. */
export type Reply = object | number | string | null

export const failure = (status: number, body: object = {status}) =>
  new Response(JSON.stringify(body), {status, headers: {'content-type': 'application/json'}})

/** Stands in for the network. Returns the requests, in the order in which they were sent. */
export function scriptServer(answer: (request: SentRequest) => Reply | Promise<Reply>) {
  const requests: SentRequest[] = []
  const send = async (url: string, {method = 'GET', headers, body, signal}: RequestInit = {}) => {
    const request: SentRequest = {
      method,
      path: url.replace(/^.*CentralService/, ''),
      headers: Object.fromEntries(new Headers(headers).entries()),
      body: typeof body === 'string' ? JSON.parse(body) : body,
    }
    requests.push(request)
    const givenUp = new Promise<never>((_, reject) => {
      signal?.addEventListener('abort', () => reject(signal.reason))
    })
    const reply = await Promise.race([answer(request), givenUp])
    if (reply instanceof Response) return reply
    return new Response(JSON.stringify(reply), {headers: {'content-type': 'application/json'}})
  }
  globalThis.fetch = send as typeof fetch
  return requests
}

type Answer = Reply | ((request: SentRequest) => Reply | Promise<Reply>)

/** Answers by path. A path that isn't named never answers. */
export const scriptPaths = (answers: Record<string, Answer>) =>
  scriptServer(request => {
    const answer = answers[request.path.split('?')[0] as string]
    if (answer === undefined) return new Promise(() => {})
    return typeof answer === 'function' ? answer(request) : answer
  })

/** An answer that comes when the test says so. */
export function later() {
  let answer = (_: Reply) => {}
  const promise = new Promise<Reply>(resolve => {
    answer = resolve
  })
  return {promise, answer}
}

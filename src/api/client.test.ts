import {getCredentialsTokens} from '@/storage/session'
import {
  applicationStore,
  logOut,
  setIsReloginInProcess,
  setPendingSignInToken,
  setTokens,
  startListening,
} from '@/store'
import {failure, type Reply, type SentRequest, scriptServer} from '../../tests/unit/scriptedServer'
import {captchaService} from './captchaService'
import {$api, fetchClient} from './client'
import {queryClient} from './queryClient'
import {requestNewTokens} from './stages/tokenRefresh'

const {dispatch, getState} = applicationStore

const signOut = jest.fn()
startListening({actionCreator: logOut, effect: () => signOut()})

beforeEach(() => {
  signOut.mockClear()
  queryClient.clear()
  dispatch(setTokens({authToken: 'old', refreshToken: 'old refresh'}))
})

const unreachable = () => Promise.reject(new TypeError('Failed to fetch'))
const ofHolder = {params: {query: {mmkId: 'parent'}}}
const visitList = () => fetchClient.GET('/visit/list', ofHolder)
const cancelVisit = (planningId = 7) =>
  fetchClient.POST('/visit/cancel', {body: {planningId, mmkId: undefined}})

test('a request names the app code, the language and the session', async () => {
  const requests = scriptServer(() => [])
  await fetchClient.GET('/visit/list', {params: {query: {futureVisits: true, mmkId: undefined}}})
  expect(requests[0]).toMatchObject({
    method: 'GET',
    path: '/visit/list?futureVisits=true',
    headers: {'app-code': expect.any(String), 'lang-code': 'en', authorization: 'Bearer old'},
  })
  expect(requests[0]?.headers['user-agent']).toMatch(/^vistule zel \(.* AppBuild\/\d+$/)
})

const json = {'content-type': 'application/json; charset=utf-8'}

test.each<[string, Response, object]>([
  ['JSON', new Response('[1]', {headers: json}), {data: [1]}],
  ['a word', new Response('done'), {data: {}}],
  [
    'null for what is absent',
    new Response('{"id":1,"doctor":null,"rows":[null,{"title":null,"text":"null"}]}', {
      headers: json,
    }),
    {data: {id: 1, rows: [{text: 'null'}]}},
  ],
  ['nothing but that it is done', new Response('', {headers: json}), {data: undefined}],
  ['nothing', new Response(null, {status: 204}), {data: undefined}],
  ['a told failure', failure(400, {message: 'Taken'}), {error: {message: 'Taken'}}],
  ['a failure in plain text', new Response('Taken', {status: 400}), {error: 'Taken'}],
  ['a failure without a word', new Response('', {status: 500}), {error: {status: 500}}],
  [
    'a failure that says null',
    new Response('null', {status: 500, headers: json}),
    {error: {status: 500}},
  ],
  ['a failure that says false', new Response('false', {status: 500}), {error: {status: 500}}],
  [
    "a proxy's error page",
    new Response('<html>Bad gateway</html>', {status: 502}),
    {error: {status: 502}},
  ],
])('the server answers %s', async (_, answer, result) => {
  scriptServer(() => answer)
  const {data, error} = await cancelVisit()
  expect({data, error}).toEqual(result)
})

test('a read without content gives null', async () => {
  scriptServer(() => new Response(null, {status: 204}))
  expect(
    await queryClient.fetchQuery($api.queryOptions('get', '/invoice/debt', ofHolder)),
  ).toBeNull()
})

test('a photo keeps its form and gets its content type from the transport', async () => {
  const requests = scriptServer(() => ({}))
  const body = new FormData()
  await fetchClient.POST('/user/photo', {body})
  expect(requests[0]?.body).toBe(body)
  expect(requests[0]?.headers).not.toHaveProperty('content-type')
})

test.each<[string, () => Promise<Reply>]>([
  ['the phone', () => Promise.reject(new Error('fetch failed: timeout'))],
  ['the browser', () => Promise.reject(new TypeError('Failed to fetch'))],
  ['a Wi-Fi with a page of its own', async () => new Response('<!DOCTYPE html><h1>Sign in</h1>')],
  ['the middle of an answer', async () => new Response('[{"id": 1, "doc', {headers: json})],
  ['the headers of an answer', async () => new Response('', {headers: json})],
])('a connection lost in %s has the same name everywhere', async (_, answer) => {
  scriptServer(answer)
  await expect(visitList()).rejects.toEqual(new TypeError('Network request failed'))
})

test.each<[string, number, () => Promise<unknown>]>([
  ['read', 30, visitList],
  ['renewal of the tokens', 30, () => requestNewTokens({}, {'app-code': ''})],
  ['sign-in', 30, () => fetchClient.POST('/auth/login', {body: {} as never})],
  ['booking', 60, () => fetchClient.POST('/visit/add', {body: {} as never})],
  ['photo', 300, () => fetchClient.POST('/user/photo', {body: new FormData()})],
])('a %s without an answer ends after %d seconds', async (_, seconds, send) => {
  jest.useFakeTimers()
  scriptServer(() => new Promise(() => {}))
  let end: unknown
  send().catch(failure => {
    end = failure
  })
  await jest.advanceTimersByTimeAsync(seconds * 1000 - 1)
  expect(end).toBeUndefined()
  await jest.advanceTimersByTimeAsync(1)
  expect(end).toEqual(new TypeError('Network request failed'))
  jest.useRealTimers()
})

test('a request given up by its caller is no network failure', async () => {
  const leaving = new AbortController()
  scriptServer(() => {
    leaving.abort()
    return unreachable()
  })
  await expect(fetchClient.GET('/faq', {signal: leaving.signal})).rejects.toMatchObject({
    name: 'AbortError',
  })
})

test('the token of half a sign-in goes neither to other requests nor to another sign-in', async () => {
  dispatch(setTokens({}))
  dispatch(setPendingSignInToken('half'))
  const requests = scriptServer(() => ({}))
  await fetchClient.GET('/clinic/doctors')
  await fetchClient.POST('/auth/login', {body: {} as never})
  expect(requests.map(({headers}) => headers.authorization)).toEqual([undefined, undefined])
})

describe('when the token has expired', () => {
  const clinic = (onRefresh: (request: SentRequest) => Reply | Promise<Reply>) =>
    scriptServer(request => {
      if (request.path === '/auth/refreshToken') return onRefresh(request)
      return request.headers.authorization === 'Bearer new' ? {} : failure(401)
    })
  const newPair = {authToken: 'new', refreshToken: 'new refresh'}

  test('one refresh serves all requests, and each is sent again with its body', async () => {
    const requests = clinic(() => newPair)
    const results = await Promise.all([1, 2, 3].map(cancelVisit))

    expect(results.map(({error}) => error)).toEqual([undefined, undefined, undefined])
    const refreshes = requests.filter(({path}) => path === '/auth/refreshToken')
    expect(refreshes).toHaveLength(1)
    expect(refreshes[0]?.body).toEqual({authToken: 'old', refreshToken: 'old refresh'})
    expect(refreshes[0]?.headers).not.toHaveProperty('authorization')
    expect(requests.slice(-3).map(({body}) => body)).toEqual([
      {planningId: 1},
      {planningId: 2},
      {planningId: 3},
    ])
    expect(getState().profile).toMatchObject(newPair)
    expect(await getCredentialsTokens(requests[0]?.headers['app-code'] as string)).toEqual(newPair)
  })

  test('an answer that comes after the refresh needs no second one', async () => {
    let answerLate = (_: Reply) => {}
    const requests = scriptServer(({path, headers}) => {
      if (path === '/auth/refreshToken') return newPair
      if (headers.authorization === 'Bearer new') return {}
      return path === '/visit/cancel'
        ? new Promise<Reply>(resolve => {
            answerLate = resolve
          })
        : failure(401)
    })
    const late = cancelVisit()
    await visitList()
    answerLate(failure(401))
    expect((await late).error).toBeUndefined()
    expect(requests.filter(({path}) => path === '/auth/refreshToken')).toHaveLength(1)
  })

  test.each<[string, () => Reply | Promise<Reply>]>([
    ['refused', () => failure(400)],
    ['answered without tokens', () => ({})],
    ['answered with nothing', () => null],
  ])('a refresh that is %s signs out', async (_, onRefresh) => {
    clinic(onRefresh)
    expect((await visitList()).error).toEqual({status: 401})
    expect(signOut).toHaveBeenCalledTimes(1)
  })

  test.each<[string, () => Reply | Promise<Reply>]>([
    ['lost', unreachable],
    ['met by a server in trouble', () => failure(503)],
  ])('a refresh that is %s keeps the session', async (_, onRefresh) => {
    clinic(onRefresh)
    const results = await Promise.allSettled([visitList(), visitList()])
    expect(results).toEqual(
      Array(2).fill({status: 'rejected', reason: new TypeError('Network request failed')}),
    )
    expect(signOut).not.toHaveBeenCalled()
    expect(getState().profile.authToken).toBe('old')
  })

  test('a refresh that outlasts its session leaves the next one alone', async () => {
    clinic(() => {
      dispatch(setTokens({}))
      return newPair
    })
    expect((await visitList()).error).toEqual({status: 401})
    expect(getState().profile.authToken).toBeNull()
    expect(signOut).not.toHaveBeenCalled()
  })

  test('a second 401 reaches the caller', async () => {
    const requests = scriptServer(({path}) =>
      path === '/auth/refreshToken' ? newPair : failure(401),
    )
    expect((await visitList()).error).toEqual({status: 401})
    expect(requests).toHaveLength(3)
  })

  test.each([
    ['a guest', () => dispatch(setTokens({}))],
    [
      'a patient who is changing the app code',
      () => dispatch(setIsReloginInProcess({isInProcess: true, oldAuth: null})),
    ],
  ])('%s is left as they are', async (_, prepare) => {
    prepare()
    const requests = clinic(() => newPair)
    expect((await visitList()).error).toEqual({status: 401})
    expect(requests).toHaveLength(1)
    expect(signOut).not.toHaveBeenCalled()
    dispatch(setIsReloginInProcess({isInProcess: false, oldAuth: null}))
  })

  test('a sign-out needs no new token', async () => {
    const requests = clinic(() => newPair)
    await fetchClient.POST('/auth/logout')
    expect(requests).toHaveLength(1)
    expect(signOut).toHaveBeenCalled()
  })
})

describe('when the server demands a captcha', () => {
  const demand = (code = 'CAPTCHA_NEEDED') => failure(422, {status: 422, code})
  const enableCaptcha = (captchaType = 'recaptchav3') =>
    queryClient.setQueryData(['get', '/appInfo', {}], {
      isCaptchaEnabled: true,
      captchaType,
      captchaSiteKey: 'site',
    })

  /** Closes or solves each captcha as soon as it is shown. */
  const watchCaptcha = (answer: (request: {siteKey: string; type: string}) => void) =>
    captchaService.subscribe(request => request && setTimeout(() => answer(request)))

  test('the request goes out again with the token and its body, once', async () => {
    enableCaptcha()
    const shown: object[] = []
    const stop = watchCaptcha(({siteKey, type}) => {
      shown.push({siteKey, type})
      captchaService.submitToken('solved')
    })
    const requests = scriptServer(() => demand('CAPTCHA_INVALID'))
    expect((await cancelVisit()).error).toMatchObject({code: 'CAPTCHA_INVALID'})
    stop()

    expect(shown).toEqual([{siteKey: 'site', type: 'recaptchav3'}])
    expect(requests).toHaveLength(2)
    expect(requests[1]).toMatchObject({
      body: {planningId: 7},
      headers: {'captcha-token': 'solved'},
    })
  })

  test('a closed captcha cancels the request', async () => {
    enableCaptcha()
    const stop = watchCaptcha(request => captchaService.cancel(request as never))
    scriptServer(() => demand())
    await expect(cancelVisit()).rejects.toMatchObject({name: 'AbortError'})
    stop()
  })

  test.each([
    ['the configuration is unknown', () => {}],
    ['its kind is unknown', () => enableCaptcha('puzzle')],
  ])('it is a plain failure when %s', async (_, prepare) => {
    prepare()
    scriptServer(() => demand())
    expect((await cancelVisit()).error).toMatchObject({code: 'CAPTCHA_NEEDED'})
  })
})

/** @jest-environment node */
import type {
  AddVisitRequest,
  LoginResult,
  MmkHeader,
  MmkRecordData,
  SessionTokens,
  Visit,
} from '@/api/schema'
import {startClinic} from './index'
import {LOGINS, PASSWORD, VALID_CODE} from './logins'
import {dayFromNow, toDay} from './time'

type Clinic = Awaited<ReturnType<typeof startClinic>>
type Call = {body?: unknown; token?: string; appCode?: string}

/**
 * One server serves the whole suite. It is assigned only in `beforeAll`, so `clinic` may be read
 * inside tests and helpers but not while the `describe` bodies are being collected.
 */
let clinic: Clinic
beforeAll(async () => {
  // Port 0 lets the system choose a free port, which is why requests are built from
  // `clinic.address` and not from a fixed one.
  clinic = await startClinic({port: 0, webFolder: 'no-web-app'})
})
afterAll(() => clinic.close())
// The promise is returned so that Jest waits for the reset. Without it, bookings, expired tokens
// and desk rules from one test would reach the next.
beforeEach(() => desk('POST', '/reset'))

const FAMILY = 'com.kelvarodin.tavikonReact.TrialFamily'
const CHILDREN = 'com.kelvarodin.tavikonReact.TrialChildren'

/**
 * Gives back the raw response and checks no status, so a desk command that failed shows only in
 * the expectations after it.
 */
const desk = (method: string, path: string, body?: unknown) =>
  fetch(`${clinic.address}/desk${path}`, {method, body: body ? JSON.stringify(body) : undefined})

/**
 * Never throws on an error status: tests compare `status` and `data` themselves. `Data` is only a
 * cast, nothing checks the shape. Without a token the authorization header is left out altogether,
 * which is how the 401 cases are made.
 */
async function call<Data = unknown>(
  method: string,
  path: string,
  {body, token, appCode = FAMILY}: Call = {},
) {
  const response = await fetch(`${clinic.address}/Ridoruzovove/CentralService${path}`, {
    method,
    body: body ? JSON.stringify(body) : undefined,
    headers: {
      'content-type': 'application/json',
      'app-code': appCode,
      ...(token && {authorization: `Bearer ${token}`}),
    },
  })
  const text = await response.text()
  // The body is read as text first because an answer may be empty or not JSON; the desk's 500 with
  // a null body is expected to arrive here as ''.
  const isJson = response.headers.get('content-type')?.includes('application/json')
  return {status: response.status, data: (isJson ? JSON.parse(text) : text) as Data}
}

/**
 * Drops the status, so a refused login comes back as though it were a `LoginResult`, and the test
 * fails only at a later expectation.
 */
const logIn = async (login: string) =>
  (await call<LoginResult>('POST', '/auth/login', {body: {login, password: PASSWORD}})).data

describe('signing in', () => {
  // Three spellings of one account's login. The account stores its phone as a plus and digits and
  // its e-mail in small letters, so the server has to even out both before comparing.
  test.each([
    {as: 'as typed', login: LOGINS.anna.login},
    {as: 'digits only', login: '+79000000001'},
    {as: 'by e-mail in capitals', login: 'ANNA@clinic.example'},
  ])('finds a login $as', async ({login}) => {
    const {authToken: token} = await logIn(login)
    const {data} = await call('GET', '/user/info', {token})
    expect(data).toMatchObject({firstName: 'Анна'})
  })

  test('a token from before the code opens nothing until the code is confirmed', async () => {
    const {isTwoFactorAuth, authToken: token} = await logIn(LOGINS.vera.login)
    expect(isTwoFactorAuth).toBe(true)
    // 403 and not 401: the token is recognised, but the second step is still due.
    expect((await call('GET', '/user/info', {token})).status).toBe(403)

    const confirm = (code: string) =>
      call<SessionTokens>('POST', '/auth/confirmLogin', {body: {code}, token})
    // The status is checked inside the answer's body here. A wrong code must not use up the token,
    // since the next line confirms with the same one.
    expect((await confirm('00000')).data).toMatchObject({status: 400, message: 'Неверный код'})
    const {authToken} = (await confirm(VALID_CODE)).data
    expect((await call('GET', '/user/info', {token: authToken})).status).toBe(200)
  })

  test('an expired token is refreshed once, and only under its own app code', async () => {
    const pair = await logIn(LOGINS.anna.login)
    await desk('POST', '/expireTokens')
    expect((await call('GET', '/visit/list', {token: pair.authToken})).status).toBe(401)

    const refresh = (appCode: string) =>
      call<SessionTokens>('POST', '/auth/refreshToken', {body: pair, appCode})
    // The refusal under the other app code must leave the pair usable, because the next refresh
    // sends the same pair and has to succeed. Only that success spends it, so the last attempt
    // gets 400.
    expect((await refresh(CHILDREN)).status).toBe(400)
    const {authToken} = (await refresh(FAMILY)).data
    expect((await call('GET', '/visit/list', {token: authToken})).status).toBe(200)
    expect((await refresh(FAMILY)).status).toBe(400)
  })

  test('a new account signs in after its code, with the phone written another way', async () => {
    const password = 'Newcomer1!'
    const body = {phone: '+79991234567', password, agreementList: [11, 12]}
    await call('POST', '/auth/registerNewUser', {body})
    const signIn = () =>
      call('POST', '/auth/login', {body: {login: '+7 (999) 123-45-67', password}})
    // The password is right, yet the login is refused until the code has been confirmed.
    expect((await signIn()).status).toBe(400)

    const code = {login: '+7 (999) 123-45-67', password, confirmationCode: VALID_CODE}
    await call('POST', '/auth/confirmNewAccount', {body: code})
    expect((await signIn()).data).toMatchObject({authToken: expect.any(String)})
  })
})

describe('booking', () => {
  // Worked out once, when the tests are collected, so that every request for slots asks about the
  // same day.
  const day = toDay(dayFromNow(1))
  const slots = async () =>
    (
      await call<string[]>(
        'GET',
        `/planning/doctorsTimeSlots?doctorId=2&clinicId=1&visitKindId=11&date=${day}`,
      )
    ).data

  test('takes the time and shows the visit; cancelling gives the time back', async () => {
    const {authToken: token} = await logIn(LOGINS.anna.login)
    // The default only satisfies the type: the test needs at least one free time on that day.
    const [visitDate = ''] = await slots()
    const body: AddVisitRequest = {
      plSubjId: 21,
      clinicId: 1,
      visitDate,
      visitKindId: 11,
      comment: '',
      mmkId: 'parent',
    }
    const {data: id} = await call<number>('POST', '/visit/add', {body, token})

    expect(await slots()).not.toContain(visitDate)
    expect(await call('POST', '/visit/add', {body, token})).toMatchObject({status: 409})
    // Asks for the one visit by the id that booking returned. A cancelled visit stays in this list
    // and only changes its flag.
    const visits = () => call<Visit[]>('GET', `/visit/list?specificRecordId=${id}`, {token})
    expect((await visits()).data).toMatchObject([{startDateTime: visitDate, isCancelled: false}])

    await call('POST', '/visit/cancel', {body: {planningId: id}, token})
    expect(await slots()).toContain(visitDate)
    expect((await visits()).data).toMatchObject([{isCancelled: true}])
  })
})

describe('owners', () => {
  // Nina has no account of her own: she is a relative in Anna's, so Anna may read this card and
  // Boris may not.
  const ninasCard = '98114'

  test.each(['/user/info', '/visit/list'])('%s gives a card to its account alone', async path => {
    const anna = await logIn(LOGINS.anna.login)
    const boris = await logIn(LOGINS.boris.login)
    const read = (token?: string) => call('GET', `${path}?mmkId=${ninasCard}`, {token})
    expect((await read(anna.authToken)).status).toBe(200)
    expect((await read(boris.authToken)).status).toBe(403)
    expect((await read()).status).toBe(401)
  })
})

describe('a record’s file', () => {
  test('opens by address for its owner alone', async () => {
    const anna = await logIn(LOGINS.anna.login)
    const boris = await logIn(LOGINS.boris.login)
    const {data: records} = await call<MmkHeader[]>('GET', '/mmk/headers', {token: anna.authToken})
    const path = `/mmk/recordData?id=${records[0]?.id}`
    const {data} = await call<MmkRecordData>('GET', path, {token: anna.authToken})
    // The token travels in the address, not in a header, so a plain link can open the file. A
    // stranger gets 404 here, where a stranger's card gives 403.
    const read = (token?: string) =>
      call('GET', `/mmk/file?fileId=${data.files?.[0]?.id}&token=${token}`)
    expect((await read(anna.authToken)).status).toBe(200)
    expect((await read(boris.authToken)).status).toBe(404)
  })
})

describe('the desk', () => {
  test('fails a path as often as it was told, with an empty body too', async () => {
    await desk('POST', '/rules', {path: '/faq', status: 500, body: null, times: 1})
    expect(await call('GET', '/faq')).toMatchObject({status: 500, data: ''})
    expect((await call('GET', '/faq')).status).toBe(200)
  })

  test('replaces the answer to what the clinic has done', async () => {
    const {authToken: token} = await logIn(LOGINS.anna.login)
    // With `after`, the logout is carried out and only its answer is replaced; the 401 below
    // proves that the session has ended.
    await desk('POST', '/rules', {path: '/auth/logout', after: true, status: 504})
    expect((await call('POST', '/auth/logout', {token})).status).toBe(504)
    expect((await call('GET', '/user/info', {token})).status).toBe(401)
  })
})

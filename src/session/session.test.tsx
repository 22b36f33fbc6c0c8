import {QueryClientProvider, QueryObserver} from '@tanstack/react-query'
import {act, renderHook, waitFor} from '@testing-library/react'
import type {PropsWithChildren} from 'react'
import {Provider as StoreProvider} from 'react-redux'
import {
  $api,
  AppInfoProvider,
  fetchClient,
  queryClient,
  type SessionTokens,
  useMarkAsRead,
} from '@/api'
import brandConfig from '@/config/brandConfig'
import {LanguageProvider} from '@/i18n'
import {push} from '@/platform/push'
import {secureStore} from '@/platform/secureStore'
import {navigationService} from '@/scenes'
import {setIsOnboardingPassedData, updateIsPinSkipped} from '@/storage/deviceFlags'
import {
  getCredentialsLogin,
  getCredentialsTokens,
  getSession,
  removePinData,
  setCredentialsLogin,
  setCredentialsTokens,
  setPinData,
  setSession,
} from '@/storage/session'
import {
  applicationStore,
  devSettingsRegistry,
  initStories,
  logOut,
  selectIsAppStartupFinished,
  selectIsAuthorized,
  selectIsLogoutProcessing,
  selectIsPinOwed,
  selectIsPinPassed,
  selectNavRedirectRouteAndParams,
  selectReloginProcess,
  selectStoryIdsFromMediaCache,
  selectTokens,
  setIsAppStartupFinished,
  setIsPinPassed,
  setNavRedirectRouteAndParams,
  setTokens,
  startListening,
} from '@/store'
import * as network from '@/utils/getIsNetworkAvailable'
import nextFrame from '@/utils/nextFrame'
import {
  failure,
  later,
  type Reply,
  type SentRequest,
  scriptServer,
} from '../../tests/unit/scriptedServer'
import {
  addApiListeners,
  addAuthListeners,
  resetApiDataAfterChangeMmk,
  useAuthMutations,
  useFinishAppStartup,
} from '.'
import {afterPassPin} from './afterPassPin'
import {toRegistration} from './useAuthMutations'

const mockNavigate = jest.fn()
jest.mock('@/scenes', () => ({
  ...jest.requireActual('@/scenes'),
  useNavigation: () => ({navigate: mockNavigate, addListener: () => {}}),
}))

addApiListeners(startListening)
addAuthListeners(startListening)

const {dispatch, getState} = applicationStore
const [family, children] = devSettingsRegistry
  .getDevSettings()
  .map(({appCode}) => appCode.code) as [string, string]

/** What the clinic answers to a path; everything else gets an empty success. */
let answers: Record<string, Reply | (() => Reply | Promise<Reply>)>
let sent: SentRequest[]

const sentTo = (path: string) => sent.filter(request => request.path.split('?')[0] === path)

beforeEach(async () => {
  localStorage.clear()
  for (const key of ['session_key', 'PIN_DATA', 'CREDENTIALS/LOGIN']) await secureStore.remove(key)
  for (const code of [family, children]) await secureStore.remove(`CREDENTIALS/TOKENS/${code}`)
  dispatch(setTokens({}))
  dispatch(setIsPinPassed(false))
  dispatch(setNavRedirectRouteAndParams())
  dispatch(formerStories)
  answers = {
    '/appInfo': {uiType: ''},
    '/user/info': {lastName: 'Petrova'},
    '/mmk/linkedList': [],
  }
  sent = scriptServer(({path}) => {
    const answer = answers[path.split('?')[0] as string] ?? {}
    return typeof answer === 'function' ? answer() : answer
  })
})

const Providers = ({children}: PropsWithChildren) => (
  <StoreProvider store={applicationStore}>
    <QueryClientProvider client={queryClient}>
      <LanguageProvider>
        <AppInfoProvider>{children}</AppInfoProvider>
      </LanguageProvider>
    </QueryClientProvider>
  </StoreProvider>
)
const openSignIn = () => renderHook(useAuthMutations, {wrapper: Providers}).result

const signedIn = {authToken: 'a1', refreshToken: 'r1'}
const anna = {login: 'anna@clinic.example', password: 'Patient1!'}
const formerStories = initStories({stories: [{storyId: 1}], isAutoPlayEnabled: false})
const linkedCards = ['get', '/mmk/linkedList', {}]
const ofHolder = {params: {query: {mmkId: 'parent'}}}
const booking = {doctor: {id: 7}, date: '2030-05-02', timeSlot: '20300502100000'}

describe('signing in', () => {
  test('with a second factor leaves nothing on the device before the code was right', async () => {
    answers['/auth/login'] = {authToken: 'half', refreshToken: 'r', isTwoFactorAuth: true}
    answers['/auth/confirmLogin'] = {authToken: 'whole', refreshToken: 'r2'}
    const signIn = openSignIn()

    await act(() =>
      signIn.current.signIn({
        login: ' Anna@clinic.example ',
        password: anna.password,
        confirmVisitProps: booking,
      }),
    )
    expect(sentTo('/auth/login')[0]?.body).toEqual({...anna, signSource: 'app'})
    expect(mockNavigate).toHaveBeenCalledWith(
      'ConfirmLogin',
      expect.objectContaining({...anna, shouldResendCode: false, confirmVisitProps: booking}),
    )
    expect([await getSession(), await getCredentialsLogin()]).toEqual([{}, undefined])
    expect(selectIsPinOwed(getState())).toBe(false)

    await act(() =>
      signIn.current.verifyConfirmationCode({
        ...anna,
        code: '12345',
        isSignIn: true,
        confirmVisitProps: booking,
      }),
    )
    expect(sentTo('/auth/confirmLogin')[0]?.headers.authorization).toBe('Bearer half')
    expect(await getSession()).toEqual({authToken: 'whole', refreshToken: 'r2'})
    expect(await getCredentialsLogin()).toEqual(anna)
    expect(await getCredentialsTokens(family)).toEqual({authToken: 'whole', refreshToken: 'r2'})
    expect(selectIsPinOwed(getState())).toBe(true)
    expect(selectNavRedirectRouteAndParams(getState())).toEqual(['ConfirmVisit', booking])
  })

  test('opens home and then the booking at once, where the brand has no PIN', async () => {
    jest.replaceProperty(brandConfig.abilities, 'is_pin_flow_enabled', false)
    const reset = jest.spyOn(navigationService, 'reset').mockReturnValue(undefined)
    jest.spyOn(navigationService, 'isAvailable').mockReturnValue(true)
    answers['/auth/login'] = signedIn
    queryClient.setQueryData(linkedCards, ['the guest’s'])
    const signIn = openSignIn()
    await act(() => signIn.current.signIn({...anna, confirmVisitProps: booking}))
    await waitFor(() => expect(queryClient.getQueryData(linkedCards)).toEqual([]))
    expect(selectIsPinPassed(getState())).toBe(true)
    expect(selectStoryIdsFromMediaCache(getState())).toEqual([])
    expect(reset).toHaveBeenCalledWith(expect.objectContaining({routes: [{name: 'MainTabs'}]}))
    expect(selectNavRedirectRouteAndParams(getState())).toEqual(['ConfirmVisit', booking])
    jest.restoreAllMocks()
  })

  test('fails when the server says yes without giving a token', async () => {
    const signIn = openSignIn()
    await act(() => expect(signIn.current.signIn(anna)).rejects.toThrow())
    expect(selectIsAuthorized(getState())).toBe(false)
  })

  test.each([
    ['the code’s answer', '/auth/confirmNewAccount'],
    ['the sign-in', '/auth/login'],
  ])('goes on with a new account after %s was lost', async (_, lost) => {
    const signIn = openSignIn()
    const sendCode = () =>
      signIn.current.verifyConfirmationCode({...anna, code: '12345', isSignIn: false})
    answers['/auth/login'] = signedIn
    answers[lost] = () => failure(502)
    await act(() => expect(sendCode()).rejects.toMatchObject({status: 502}))

    answers['/auth/confirmNewAccount'] = () => failure(400, {status: 400, message: 'Wrong code'})
    answers['/auth/login'] = signedIn
    await act(sendCode)
    expect(await getSession()).toEqual(signedIn)
  })

  test('an expired password comes before the second factor, with or without a token', async () => {
    answers['/auth/login'] = {isPasswordExpired: true, isTwoFactorAuth: true}
    const signIn = openSignIn()
    await act(() => signIn.current.signIn(anna))
    expect(mockNavigate).toHaveBeenLastCalledWith('ChangePassword', {login: anna.login})
  })
})

test.each([
  [{phoneOrEmail: 'Anna@clinic.example', middleName: ''}, {email: 'Anna@clinic.example'}],
  [
    {phoneOrEmail: '+7 (900) 000-00-01', gender: 'F' as const},
    {phone: '+79000000001', gender: 'F'},
  ],
  [{phoneOrEmail: '+7 (900', birthDate: null}, {}],
])('a registration with %j sends %j', (typed, body) => {
  const registration = toRegistration({
    password: 'p',
    acceptedAgreements: [{agreementId: 3}],
    ...typed,
  })
  expect(JSON.parse(JSON.stringify(registration))).toEqual({
    ...body,
    password: 'p',
    agreementList: [3],
  })
})

async function haveSignedIn() {
  dispatch(setTokens(signedIn))
  dispatch(setIsPinPassed(true))
  await setCredentialsLogin(anna.login, anna.password)
  await setCredentialsTokens(family, signedIn.authToken, signedIn.refreshToken)
  await setPinData('1234')
}

const signOutEnds = () =>
  waitFor(() => {
    expect(selectIsLogoutProcessing(getState())).toBe(false)
    expect(selectIsAuthorized(getState())).toBe(false)
  })

test('signing out holds when the app ends before the server has answered', async () => {
  await haveSignedIn()
  const late = later()
  answers['/auth/logout'] = () => late.promise
  dispatch(logOut())
  await waitFor(() => expect(sentTo('/auth/logout')).toHaveLength(1))
  expect(sentTo('/auth/logout')[0]?.headers.authorization).toBe('Bearer a1')
  expect([await getSession(), await getCredentialsLogin()]).toEqual([{}, undefined])
  late.answer({})
  await signOutEnds()
})

test('signing out waits for nobody who doesn’t answer, and takes no late answer for the next patient’s', async () => {
  jest.useFakeTimers()
  const late = later()
  answers['/auth/logout'] = () => late.promise
  jest.spyOn(push, 'deleteToken').mockReturnValueOnce(new Promise(() => {}))
  dispatch(setTokens(signedIn))
  dispatch(logOut())
  await jest.advanceTimersByTimeAsync(10_000)
  expect(selectIsLogoutProcessing(getState())).toBe(false)

  dispatch(setTokens({authToken: 'b1', refreshToken: 'b2'}))
  late.answer(failure(401))
  // By then the push service is given up, too.
  await jest.advanceTimersByTimeAsync(30_000)
  expect(selectIsAuthorized(getState())).toBe(true)
  jest.useRealTimers()
})

test('one sign-out at a time leads to the start, and from there to the sign-in it was asked for', async () => {
  const openScene = jest.spyOn(navigationService, 'push').mockReturnValue(undefined)
  await haveSignedIn()
  dispatch(setIsAppStartupFinished(true))
  const signIn = {login: 'anna', confirmVisitProps: booking}
  dispatch(logOut(signIn))
  dispatch(logOut({login: 'boris'}))
  await signOutEnds()
  expect(selectIsAppStartupFinished(getState())).toBe(false)
  expect(openScene.mock.calls).toEqual([['SignInWithEmail', signIn]])
  openScene.mockRestore()
})

describe('requests that outlast a sign-out', () => {
  const boris = {authToken: 'b1', refreshToken: 'b2'}
  let late: ReturnType<typeof later>

  const letBorisFollow = async () => {
    dispatch(logOut())
    await signOutEnds()
    dispatch(setTokens(boris))
  }

  beforeEach(() => {
    late = later()
    return haveSignedIn()
  })

  test('are not sent again for the next patient', async () => {
    answers['/visit/cancel'] = () => late.promise
    const end = fetchClient
      .POST('/visit/cancel', {body: {mmkId: 'parent', planningId: 7}})
      .catch(({name}) => name)
    await letBorisFollow()
    late.answer(failure(401))
    expect(await end).toBe('AbortError')
    expect(sentTo('/visit/cancel')).toHaveLength(1)
  })

  test('bring nothing back into the next patient’s lists', async () => {
    const key = ['post', '/notification/list', {mmkId: 'parent'}]
    const listOf = (subject: string) => ({pages: [[{id: 1, subject}]], pageParams: [{}]})
    queryClient.setQueryData(key, listOf('Anna’s visit'))
    answers['/notification/state'] = () => late.promise
    const {result} = renderHook(useMarkAsRead, {wrapper: Providers})
    act(() => result.current.markAsRead(1))
    await waitFor(() => expect(sentTo('/notification/state')).toHaveLength(1))

    await letBorisFollow()
    queryClient.setQueryData(key, listOf('Boris’s visit'))
    await act(async () => late.answer(failure(500)))
    expect(queryClient.getQueryData(key)).toEqual(listOf('Boris’s visit'))
  })
})

describe('changing the app code', () => {
  const stored = {authToken: 'c1', refreshToken: 'c2'}
  const renewed = {authToken: 'c3', refreshToken: 'c4'}
  const login = {authToken: 'c5', refreshToken: 'c6'}

  const goOffline = () => jest.spyOn(network, 'getIsNetworkAvailable').mockReturnValue(false)
  afterEach(() => jest.restoreAllMocks())

  beforeEach(async () => {
    devSettingsRegistry.selectDevSettingByCode(family)
    await haveSignedIn()
  })

  test.each<[string, () => unknown, object]>([
    ['offline goes on with the stored pair', goOffline, stored],
    [
      'renews the stored pair',
      () => {
        answers['/auth/refreshToken'] = renewed
      },
      renewed,
    ],
    [
      'goes on with the stored pair when the server can’t be reached',
      () => {
        answers['/auth/refreshToken'] = () => Promise.reject(new TypeError('Failed to fetch'))
      },
      stored,
    ],
    [
      'signs in again when the stored pair is refused',
      () => {
        answers['/auth/refreshToken'] = () => failure(400)
        answers['/auth/login'] = login
      },
      login,
    ],
  ])('%s', async (_, prepare, tokens) => {
    await setCredentialsTokens(children, stored.authToken, stored.refreshToken)
    prepare()
    devSettingsRegistry.selectDevSettingByCode(children)
    await waitFor(() => expect(selectTokens(getState())).toEqual(tokens))
    await waitFor(() => expect(selectReloginProcess(getState()).isInProcess).toBe(false))
    expect(await getSession()).toEqual(tokens)
    expect(await getCredentialsTokens(children)).toEqual(tokens)
    expect(await getCredentialsTokens(family)).toEqual(signedIn)
    await waitFor(() => expect(sentTo('/mmk/linkedList')).toHaveLength(1))
  })

  test.each<[string, () => unknown]>([
    ['offline without a stored pair', goOffline],
    [
      'when the clinic asks for a second factor',
      () => {
        answers['/auth/login'] = {...login, isTwoFactorAuth: true}
      },
    ],
    ['when the sign-in brings no tokens', () => {}],
  ])('signs out %s', async (_, prepare) => {
    prepare()
    devSettingsRegistry.selectDevSettingByCode(children)
    await signOutEnds()
    expect(selectReloginProcess(getState()).isInProcess).toBe(false)
    expect(await getSession()).toEqual({})
  })

  test('keeps the pair that the old clinic is just renewing', async () => {
    const late = later()
    answers['/visit/list'] = () => failure(401)
    answers['/auth/refreshToken'] = () => late.promise
    fetchClient.GET('/visit/list', ofHolder)
    await waitFor(() => expect(sentTo('/auth/refreshToken')).toHaveLength(1))

    answers['/visit/list'] = []
    answers['/auth/login'] = login
    devSettingsRegistry.selectDevSettingByCode(children)
    await act(async () => late.answer(renewed))
    await waitFor(() => expect(selectTokens(getState())).toEqual(login))
    expect(await getCredentialsTokens(family)).toEqual(renewed)
  })

  test('renews each pair at its own clinic, however quickly the patient changes it', async () => {
    let endReading = () => {}
    const read = jest.spyOn(secureStore, 'get').mockImplementationOnce(
      () =>
        new Promise(resolve => {
          endReading = () => resolve(JSON.stringify(stored))
        }),
    )
    answers['/auth/refreshToken'] = renewed
    devSettingsRegistry.selectDevSettingByCode(children)
    await waitFor(() => expect(read).toHaveBeenCalled())
    devSettingsRegistry.selectDevSettingByCode(family)
    endReading()
    await waitFor(() => expect(sentTo('/auth/refreshToken')).toHaveLength(2))
    const renewals = sentTo('/auth/refreshToken').map(({headers, body}) => [
      headers['app-code'],
      (body as SessionTokens).authToken,
    ])
    expect(Object.fromEntries(renewals)).toEqual({[children]: 'c1', [family]: 'a1'})
  })

  test('reads the configuration first, everything else anew, and asks for a missing PIN', async () => {
    const known = ['/appInfo', '/story/list', '/invoice/debt', '/planning/doctorsTimeSlots']
    for (const path of known) queryClient.setQueryData(['get', path, {}], {of: 'the old clinic'})
    answers['/appInfo'] = {of: 'the new clinic'}
    answers['/auth/login'] = login
    await removePinData()
    devSettingsRegistry.selectDevSettingByCode(children)
    await waitFor(() => expect(selectIsPinOwed(getState())).toBe(true))

    expect(sent[0]).toMatchObject({path: '/appInfo'})
    expect(sent[0]?.headers['app-code']).toBe(children)
    expect(known.map(path => queryClient.getQueryData(['get', path, {}]))).toEqual([
      {of: 'the new clinic'},
      undefined,
      undefined,
      undefined,
    ])

    dispatch(formerStories)
    await afterPassPin()
    expect(selectStoryIdsFromMediaCache(getState())).toEqual([])
    expect(selectIsPinPassed(getState())).toBe(true)
    expect(selectReloginProcess(getState()).isInProcess).toBe(false)
  })

  test.each([
    ['waits for the new clinic’s configuration', true, undefined],
    ['goes on with the old clinic’s while there is no connection', false, {of: 'the old clinic'}],
  ])('a guest %s', (_, isOnline, known) => {
    dispatch(setTokens({}))
    jest.spyOn(network, 'getIsNetworkAvailable').mockReturnValue(isOnline)
    queryClient.setQueryData(['get', '/appInfo', {}], {of: 'the old clinic'})
    devSettingsRegistry.selectDevSettingByCode(children)
    expect(queryClient.getQueryData(['get', '/appInfo', {}])).toEqual(known)
    expect(queryClient.getQueryState(['get', '/appInfo', {}])?.isInvalidated).toBe(true)
  })

  test('takes no late answer of the old clinic for the new one’s', async () => {
    const late = later()
    answers['/visit/list'] = () => late.promise
    const visits = new QueryObserver(queryClient, $api.queryOptions('get', '/visit/list', ofHolder))
    const leave = visits.subscribe(() => {})
    await waitFor(() => expect(sentTo('/visit/list')).toHaveLength(1))

    await setCredentialsTokens(children, stored.authToken, stored.refreshToken)
    answers['/auth/refreshToken'] = renewed
    answers['/visit/list'] = [{id: 2}]
    devSettingsRegistry.selectDevSettingByCode(children)
    dispatch(formerStories)
    await waitFor(() => expect(selectTokens(getState())).toEqual(renewed))
    await waitFor(() => expect(selectReloginProcess(getState()).isInProcess).toBe(false))
    expect(selectStoryIdsFromMediaCache(getState())).toEqual([])
    await nextFrame({withSetTimeout: true, timeoutTime: 200})
    await act(async () => late.answer([{id: 1}]))
    await waitFor(() => expect(visits.getCurrentResult().data).toEqual([{id: 2}]))
    leave()
  })

  test('doesn’t undo a sign-out', async () => {
    const late = later()
    answers['/auth/login'] = () => late.promise
    devSettingsRegistry.selectDevSettingByCode(children)
    await waitFor(() => expect(sentTo('/auth/login')).toHaveLength(1))

    dispatch(logOut())
    await signOutEnds()
    await act(async () => late.answer(login))
    expect(selectIsAuthorized(getState())).toBe(false)
    expect(await getCredentialsTokens(children)).toBeUndefined()
  })
})

test.each([
  ['with a PIN asks for it', {isPinSkipped: false, isOnboardingPassed: true}, 'owed'],
  ['with a skipped PIN opens the app', {isPinSkipped: true, isOnboardingPassed: true}, 'passed'],
  ['before the introduction knows no session', {isPinSkipped: true, isOnboardingPassed: false}, ''],
])('a start %s', async (_, {isPinSkipped, isOnboardingPassed}, pin) => {
  setIsOnboardingPassedData(isOnboardingPassed)
  await setPinData('1234')
  updateIsPinSkipped(isPinSkipped)
  await setSession(signedIn)
  dispatch(setIsAppStartupFinished(false))
  queryClient.setQueryData(linkedCards, ['those of the last run'])

  const {result: finishStartup} = renderHook(useFinishAppStartup, {wrapper: Providers})
  await act(() => finishStartup.current())
  const state = getState()
  expect(selectIsAppStartupFinished(state)).toBe(true)
  expect(selectIsAuthorized(state)).toBe(isOnboardingPassed)
  expect([selectIsPinOwed(state), selectIsPinPassed(state)]).toEqual([
    pin === 'owed',
    pin === 'passed',
  ])
  expect(sentTo('/mmk/linkedList')).toHaveLength(pin === 'passed' ? 1 : 0)
})

test.each([
  ['PushDetails', false],
  ['VisitInfo', true],
])(
  '%s of a pressed message waits for whoever signs in after the start: %j',
  async (screen, waits) => {
    setIsOnboardingPassedData(true)
    dispatch(setNavRedirectRouteAndParams(['HomeStack', {screen, params: {}} as never]))
    const {result: finishStartup} = renderHook(useFinishAppStartup, {wrapper: Providers})
    await act(() => finishStartup.current())
    expect(!!selectNavRedirectRouteAndParams(getState())).toBe(waits)
  },
)

test('"Log out" on the PIN screen wins over a PIN that was just typed', async () => {
  await haveSignedIn()
  dispatch(setIsPinPassed(false))
  const opening = afterPassPin()
  dispatch(logOut())
  await opening
  await signOutEnds()
  expect(selectIsPinPassed(getState())).toBe(false)
})

test('for another patient the lists are read anew, and no late answer counts', async () => {
  const late = later()
  answers['/visit/list'] = () => late.promise
  answers['/mmk/directions'] = ['anew']
  queryClient.setQueryData(['get', '/mmk/directions', ofHolder], ['former'])
  const open = (path: '/visit/list' | '/mmk/directions') => {
    const list = new QueryObserver(queryClient, $api.queryOptions('get', path, ofHolder))
    return {list, leave: list.subscribe(() => {})}
  }
  const [visits, directions] = [open('/visit/list'), open('/mmk/directions')]
  await waitFor(() => expect(sentTo('/visit/list')).toHaveLength(1))

  answers['/visit/list'] = ['anew']
  await resetApiDataAfterChangeMmk()
  late.answer(['former'])
  for (const {list, leave} of [visits, directions]) {
    await waitFor(() => expect(list.getCurrentResult().data).toEqual(['anew']))
    leave()
  }
})

test('a second start-up keeps the pair that was refreshed since', async () => {
  setIsOnboardingPassedData(true)
  await setSession({authToken: 'old', refreshToken: 'old'})
  const {result: finishStartup} = renderHook(useFinishAppStartup, {wrapper: Providers})
  await act(() => finishStartup.current())
  expect(selectTokens(getState()).authToken).toBe('old')
  expect(selectIsPinOwed(getState())).toBe(true)

  dispatch(setTokens({authToken: 'new', refreshToken: 'new'}))
  await setSession({authToken: 'old', refreshToken: 'old'})
  await act(() => finishStartup.current())
  expect(selectTokens(getState()).authToken).toBe('new')
})

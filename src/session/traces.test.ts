import {QueryClient, type QueryKey} from '@tanstack/react-query'
import {act, waitFor} from '@testing-library/react'
import {fetchClient, getAppInfoFromCache, queryClient} from '@/api'
import {queryCachePersister} from '@/api/queryCachePersister'
import {setDraft} from '@/chat/device/drafts'
import {openedFolder, unsentFolder} from '@/chat/device/folders'
import {applyLanguage} from '@/i18n/language'
import {cacheFolder} from '@/platform/files'
import {push} from '@/platform/push'
import {secureStore} from '@/platform/secureStore'
import {navigationService} from '@/scenes'
import {
  getFcmToken,
  getPatientPresence,
  setFcmToken,
  setIsDemoUser,
  setIsOnboardingPassedData,
  setPatientPresence,
  setUseTouchId,
  setUseTouchIdAsked,
  updateIsPinSkipped,
} from '@/storage/deviceFlags'
import {medicalFilesFolder} from '@/storage/medicalFiles'
import {
  keepWaitingScene,
  setCredentialsLogin,
  setCredentialsTokens,
  setPinData,
  setSerpaneData,
} from '@/storage/session'
import {
  addMessage,
  applicationStore,
  devSettingsRegistry,
  initStories,
  keepRemarks,
  logOut,
  selectIsLogoutProcessing,
  selectNavRedirectRouteAndParams,
  selectReloginProcess,
  selectTokens,
  setChatsState,
  setFCMToken,
  setIsPinPassed,
  setIsReloginInProcess,
  setNavRedirectRouteAndParams,
  setPreferredVisitKind,
  setTokens,
  showRequestReview,
  startListening,
} from '@/store'
import {flashMessages, showFlashMessage} from '@/utils/flashMessage'
import {inAppBrowser} from '@/utils/inAppBrowser'
import nextFrame from '@/utils/nextFrame'
import {renderInApp} from '../../tests/unit/renderInApp'
import {failure, later, scriptPaths} from '../../tests/unit/scriptedServer'
import {addApiListeners, addAuthListeners, useFinishAppStartup} from '.'
import {beginSession} from './afterSignIn'
import {getOwnPushToken} from './pushToken'

/** Parts of a phone that the tests' page doesn't have. */
const mockPhone = {
  secrets: {} as Record<string, string>,
  files: [] as string[],
  shownPictures: [] as string[],
  pushToken: 'new',
  shownMessages: [] as string[],
}

jest.mock('@/platform/secureStore', () => ({
  secureStore: {
    get: async (name: string) => mockPhone.secrets[name],
    set: async (name: string, value: string) => {
      mockPhone.secrets[name] = value
    },
    remove: async (name: string) => {
      delete mockPhone.secrets[name]
    },
  },
}))
jest.mock('@/platform/files', () => ({
  cacheFolder: 'file:///cache/',
  keptFolder: 'file:///kept/',
  deleteFolder: async (folder: string) => {
    mockPhone.files = mockPhone.files.filter(file => !file.startsWith(folder))
  },
}))
jest.mock('expo-image', () => {
  const forget = (where: string) => async () => {
    mockPhone.shownPictures = mockPhone.shownPictures.filter(place => place !== where)
  }
  return {Image: {clearMemoryCache: forget('memory'), clearDiskCache: forget('disk')}}
})
jest.mock('@/platform/push', () => ({
  push: {
    getToken: async () => mockPhone.pushToken,
    deleteToken: async () => {
      mockPhone.pushToken = 'new'
    },
    removeShown: async () => {
      mockPhone.shownMessages = []
    },
  },
}))

addApiListeners(startListening)
addAuthListeners(startListening)

const {dispatch, getState} = applicationStore
const anna = {authToken: 'a1', refreshToken: 'a2'}
const appCodes = devSettingsRegistry.getDevSettings().map(({appCode}) => appCode.code)

/** One of everything that a patient leaves behind. */
async function leaveTraces() {
  dispatch(setTokens(anna))
  dispatch(setIsPinPassed(true))
  dispatch(setIsReloginInProcess({isInProcess: true, oldAuth: {authToken: 'a0', appCode: 'old'}}))
  dispatch(setNavRedirectRouteAndParams(['ConfirmVisit', {doctor: {id: 7}, date: '2030-05-02'}]))
  dispatch(setChatsState({isActive: true, activeChatUserId: 5}))
  dispatch(addMessage({id: 'push message', body: 'Anna, your results are ready'}))
  dispatch(initStories({stories: [{storyId: 1}], isAutoPlayEnabled: true}))
  dispatch(setPreferredVisitKind({plSubjId: 21, visitKindId: 3}))
  const remarks = {reason: 'Cough', isAnotherPatient: false, lastName: '', firstName: ''}
  dispatch(keepRemarks({doctorId: 7, remarks: {...remarks, middleName: '', birthDate: ''}}))
  dispatch(showRequestReview())
  navigationService.push('VisitInfo', {visitId: 1})
  showFlashMessage({text: 'Anna, your visit is booked'})
  inAppBrowser.open('https://clinic.example/anna')

  await keepWaitingScene([
    'PushDetails',
    {notification: {id: '1', body: 'Anna, take it on an empty stomach'}},
  ])
  await setPinData('1234')
  await setCredentialsLogin('anna@clinic.example', 'Patient1!')
  for (const code of appCodes) await setCredentialsTokens(code, anna.authToken, anna.refreshToken)
  await setSerpaneData({serverAddress: 'https://questions.example', token: 'secret'})
  setUseTouchId(true)
  setUseTouchIdAsked(true)
  setIsDemoUser(true)
  updateIsPinSkipped(true)
  setFcmToken('Anna’s')
  dispatch(setFCMToken('Anna’s'))

  // biome-ignore lint/suspicious/noDocumentCookie: the page of the tests knows no other way.
  document.cookie = 'session=anna; path=/'
  queryClient.setQueryData(['get', '/user/info', {}], {lastName: 'Иванова'})
  mockPhone.pushToken = 'Anna’s'
  mockPhone.shownPictures = ['memory', 'disk']
  mockPhone.shownMessages = ['Anna, your results are ready']
  setDraft('user:5', 'Doctor, it still hurts')
  mockPhone.files = [
    `${unsentFolder}photo`,
    `${openedFolder}letter.pdf`,
    `${medicalFilesFolder}blood-test.pdf`,
    ...['Camera', 'ImagePicker', 'DocumentPicker', 'ImageManipulator'].map(
      folder => `${cacheFolder}${folder}/photo.jpg`,
    ),
  ]
}

const keysOf = (answers: {queryKey: QueryKey}[]) => answers.map(({queryKey}) => queryKey)

/** Everything that the next patient could see. */
async function lookAround() {
  const nextClient = new QueryClient()
  queryCachePersister.restore(nextClient)
  const storage = Object.entries(localStorage).filter(([key]) => !key.startsWith('query-cache'))
  const met = {
    phone: mockPhone,
    storage: Object.fromEntries(storage),
    cookies: document.cookie,
    answers: keysOf(queryClient.getQueryCache().getAll()),
    storedAnswers: keysOf(nextClient.getQueryCache().getAll()),
    message: flashMessages.getShown(),
    webPage: inAppBrowser.getAddress(),
    store: getState(),
  }
  return JSON.parse(JSON.stringify(met))
}

/** The scenes that open by themselves as soon as there is a navigator. */
async function openNavigator() {
  const opened: object[] = []
  const navigator = {getRootState: () => ({}), dispatch: (scene: object) => opened.push(scene)}
  navigationService.navigatorRef.current = navigator as never
  await nextFrame({withSetTimeout: true, timeoutTime: 150})
  return opened
}

async function signOut() {
  dispatch(logOut())
  await waitFor(() => expect(selectIsLogoutProcessing(getState())).toBe(false))
}

let before: Awaited<ReturnType<typeof lookAround>>

beforeEach(async () => {
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2030-05-02T09:00Z'))
  setIsOnboardingPassedData(true)
  applyLanguage('en')
  queryClient.setQueryData(['get', '/appInfo', {}], {isFaqEnabled: true})
  scriptPaths({'/auth/logout': {}})
  await signOut()
  before = await lookAround()
})

test('a sign-out leaves everything as it was before the patient came', async () => {
  // A pair that is just being renewed comes when the old one has been removed.
  const renewal = later()
  scriptPaths({
    '/visit/list': failure(401),
    '/auth/refreshToken': () => renewal.promise,
    '/auth/logout': async () => {
      renewal.answer({authToken: 'a3', refreshToken: 'a4'})
      await nextFrame()
      return failure(500)
    },
  })
  dispatch(setTokens(anna))
  fetchClient.GET('/visit/list', {params: {query: {mmkId: 'parent'}}}).catch(() => {})
  await nextFrame()

  await leaveTraces()
  await signOut()
  expect(await lookAround()).toEqual(before)
  expect([getPatientPresence(), getFcmToken()]).toEqual([undefined, 'new'])
  expect(await openNavigator()).toEqual([])
})

test('a phone that gets no new push token forgets the patient’s all the same', async () => {
  await leaveTraces()
  jest.spyOn(push, 'getToken').mockResolvedValueOnce(undefined)
  await signOut()
  expect(getFcmToken()).toBeUndefined()
})

test('a push token that couldn’t be revoked is, before the next patient’s goes out', async () => {
  await leaveTraces()
  jest.spyOn(push, 'deleteToken').mockRejectedValue(new Error('SERVICE_NOT_AVAILABLE'))
  await signOut()
  await expect(getOwnPushToken()).rejects.toThrow()
  jest.mocked(push.deleteToken).mockRestore()
  expect(await getOwnPushToken()).toBe('new')
})

test('a change of clinic takes along what belongs to the former one, and nothing else', async () => {
  await leaveTraces()
  const {phone} = await lookAround()
  scriptPaths({'/appInfo': {}, '/auth/refreshToken': anna})
  devSettingsRegistry.selectDevSettingByCode(appCodes.at(-1) as string)
  await waitFor(() => expect(selectReloginProcess(getState()).isInProcess).toBe(false))

  const {telemed, story, preferredVisitKind, push_notification} = before.store
  expect(await lookAround()).toMatchObject({
    phone: {...phone, files: phone.files.slice(3)},
    cookies: '',
    store: {
      telemed,
      story,
      preferredVisitKind,
      push_notification: {messages: push_notification.messages},
    },
  })
  expect(selectNavRedirectRouteAndParams(getState())).toBeUndefined()
  expect(getAppInfoFromCache()).toEqual({})
  expect(await openNavigator()).toEqual([])
})

/** The app begins anew: what it knew in memory is gone. */
async function restart() {
  dispatch(setTokens({}))
  const {result: finishStartup} = renderInApp(useFinishAppStartup)
  await act(() => finishStartup.current())
}

test.each<[string, () => unknown]>([
  ['was closed right after "Log out"', () => setPatientPresence('leaving')],
  ['has lost its session', () => secureStore.remove('session_key')],
  [
    'couldn’t remove a secret',
    () => {
      jest.spyOn(secureStore, 'remove').mockRejectedValueOnce(new Error('The device refuses'))
      return signOut()
    },
  ],
])('the next start leaves nothing of a patient when the app %s', async (_, endBadly) => {
  await leaveTraces()
  await endBadly()
  await restart()
  await nextFrame()
  expect(await lookAround()).toEqual({...before, store: expect.anything()})
})

test('damaged settings leave the next patient no PIN of the former one', async () => {
  await leaveTraces()
  localStorage.clear()
  await restart()
  expect(mockPhone.secrets).toEqual({})
})

test('a secure store that refuses once at a start costs no session and no unsent message', async () => {
  await leaveTraces()
  const {files} = mockPhone
  const refuse = jest.spyOn(secureStore, 'get').mockRejectedValueOnce(new Error('Key store'))
  await restart()
  expect(selectTokens(getState())).toEqual(anna)

  refuse.mockRejectedValue(new Error('Key store'))
  await restart()
  expect(selectTokens(getState()).authToken).toBeNull()
  expect(mockPhone.files).toEqual(files)
  expect(queryClient.getQueryData(['get', '/user/info', {}])).toBeUndefined()

  refuse.mockRestore()
  await restart()
  expect(selectTokens(getState())).toEqual(anna)
})

test('a start keeps the patient who didn’t sign out', async () => {
  await leaveTraces()
  await restart()
  expect(selectTokens(getState())).toEqual(anna)
  expect(queryClient.getQueryData(['get', '/user/info', {}])).toBeDefined()
})

test('a start keeps what a guest has read', async () => {
  queryClient.setQueryData(['get', '/clinic/filials', {}], [{id: 1}])
  await restart()
  expect(queryClient.getQueryData(['get', '/clinic/filials', {}])).toBeDefined()
})

test('whoever signs in where a session was lost meets nothing of it', async () => {
  await leaveTraces()
  dispatch(setTokens({}))
  const boris = {authToken: 'b1', refreshToken: 'b2'}
  await beginSession(boris)
  await waitFor(() => expect(mockPhone.secrets).toEqual({session_key: JSON.stringify(boris)}))
  expect(JSON.stringify(await lookAround())).not.toMatch(/Anna|Иванова|a1/)
})

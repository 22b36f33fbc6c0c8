import {navigationService} from '@/scenes'
import {
  applicationStore,
  initStories,
  selectChatsState,
  selectCurrentStoryId,
  setIsPinPassed,
  setPendingSignInToken,
  setStoryMedia,
  setTokens,
} from '@/store'
import {inAppBrowser} from '@/utils/inAppBrowser'
import {go, renderApp, shownPath} from '../../../tests/unit/renderApp'
import {scriptPaths} from '../../../tests/unit/scriptedServer'
import {notificationHandler} from './notificationHandler'

const {dispatch, getState} = applicationStore

let lastId = 0
const press = (data: Record<string, string>, id = String(++lastId)) =>
  notificationHandler.handlePress({id, title: 'Clinic', body: 'Read this', data})

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test.each<[Record<string, string>, string, object]>([
  [
    {messageType: 'VisitCancelled', recordId: '7', clinicId: '1'},
    'Home > VisitInfo',
    {visitId: 7, clinicId: 1},
  ],
  [
    {messageType: 'NewMmkRecord', recordId: '7', clinicId: '1'},
    'MedCard > RecordInfo',
    {recordId: 7, clinicId: 1},
  ],
  [
    {messageType: 'NewDirections', subject: 'For you', id: '7'},
    'Home > Notification',
    {subject: 'For you', id: 7},
  ],
  [{messageType: 'InvoicePaid', invoiceId: '7'}, 'Home > Invoices', {invoice: {id: 7}}],
  [{messageType: 'PushReminder'}, 'Home > PushDetails', {notification: {body: 'Read this'}}],
  [{messageType: 'NewVisit'}, 'Home', {}],
  [{messageType: 'constructor'}, 'Home', {}],
])('a press on %o leads to %s of %o', async (data, path, params) => {
  await renderApp()
  await go(() => press(data))
  expect(shownPath()).toBe(path)
  expect(navigationService.route.params ?? {}).toMatchObject(params)
})

test('a message to the open app has what it is about read again', async () => {
  const requests = scriptPaths({
    '/user/info': {lastName: 'Petrova', mmkList: [{clinicIds: [1]}]},
    '/mmk/linkedList': [],
    '/user/defaultMmkId': {defaultMmkId: 'parent'},
    '/visit/list': [],
  })
  const countReads = () => requests.filter(({path}) => path.startsWith('/visit/list')).length
  await renderApp()
  await go(() => {})
  const before = countReads()
  const data = {messageType: 'VisitUpdates', recordId: '7'}
  await go(() => notificationHandler.handleMessage({id: 'new', body: 'Moved', data}))
  expect(before).toBeGreaterThan(0)
  expect(countReads()).toBeGreaterThan(before)
})

test('where there is no tab for it, a chat message opens the chat itself', async () => {
  await renderApp({appInfo: {chatServerAddress: 'https://chat.example'}})
  await go(() => press({messageType: 'ChatEvent', lastSenderChatId: '5021'}))
  expect(selectChatsState(getState())).toMatchObject({isVisible: true, activeChatUserId: 5021})
})

test('a press that two sources tell of counts once', async () => {
  const requests = scriptPaths({'/notification/state': {}})
  await renderApp()
  const data = {messageType: 'Other', vistuleMessageId: '12'}
  await go(
    () => press(data, 'same'),
    () => press(data, 'same'),
  )
  const marks = requests.filter(({path}) => path === '/notification/state')
  expect(marks.map(({body}) => body)).toEqual([{notificationId: 12, isRead: true}])
})

test.each([
  ['opens what only its owner may read', undefined, 'NewVisit', 'Home > VisitInfo'],
  ['shows nobody else the text of a message', undefined, 'PushReminder', 'Home'],
  ['does so in the middle of a sign-in, too', 'half', 'PushReminder', 'Home'],
])('a guest’s press waits for sign-in and PIN, and %s', async (_, token, messageType, path) => {
  await renderApp({isGuest: true})
  await go(() => dispatch(setPendingSignInToken(token)))
  await go(() => press({messageType, recordId: '7'}))
  expect(shownPath()).toBe('Home')
  await go(() => dispatch(setTokens({authToken: 'token', refreshToken: 'token'})))
  expect(shownPath()).toBe('Pin')
  await go(() => dispatch(setIsPinPassed(true)))
  expect(shownPath()).toBe(path)
})

const pressReminder = () => press({messageType: 'PushReminder'})
const lock = () => dispatch(setIsPinPassed(false))
const unlock = () => dispatch(setIsPinPassed(true))

test.each([
  ['a pressed message', [pressReminder]],
  ['a message that waited for the PIN', [lock, pressReminder, unlock]],
])('what lies over the scenes makes way for %s', async (_, steps) => {
  await renderApp()
  const story = {storyId: 1, media: [{contentType: 'image/png'}]}
  await go(
    () => inAppBrowser.open('https://clinic.example'),
    () => dispatch(initStories({stories: [story], isAutoPlayEnabled: false})),
    () => dispatch(setStoryMedia({storyId: 1, storyMediaId: 1})),
    ...steps,
  )
  expect(shownPath()).toBe('Home > PushDetails')
  expect(inAppBrowser.getAddress()).toBeUndefined()
  expect(selectCurrentStoryId(getState())).toBeUndefined()
})

/** @jest-environment node */
import {startClinic} from '../../../server'
import type {ChatRule} from '../../../server/deskState'
import {LOGINS, PASSWORD} from '../../../server/logins'
import {createChatConnection} from '../connection/chatConnection'
import {createChatReads} from '../connection/chatReads'
import {getFailedMessages} from '../device/unsentMessages'
import {createChatStore} from '../store/chatStore'
import {emptyChatState} from '../store/records'
import type {WireMessage} from '../wire'
import {createOutbox} from './outbox'

/** What outlives the app: its storage and its files. */
const mockDevice = {values: new Map<string, unknown>(), files: new Map<string, Uint8Array>()}

jest.mock('@/platform/keyValue', () => ({
  openKeyValueStore: (id: string) => {
    const {values} = mockDevice
    const get = (key: string) => values.get(`${id}/${key}`)
    return {
      getString: get,
      getNumber: get,
      set: (key: string, value: unknown) => values.set(`${id}/${key}`, value),
      clearAll: () => values.clear(),
    }
  },
}))
jest.mock('@/platform/files', () => ({
  keptFolder: 'file:///kept/',
  createFolder: () => {},
  deleteFile: async (address: string) => mockDevice.files.delete(address),
  writeFile: async (address: string, bytes: Uint8Array) => mockDevice.files.set(address, bytes),
  readFile: async (address: string) => {
    const bytes = mockDevice.files.get(address)
    if (!bytes) throw new Error('No such file')
    return bytes
  },
}))
/** The real limit, only shorter, but where the line takes its time to come back. */
const mockLimit = {milliseconds: 600}
jest.mock('../connection/socketAnswers', () => ({
  ...jest.requireActual('../connection/socketAnswers'),
  getTimeLimit: () => mockLimit.milliseconds,
}))

let clinic: Awaited<ReturnType<typeof startClinic>>
beforeAll(async () => {
  clinic = await startClinic({port: 0, webFolder: 'no-web-app'})
})
afterAll(() => clinic.close())

async function call<Answer>(method: string, path: string, body?: unknown): Promise<Answer> {
  const response = await fetch(clinic.address + path, {
    method,
    headers: {'content-type': 'application/json'},
    body: body ? JSON.stringify(body) : undefined,
  })
  const text = await response.text()
  return text && JSON.parse(text)
}

const wait = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds))

const DOCTOR = {contactId: 5002}

/** What the doctor has got from the patient since the clinic opened. */
async function readAtTheDesk() {
  type Rooms = {rooms: {key: string; messages: WireMessage[]}[]}
  const {rooms} = await call<Rooms>('GET', '/desk/chat')
  const messages = rooms.find(({key}) => key === 'user:1001-5002')?.messages ?? []
  return messages.filter(({_internalId}) => _internalId)
}

const chats: {close: () => void}[] = []

/** The app with its chat open; another one later finds what the device has kept. */
async function openChat() {
  const login = {login: LOGINS.anna.login, password: PASSWORD}
  const path = '/Ridoruzovove/CentralService/auth/login'
  const {authToken} = await call<{authToken: string}>('POST', path, login)
  const baseURLApi = `${clinic.address}/chat`
  const store = createChatStore({...emptyChatState, token: authToken, baseURLApi})
  const connection = createChatConnection(store, baseURLApi)
  const outbox = createOutbox(store, connection, createChatReads(store, 10))
  const chat = {close: connection.open()}
  chats.push(chat)
  await connection.refresh()

  const getOwn = () =>
    (store.getState().contactGather[DOCTOR.contactId]?.messages ?? []).filter(
      ({_internalId}) => _internalId,
    )
  const whenOffline = async () => {
    while (connection.getIsOnline()) await wait(10)
  }
  /** Resolves with how the message has ended, as the patient sees it. */
  const whenSettled = async () => {
    for (;;) {
      const [message] = getOwn()
      if (message?.isSendError) return 'not sent'
      if (message && !message.pending) return 'delivered'
      await wait(20)
    }
  }
  return {...chat, outbox, getOwn, whenOffline, whenSettled}
}

beforeEach(async () => {
  mockLimit.milliseconds = 600
  await call('POST', '/desk/reset')
  mockDevice.values.clear()
  mockDevice.files.clear()
  mockDevice.files.set('blob:photo', new Uint8Array([1, 2, 3]))
})
afterEach(() => {
  for (const {close} of chats.splice(0)) close()
})

const breakRoad = (rule: Partial<ChatRule>) =>
  call('POST', '/desk/chat/rules', {event: 'privateMessage', times: 1, ...rule})

type Road = [name: string, rule: Partial<ChatRule>, end: 'delivered' | 'not sent']

test.each<Road>([
  ['goes its way', {}, 'delivered'],
  ['is lost before the clinic', {way: 'lost'}, 'not sent'],
  ['meets a broken line before the clinic', {way: 'cutBefore'}, 'not sent'],
  ['is refused', {answer: 'refused'}, 'not sent'],
  ['arrives, and the line breaks', {way: 'cutAfter'}, 'delivered'],
  ['arrives, and the answer is lost', {answer: 'none'}, 'delivered'],
  ['arrives, and its copy is lost', {echo: 'none'}, 'delivered'],
  ['arrives, and nothing comes back', {answer: 'none', echo: 'none'}, 'not sent'],
  [
    'arrives, and its copy comes twice before the answer',
    {answer: 300, echo: 'twice'},
    'delivered',
  ],
  ['is on its way for longer than it may', {delay: 800}, 'not sent'],
])('the doctor has a message once that %s', async (_, rule, end) => {
  const {outbox, getOwn, whenSettled} = await openChat()
  if (rule.way === 'cutAfter') mockLimit.milliseconds = 5000
  await breakRoad(rule)
  outbox.sendText('Hello', DOCTOR)
  expect(await whenSettled()).toBe(end)

  const [message] = getOwn()
  if (message && end === 'not sent') await outbox.retry(message, DOCTOR)
  expect(await whenSettled()).toBe('delivered')
  expect(getOwn()).toHaveLength(1)
  expect(await readAtTheDesk()).toHaveLength(1)
  expect(getFailedMessages()).toEqual([])
})

test('a message that is written without a line goes out when it is back', async () => {
  const {outbox, whenOffline, whenSettled} = await openChat()
  mockLimit.milliseconds = 5000
  await call('POST', '/desk/chat/cut', {milliseconds: 500})
  await whenOffline()
  outbox.sendText('Hello', DOCTOR)
  expect(await whenSettled()).toBe('delivered')
  expect(await readAtTheDesk()).toHaveLength(1)
})

const PHOTO = {uri: 'blob:photo', type: 'image/png', width: 8, height: 6}
const DOCUMENT = {uri: 'blob:photo', type: 'application/pdf', name: 'Blood test.pdf'}

test.each([
  ['photo', PHOTO, {way: 'lost'}, 'not sent'],
  ['document', DOCUMENT, {way: 'lost'}, 'not sent'],
  ['document', DOCUMENT, {answer: 'none', echo: 'none'}, 'delivered'],
] as const)('a %s arrives whole and once, though the app was closed meanwhile', async (...road) => {
  const [, file, rule, end] = road
  const first = await openChat()
  await breakRoad(rule)
  await first.outbox.sendFile(file, DOCTOR)
  await wait(100)
  first.close()
  // What was picked is gone with the app's run.
  mockDevice.files.delete(file.uri)

  const second = await openChat()
  expect(await second.whenSettled()).toBe(end)
  const [message] = second.getOwn()
  if (message && end === 'not sent') await second.outbox.retry(message, DOCTOR)
  expect(await second.whenSettled()).toBe('delivered')
  expect(mockDevice.files.size).toBe(0)

  const arrived = await readAtTheDesk()
  expect(arrived).toHaveLength(1)
  const {image, document, text} = second.getOwn()[0] ?? {}
  expect(text).toBe(file === DOCUMENT ? DOCUMENT.name : '')
  const shown = await fetch((image ?? document) as string)
  expect([...new Uint8Array(await shown.arrayBuffer())]).toEqual([1, 2, 3])
})

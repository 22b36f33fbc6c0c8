import {createChatConnection} from '@/chat/connection/chatConnection'
import {createChatReads} from '@/chat/connection/chatReads'
import {createOutbox} from '@/chat/sending/outbox'
import {createChatStore} from '@/chat/store/chatStore'
import {type ChatState, emptyChatState} from '@/chat/store/records'
import type {WireMessage} from '@/chat/wire'
import {startClinic} from '../../server'
import type {ChatRule} from '../../server/deskState'
import {LOGINS, PASSWORD} from '../../server/logins'
import {device} from './memoryDevice'

/** The chat room of most tests, by its name in the app and by its address at the desk. */
export const DOCTOR = {contactId: 5002}
const DOCTORS_ROOM = '/desk/chat/rooms/user:1001-5002'

export const wait = (milliseconds: number) =>
  new Promise(resolve => setTimeout(resolve, milliseconds))

/** More than a busy machine needs. Who waited for ever would keep Jest alive after the test has failed. */
const LONGEST_WAIT = 20_000

export async function until(isSo: () => unknown) {
  const end = Date.now() + LONGEST_WAIT
  while (!(await isSo())) {
    if (Date.now() > end) throw new Error(`Timed out waiting for ${isSo}`)
    await wait(10)
  }
}

let clinic: Awaited<ReturnType<typeof startClinic>>
const chats: {close: () => void}[] = []

export async function call<Answer>(method: string, path: string, body?: unknown): Promise<Answer> {
  const response = await fetch(clinic.address + path, {
    method,
    headers: {'content-type': 'application/json'},
    body: body ? JSON.stringify(body) : undefined,
  })
  const text = await response.text()
  return text && JSON.parse(text)
}

/** The mock server itself, over its real socket. */
export function startMockServer() {
  beforeAll(async () => {
    clinic = await startClinic({port: 0, webFolder: 'no-web-app'})
  })
  afterAll(() => clinic.close())
  beforeEach(async () => {
    await call('POST', '/desk/reset')
    device.clear()
  })
  afterEach(() => {
    for (const {close} of chats.splice(0)) close()
  })
}

export const desk = {
  write: (text: string) => call<WireMessage>('POST', `${DOCTORS_ROOM}/messages`, {text}),
  read: () => call('POST', `${DOCTORS_ROOM}/read`),
  remove: ({_id}: WireMessage) => call('DELETE', `${DOCTORS_ROOM}/messages/${_id}`),
  /** What becomes of the patient's next message to the doctor. */
  rule: (rule: Partial<ChatRule>) =>
    call('POST', '/desk/chat/rules', {event: 'privateMessage', times: 1, ...rule}),
  cut: (milliseconds = 0) => call('POST', '/desk/chat/cut', {milliseconds}),
  async getRoom() {
    type Room = {key: string; messages: WireMessage[]; total: number; seenByPatient: number}
    const {rooms} = await call<{rooms: Room[]}>('GET', '/desk/chat')
    return rooms.find(({key}) => DOCTORS_ROOM.endsWith(key)) as Room
  },
  /** What has come from the app, not from the years before. */
  getReceived: async () =>
    (await desk.getRoom()).messages.filter(({_internalId}) => _internalId !== undefined),
}

export async function signIn(login: string = LOGINS.anna.login) {
  const path = '/Ridoruzovove/CentralService/auth/login'
  return (await call<{authToken: string}>('POST', path, {login, password: PASSWORD})).authToken
}

/** The app with its chat open. One that is opened later finds what the device has kept. */
export async function openChat(more: Partial<ChatState> = {}) {
  const baseURLApi = `${clinic.address}/chat`
  const token = more.token ?? (await signIn())
  const store = createChatStore({...emptyChatState, baseURLApi, ...more, token})
  const connection = createChatConnection(store, baseURLApi)
  const reads = createChatReads(store, 10)
  const outbox = createOutbox(store, connection, reads)
  const chat = {close: connection.open()}
  chats.push(chat)
  await connection.refresh()

  const getMessages = () => store.getState().contactGather[DOCTOR.contactId]?.messages ?? []
  const getOwn = () => getMessages().filter(({_internalId}) => _internalId)
  return {
    ...chat,
    store,
    connection,
    reads,
    outbox,
    getMessages,
    getOwn,
    /** Resolves with how the newest own message has ended, as the patient sees it. */
    async whenSettled() {
      await until(() => getOwn()[0]?.isSendError || getOwn()[0]?.pending === false)
      return getOwn()[0]?.isSendError ? 'not sent' : 'delivered'
    },
  }
}

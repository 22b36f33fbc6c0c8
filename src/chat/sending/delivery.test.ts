/** @jest-environment node */

import type {ChatRule} from '../../../server/deskState'
import {
  DOCTOR,
  desk,
  openChat,
  startMockServer,
  until,
  wait,
} from '../../../tests/unit/chatWithClinic'
import {device, files} from '../../../tests/unit/memoryDevice'
import {forgetChat} from '../device/forgetChat'
import {getFailedMessages} from '../device/unsentMessages'
import type {ChatMessage} from '../store/records'

jest.mock(
  '@/platform/keyValue',
  () => jest.requireActual('../../../tests/unit/memoryDevice').keyValue,
)
jest.mock('@/platform/files', () => jest.requireActual('../../../tests/unit/memoryDevice').files)

/** Shorter than the real limit. Tests that wait for a new connection set it higher. */
const mockLimit = {milliseconds: 600}
jest.mock('../connection/socketAnswers', () => ({
  ...jest.requireActual('../connection/socketAnswers'),
  getTimeLimit: () => mockLimit.milliseconds,
}))

startMockServer()
beforeEach(() => {
  mockLimit.milliseconds = 600
})

type Road = [name: string, rule: Partial<ChatRule>, end: 'delivered' | 'not sent']

test.each<Road>([
  ['goes its way', {}, 'delivered'],
  ['is lost before the clinic', {way: 'lost'}, 'not sent'],
  ['is on its way when the connection breaks', {way: 'cutBefore'}, 'not sent'],
  ['is refused', {answer: 'refused'}, 'not sent'],
  ['arrives, and the connection breaks', {way: 'cutAfter'}, 'delivered'],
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
  await desk.rule(rule)
  outbox.sendText('Hello', DOCTOR)
  expect(await whenSettled()).toBe(end)

  const [message] = getOwn()
  if (message && end === 'not sent') await outbox.retry(message, DOCTOR)
  expect(await whenSettled()).toBe('delivered')
  // A second one would be on its way now.
  await wait(100)
  expect(getOwn()).toHaveLength(1)
  expect(await desk.getReceived()).toHaveLength(1)
  expect(getFailedMessages()).toEqual([])
})

test('two presses on “send again” send one message, and it shows when the doctor has read it', async () => {
  const {outbox, getOwn, whenSettled} = await openChat()
  await desk.rule({answer: 'refused'})
  outbox.sendText('Hello', DOCTOR)
  expect(await whenSettled()).toBe('not sent')
  const message = getOwn()[0] as ChatMessage
  await Promise.all([outbox.retry(message, DOCTOR), outbox.retry(message, DOCTOR)])
  expect(await whenSettled()).toBe('delivered')
  await wait(100)
  expect(await desk.getReceived()).toHaveLength(1)

  expect(getOwn()).toMatchObject([{sent: true, received: false}])
  await desk.read()
  await until(() => getOwn()[0]?.received)
})

test('a message that is written without a connection is sent when it is back', async () => {
  const {outbox, connection, whenSettled} = await openChat()
  mockLimit.milliseconds = 5000
  await desk.cut(500)
  await until(() => !connection.getIsOnline())
  outbox.sendText('Hello', DOCTOR)
  expect(await whenSettled()).toBe('delivered')
  expect(await desk.getReceived()).toHaveLength(1)
})

test('an old message that has arrived isn’t sent again, however much was written since', async () => {
  const first = await openChat()
  await desk.rule({answer: 'none', echo: 'none'})
  first.outbox.sendText('Hello', DOCTOR)
  await wait(100)
  first.close()
  for (let count = 0; count < 25; count++) await desk.write(`Answer ${count}`)

  const {outbox, getOwn} = await openChat()
  const [message] = getOwn()
  if (message) await outbox.retry(message, DOCTOR)
  expect(getOwn()).toMatchObject([{text: 'Hello', pending: false}])
  expect((await desk.getRoom()).total).toBe(6 + 1 + 25)
})

const PHOTO = {uri: 'blob:picked', type: 'image/png', width: 8, height: 6}
const DOCUMENT = {uri: 'blob:picked', type: 'application/pdf', name: 'Blood test.pdf'}

test.each([
  ['photo', PHOTO, {way: 'lost'}, 'not sent'],
  ['document', DOCUMENT, {way: 'lost'}, 'not sent'],
  ['document', DOCUMENT, {answer: 'none', echo: 'none'}, 'delivered'],
] as const)('a %s arrives whole and once, though the app was closed meanwhile', async (...road) => {
  const [, file, rule, end] = road
  device.files.set(file.uri, new Uint8Array([1, 2, 3]))
  const first = await openChat()
  await desk.rule(rule)
  await first.outbox.sendFile(file, DOCTOR)
  await wait(100)
  first.close()
  // What was picked is gone with the app's run.
  device.files.delete(file.uri)

  const second = await openChat()
  expect(await second.whenSettled()).toBe(end)
  const [message] = second.getOwn()
  if (message && end === 'not sent') await second.outbox.retry(message, DOCTOR)
  expect(await second.whenSettled()).toBe('delivered')
  await wait(100)
  expect(device.files.size).toBe(0)

  const arrived = await desk.getReceived()
  expect(arrived).toHaveLength(1)
  expect(arrived[0]?.content).toMatch(file === PHOTO ? /\$8\$6$/ : /\$3\$Blood%20test\.pdf$/)
  const {image, document, text} = second.getOwn()[0] ?? {}
  expect(text).toBe(file === DOCUMENT ? DOCUMENT.name : '')
  const headers = {authorization: `Bearer ${second.store.getState().token}`}
  const shown = await fetch((image ?? document) as string, {headers})
  expect([...new Uint8Array(await shown.arrayBuffer())]).toEqual([1, 2, 3])
})

test('a document that couldn’t be read at first arrives with its name and size', async () => {
  const {outbox, getOwn, whenSettled} = await openChat()
  await outbox.sendFile(DOCUMENT, DOCTOR)
  expect(await whenSettled()).toBe('not sent')
  device.files.set(DOCUMENT.uri, new Uint8Array([1, 2, 3]))
  await outbox.retry(getOwn()[0] as ChatMessage, DOCTOR)
  expect(await whenSettled()).toBe('delivered')
  expect((await desk.getReceived())[0]?.content).toMatch(/\$3\$Blood%20test\.pdf$/)
})

test('a document that was being read when the patient signed out leaves no copy', async () => {
  const {outbox, close} = await openChat()
  device.files.set(DOCUMENT.uri, new Uint8Array([1, 2, 3]))
  jest.spyOn(files, 'readFile').mockImplementationOnce(async () => {
    close()
    await forgetChat()
    return new Uint8Array([1, 2, 3])
  })
  await outbox.sendFile(DOCUMENT, DOCTOR)
  expect([...device.files.keys()]).toEqual([DOCUMENT.uri])
})

test('a message that is still on its way when the chat opens again isn’t sent a second time', async () => {
  const first = await openChat()
  await desk.rule({delay: 400})
  first.outbox.sendText('Hello', DOCTOR)
  await wait(50)
  first.close()

  const {outbox, getOwn, whenSettled} = await openChat()
  expect(await whenSettled()).toBe('not sent')
  await outbox.retry(getOwn()[0] as ChatMessage, DOCTOR)
  expect(await whenSettled()).toBe('delivered')
  await wait(100)
  expect(await desk.getReceived()).toHaveLength(1)
})

test('an answer stands below its question, though the phone’s clock is slow', async () => {
  const {store, outbox, getMessages} = await openChat()
  const cdate = new Date(Date.now() + 600_000).toISOString()
  const question = {_id: 'question', userId: DOCTOR.contactId, contactId: 1001, content: 'Better?'}
  store.getState().addMessage({...question, messageType: 'text', cdate})
  outbox.sendText('Much better', DOCTOR)
  expect(getMessages()[0]?.text).toBe('Much better')
})

/** @jest-environment node */
import {
  call,
  DOCTOR,
  desk,
  openChat,
  signIn,
  startMockServer,
  until,
  wait,
} from '../../../tests/unit/chatWithClinic'
import {device} from '../../../tests/unit/memoryDevice'
import {getDraft, setDraft} from '../device/drafts'
import {createChatStore} from '../store/chatStore'
import {type ChatContact, emptyChatState} from '../store/records'
import type {WireContact} from '../wire'
import {buildSocketUrl, parseSocketResponse} from './socketAnswers'
import {createTokenRefusals} from './tokenRefusals'

jest.mock(
  '@/platform/keyValue',
  () => jest.requireActual('../../../tests/unit/memoryDevice').keyValue,
)
jest.mock('@/platform/files', () => jest.requireActual('../../../tests/unit/memoryDevice').files)

startMockServer()

test('a refused token is reported once, and the next one opens the connection again', async () => {
  const onTokenClear = jest.fn()
  const {store, connection, reads} = await openChat({tokenKey: 'chatToken', onTokenClear})
  await call('POST', '/desk/expireTokens')
  // The connection stays open when its token expires; reading needs another one.
  onTokenClear.mockImplementationOnce(async () => store.getState().setToken(await signIn()))
  const room = store.getState().contactGather[5001]
  if (room) await reads.getPrivateMessages(room)
  expect(store.getState().contactGather[5001]?.messages).toHaveLength(30)
  expect(connection.getIsOnline()).toBe(true)

  await call('POST', '/desk/expireTokens')
  await desk.cut()
  await until(() => store.getState().token === '')
  expect(onTokenClear.mock.calls).toEqual([['chatToken'], ['chatToken']])
  await wait(50)
  expect(connection.status.get()).toEqual({isOnline: false, isConnectionError: true})

  store.getState().setToken(await signIn())
  await until(connection.getIsOnline)
  await desk.write('Good morning')
  await until(() => store.getState().contactGather[5002]?.messages?.[0]?.text === 'Good morning')
})

test('the refusal of an old token leaves the one that the host has renewed meanwhile', async () => {
  const onTokenClear = jest.fn()
  const {store, connection, reads} = await openChat({onTokenClear})
  const room = store.getState().contactGather[5001]
  await call('POST', '/desk/expireTokens')
  const next = await signIn()
  const page = room && reads.getPrivateMessages(room)
  store.getState().setToken(next)
  await page
  expect(store.getState().contactGather[5001]?.messages).toHaveLength(30)

  await call('POST', '/desk/expireTokens')
  const renewed = await signIn()
  await desk.cut()
  await until(() => !connection.getIsOnline())
  const stop = connection.status.subscribe(() => {
    stop()
    store.getState().setToken(renewed)
  })
  await until(() => store.getState().token === renewed)
  await until(connection.getIsOnline)
  expect(await connection.refresh()).toBe(true)
  expect(onTokenClear).not.toHaveBeenCalled()
})

test('a refused token is tried again when no other comes', () => {
  jest.useFakeTimers()
  const onTokenClear = jest.fn()
  const store = createChatStore({...emptyChatState, token: 'valid', onTokenClear})
  const {onAttempt, onRefusal} = createTokenRefusals(store, jest.fn())
  for (const count of [1, 2]) {
    onAttempt()
    onRefusal()
    expect([store.getState().token, onTokenClear.mock.calls.length]).toEqual(['', count])
    jest.runOnlyPendingTimers()
    expect(store.getState().token).toBe('valid')
  }
  jest.useRealTimers()
})

test('a message counts as read only while the patient can see it', async () => {
  const {store, connection, getMessages} = await openChat()
  const seen = async () => {
    await wait(50)
    const {total, seenByPatient} = await desk.getRoom()
    return {unseen: total - seenByPatient, badge: store.getState().contactGather[5002]?.unreadCount}
  }
  const untilSeen = (expected: Awaited<ReturnType<typeof seen>>) =>
    until(async () => JSON.stringify(await seen()) === JSON.stringify(expected))
  const {setActiveRoom, setIsVisible} = store.getState()
  setActiveRoom(DOCTOR)
  await desk.write('In front of the patient')
  await untilSeen({unseen: 0, badge: 0})

  setIsVisible(false)
  await desk.write('While the chat is minimised')
  await untilSeen({unseen: 1, badge: 1})
  setIsVisible(true)
  await untilSeen({unseen: 0, badge: 0})

  connection.setIsScrolledUp(true)
  await desk.write('While the patient reads older ones')
  await untilSeen({unseen: 1, badge: 1})
  expect(getMessages()[0]?.text).toBe('While the patient reads older ones')
})

test('a reconnect keeps the older messages that were loaded', async () => {
  const {store, connection, reads} = await openChat()
  const getRoom = () => store.getState().contactGather[5001]
  for (let page = 0; page < 2; page++) await reads.getPrivateMessages(getRoom() as never)
  const before = getRoom()?.messages?.map(({_id}) => _id)
  expect(before).toHaveLength(40)

  await desk.cut()
  await until(() => !connection.getIsOnline())
  await until(connection.getIsOnline)
  await connection.refresh()
  expect(getRoom()?.messages?.map(({_id}) => _id)).toEqual(before)
})

test('a device that tells of a lost network doesn’t hold up the way back', async () => {
  const {connection} = await openChat()
  await desk.cut(300)
  await until(() => !connection.getIsOnline())
  const telling = setInterval(() => connection.getIsOnline() || connection.breakConnection(), 5)
  await until(connection.getIsOnline).finally(() => clearInterval(telling))
})

test('a call that ends while the connection is lost is over when it returns', async () => {
  const order = (event: string) =>
    call('POST', '/desk/chat/rooms/user:1001-5002/call', {event, minutes: 5})
  const {store, connection} = await openChat()
  const getState = () => store.getState().conference.state
  await order('startConference')
  await order('pauseConference')
  await until(() => getState() === 'PAUSED')
  // The chat data don't tell that the call is paused.
  await connection.refresh()
  expect(getState()).toBe('PAUSED')

  await desk.cut(500)
  await until(() => !connection.getIsOnline())
  await order('stopConference')
  expect(getState()).toBe('PAUSED')
  await until(() => getState() === 'INACTIVE')
  expect(store.getState().conference.data).toBeNull()
})

test('the first words of a new doctor bring their room along', async () => {
  const {store} = await openChat()
  store.getState().delContact(5002)
  await desk.write('We haven’t met yet')
  await until(() => store.getState().contactGather[5002])
  expect(store.getState().contactGather[5002]?.messages?.[0]?.text).toBe('We haven’t met yet')
})

test('a message is deleted when the server has heard it, and comes back when it hasn’t', async () => {
  const {store, connection, outbox, getOwn, whenSettled} = await openChat()
  store.getState().setActiveRoom(DOCTOR)
  outbox.sendText('A slip', DOCTOR)
  await whenSettled()
  await wait(50)
  const [message] = getOwn()
  if (!message) throw new Error('It should be there')

  await call('POST', '/desk/chat/rules', {event: 'revokeMessage', times: 1, way: 'cutBefore'})
  outbox.remove(message, DOCTOR)
  expect(getOwn()).toMatchObject([{isRevoke: true, pending: true}])
  await until(() => !connection.getIsOnline())
  expect(getOwn()).toMatchObject([{text: 'A slip'}])
  outbox.remove(message, DOCTOR)
  expect(getOwn()).toMatchObject([{text: 'A slip'}])
  expect(store.getState().error).toMatch('Не удалось подключиться')

  await until(connection.getIsOnline)
  outbox.remove(message, DOCTOR)
  await until(() => getOwn()[0]?.pending === false)
  expect(getOwn()).toMatchObject([{isRevoke: true}])
  expect(await desk.getReceived()).toMatchObject([{isRevoke: true}])
})

test('what another patient has left is gone before this one’s rooms show', async () => {
  const anna = await openChat()
  await desk.rule({way: 'lost'})
  anna.outbox.sendText('About Anna', DOCTOR)
  setDraft('group:9001', 'Anna’s thoughts')
  anna.close()

  const boris = await openChat({token: await signIn('boris@clinic.example')})
  expect(JSON.stringify(boris.store.getState())).not.toMatch(/Anna|Анна/)
  expect(getDraft('group:9001')).toBe('')
  expect([...device.values.keys()]).toEqual(['zel-chat-state/owner'])
})

test.each([
  ['wss://chat.example', undefined, 'wss://chat.example', '/socket.io'],
  ['https://chat.example:81/chat/', undefined, 'https://chat.example:81', '/chat/socket.io'],
  ['https://chat.example/chat', '/rt', 'https://chat.example', '/rt/socket.io'],
])('the socket of %s with the path %s', (url, path, baseUrl, socketPath) => {
  expect(buildSocketUrl(url, path)).toEqual({baseUrl, socketPath})
})

test.each([
  [false, false],
  [{success: false}, false],
  [{error: 'Full'}, false],
  [{error: ''}, true],
  [{success: true}, true],
  [undefined, true],
])('the answer %j means that the message was taken: %s', (answer, isTaken) => {
  expect(parseSocketResponse(answer)).toBe(isTaken)
})

test('older messages leave no gap when the first chat data come between two pages', async () => {
  const {store, reads} = await openChat()
  const {user, contactGather} = store.getState()
  const doctor = contactGather[5001] as ChatContact
  await reads.getPrivateMessages(doctor)
  const late = reads.getPrivateMessages(doctor)
  store.getState().clearChatData()
  store.getState().setBulkChatData({user, contacts: [doctor as WireContact]})
  await late
  await reads.getPrivateMessages(doctor)
  expect(store.getState().contactGather[5001]?.messages).toHaveLength(40)
})

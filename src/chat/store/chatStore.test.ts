import type {WireContact, WireMessage} from '../wire'
import {createChatStore} from './chatStore'
import {getTimeLeft} from './conference'
import {type ChatState, emptyChatState, type RawMessage} from './records'

const ME = 1
const DOCTOR = 5

const at = (minute: number) => new Date(Date.UTC(2030, 4, 2, 9, minute)).toISOString()
const message = (minute: number, more: Partial<WireMessage> = {}): WireMessage => ({
  _id: `message ${minute}`,
  userId: DOCTOR,
  contactId: ME,
  content: `Text ${minute}`,
  messageType: 'text',
  cdate: at(minute),
  ...more,
})
const minutes = (from: number, to: number) =>
  Array.from({length: to - from + 1}, (_, index) => message(from + index))

const room = (messages: WireMessage[], more: Partial<WireContact> = {}): WireContact => ({
  userId: DOCTOR,
  username: 'Dr Green',
  avatar: '',
  messages,
  totalCount: 100,
  ...more,
})
const user = {userId: ME, username: 'Anna', avatar: ''}
const chatData = (messages: WireMessage[]) => ({user, contacts: [room(messages)]})

function openStore(messages: WireMessage[] = [], more: Partial<ChatState> = {}) {
  const store = createChatStore({...emptyChatState, baseURLApi: 'https://chat.example', ...more})
  store.getState().setBulkChatData(chatData(messages))
  const getRoom = () => store.getState().contactGather[DOCTOR]
  return {
    ...store,
    getRoom,
    getIds: () =>
      getRoom()
        ?.messages?.map(({_id}) => _id.replace('message ', ''))
        .join(' '),
  }
}

const own: RawMessage = {
  _id: 'mine',
  _internalId: 'a1',
  userId: ME,
  contactId: DOCTOR,
  content: 'Hello',
  createdAt: at(50),
}

test.each([
  ['continues what is loaded', minutes(20, 40), {count: 40, noMoreData: true}],
  ['may leave a gap', minutes(60, 62), {count: 3, noMoreData: undefined}],
  [
    'begins in the middle of a minute’s messages',
    [{...message(40), cdate: at(30)}, message(30)],
    {count: 31, noMoreData: true},
  ],
  ['is empty', [], {count: 0, noMoreData: undefined}],
])('a fresh list that %s', (_, fresh, kept) => {
  const {getState, getRoom} = openStore(minutes(10, 30))
  getState().addPrivateMessages({contactId: DOCTOR, messages: minutes(1, 9), pageSize: 10})
  getState().setBulkChatData(chatData(fresh))
  const {messages, noMoreData} = getRoom() ?? {}
  expect({count: messages?.length, noMoreData}).toEqual(kept)
})

test.each([
  [10, 31],
  [12, 20],
])(
  'a list from %i on leaves %i messages: those of the device’s copy may have been taken back',
  (from, count) => {
    const {getState, getRoom} = openStore(
      minutes(10, 30).map(message => Object.assign(message, {isOfCopy: true})),
    )
    getState().addPrivateMessages({contactId: DOCTOR, messages: minutes(1, 9), pageSize: 10})
    getState().setBulkChatData(chatData(minutes(from, 31)))
    expect(getRoom()?.messages).toHaveLength(count)
  },
)

test('own messages that the server doesn’t have survive a fresh list', () => {
  const {getState, getIds} = openStore(minutes(1, 2))
  getState().sendMessage(own)
  getState().sendMessage({...own, _id: 'failed', _internalId: 'a2', isSendError: true})
  getState().setBulkChatData(chatData(minutes(80, 82)))
  expect(getIds()).toBe('82 81 80 failed mine')
  getState().setContactGather(room([message(83, {userId: ME, _internalId: 'a1'})]))
  expect(getIds()).toBe('83 failed')
})

test('a page that overlaps the loaded messages doubles none', () => {
  const {getState, getRoom, getIds} = openStore(minutes(5, 8))
  getState().addPrivateMessages({contactId: DOCTOR, messages: minutes(3, 6), pageSize: 4})
  expect(getIds()).toBe('8 7 6 5 4 3')
  expect(getRoom()?.noMoreData).toBe(false)
  getState().addPrivateMessages({contactId: DOCTOR, messages: minutes(1, 2), pageSize: 4})
  expect(getRoom()?.noMoreData).toBe(true)
})

test('only the server’s copy takes the place of an own message, not a stranger with its id', () => {
  const {getState, getIds, getRoom} = openStore()
  getState().sendMessage(own)
  getState().addMessage(message(51, {_internalId: 'a1'}))
  expect(getIds()).toBe('51 mine')
  getState().addMessage(message(52, {_internalId: 'a1', userId: ME, contactId: DOCTOR}))
  expect(getIds()).toBe('51 52')
  expect(getRoom()?.messages?.[1]).toMatchObject({pending: false, sent: true, received: false})
})

test.each([
  {isOpen: 'this room', isVisible: true, contact: 0, group: 1},
  {isOpen: 'this room', isVisible: false, contact: 1, group: 1},
  {isOpen: 'the group', isVisible: true, contact: 1, group: 0},
  {isOpen: 'nothing', isVisible: true, contact: 1, group: 0},
])('unread with $isOpen open, seen: $isVisible', ({isOpen, isVisible, contact, group}) => {
  const {getState, getRoom} = openStore([], {isVisible})
  getState().setGroupGather({groupId: 3, name: 'Operators'})
  if (isOpen === 'this room') getState().setActiveRoom({contactId: DOCTOR})
  if (isOpen === 'the group') getState().setActiveRoom({groupId: 3})
  getState().addMessage(message(1))
  getState().addMessage(message(2, {contactId: DOCTOR, userId: ME}))
  const {contactId: _, ...groupMessage} = message(3, {groupId: 3})
  getState().addMessage(groupMessage)
  expect(getRoom()?.unreadCount).toBe(contact)
  expect(getState().groupGather[3]?.unreadCount).toBe(group)
})

test('a deletion that the server confirms after its room was closed stays', () => {
  const {getState, getRoom} = openStore(minutes(1, 2))
  getState().setActiveRoom({contactId: DOCTOR})
  getState().revokeMessage({_id: 'message 1'}, true)
  getState().setActiveRoom({})
  getState().revokeMessage({_id: 'message 1'}, false)
  getState().restoreRevokedMessages()
  expect(getRoom()?.messages?.[1]).toMatchObject({isRevoke: true, pending: false})
  expect(JSON.stringify(getRoom())).not.toMatch('Text 1')
})

test('a failure that comes after the server’s word changes nothing', () => {
  const {getState, getRoom} = openStore()
  const key = {_internalId: 'a1', contactId: DOCTOR}
  getState().sendMessage(own)
  getState().confirmSentMessage(key)
  const confirmed = getState()
  getState().setMessageSendError({...key, isSendError: true})
  expect(getState()).toBe(confirmed)
  expect(getRoom()?.messages?.[0]).toMatchObject({pending: false, sent: true})
})

const NOTICE = JSON.stringify({message: 'Consultation started'})
const RECORDING = JSON.stringify({visitId: 7, name: 'rec.mp4'})

test.each<[string, Partial<WireMessage>, object]>([
  [
    'notice',
    {messageType: 'notify', content: NOTICE},
    {text: 'Consultation started', system: true},
  ],
  ['plain notice', {messageType: 'notify', content: 'Hello'}, {text: 'Hello'}],
  ['notice of "null"', {messageType: 'notify', content: 'null'}, {text: 'null'}],
  ['message without content', {messageType: 'file', content: null as never}, {text: ''}],
  ['message of an unknown time', {cdate: 'soon'}, {createdAt: new Date(0)}],
  ['notice of a number', {messageType: 'notify', content: '12'}, {text: '12'}],
  [
    'document',
    {messageType: 'file', content: '1$5$9$May%20report.pdf'},
    {text: 'May report.pdf', document: 'https://chat.example/static/file/1$5$9$May%20report.pdf'},
  ],
  ['wrongly encoded name', {messageType: 'file', content: '1$5$9$100%.pdf'}, {text: '100%.pdf'}],
  [
    'recording',
    {messageType: 'video_conference', content: RECORDING},
    {video: 'https://chat.example/static/conf/7/rec.mp4', system: true},
  ],
  ['unreadable recording', {messageType: 'video_conference', content: '{'}, {text: '{'}],
  ['deleted photo', {messageType: 'image', isRevoke: true}, {isRevoke: true, messageType: 'text'}],
])('a %s is shown', (_, more, shown) => {
  expect(openStore([message(1, more)]).getRoom()?.messages?.[0]).toMatchObject(shown)
})

test('what changes nothing wakes nobody, and a new message leaves the others as they are', () => {
  const {getState, subscribe, getRoom} = openStore(minutes(1, 3))
  getState().setContactGather(room([], {userId: 6}))
  const listener = jest.fn()
  subscribe(listener)
  getState().clearUnread({contactId: 99})
  getState().setUserOnline(99, 1)
  getState().updateActiveRoom()
  getState().revokeMessage({_id: 'unknown'})
  getState().cancelMessage({_internalId: 'unknown', contactId: DOCTOR})
  getState().setConference({
    conferenceState: 'INACTIVE',
    conferenceData: {id: 5, userId: 5, contactId: 1},
  })
  expect(listener).not.toHaveBeenCalled()

  const [before, other] = [getRoom()?.messages ?? [], getState().contactGather[6]]
  getState().addMessage(message(4))
  expect(
    getRoom()
      ?.messages?.slice(1)
      .every((row, index) => row === before[index]),
  ).toBe(true)
  expect(getState().contactGather[6]).toBe(other)
})

test('a call goes on through chat data that don’t name it, and ends by its own end', () => {
  jest.spyOn(Date, 'now').mockReturnValue(1000)
  const {getState} = openStore()
  const call = {id: 5, userId: DOCTOR, contactId: ME, remainingDuration: 60_000}
  getState().setConference({conferenceData: call, conferenceState: 'ACTIVE'})
  getState().setConference({conferenceState: 'INACTIVE'})
  getState().setConference({conferenceData: {...call, id: 4}, conferenceState: 'INACTIVE'})
  expect(getState().conference).toMatchObject({state: 'ACTIVE', data: call})
  expect([1000, 31_500, 99_000].map(now => getTimeLeft(getState().conference, now))).toEqual([
    60, 29, 0,
  ])
  getState().setConferenceTimer({timerData: {timeToEnd: 1, minutes: 2, seconds: 5}, paused: true})
  expect(getTimeLeft(getState().conference, 99_000)).toBe(125)
  getState().setConference({conferenceData: call, conferenceState: 'INACTIVE'})
  expect(getState().conference).toEqual({state: 'INACTIVE', data: null, timer: null})
})

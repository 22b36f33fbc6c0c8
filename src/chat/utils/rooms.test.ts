/*
 * Checks what the list of rooms shows and relies on: the label of the last message's time, a
 * room's key and name, and whether older messages remain to be loaded.
 */
import {createChatTranslate} from '../texts/translate'
import {formatTime, getChatId, getChatName, hasOlderMessages} from './rooms'

const russian = {locale: 'ru' as const, t: createChatTranslate('ru')}

test.each([
  ['2030-05-15T09:30', '09:30'],
  ['2030-05-16T00:10', '00:10'],
  ['2030-05-14T23:59', 'Вчера в 23:59'],
  ['2030-05-10T12:00', 'птн'],
  ['2030-02-03T12:00', '03.02'],
  ['2029-02-03T12:00', '03.02.29'],
  [undefined, null],
])('a room last written in at %s says %s', (moment, label) => {
  // The labels depend on the current time, so the clock is set to 15:00. A moment at 00:10 on the
  // next day still shows the time alone, because it is after the start of today; one five days
  // back is within the week and shows its weekday.
  jest.useFakeTimers({now: new Date('2030-05-15T15:00')})
  expect(formatTime(moment, russian)).toBe(label)
  jest.useRealTimers()
})

const green = {userId: 7, username: 'Dr Green', avatar: ''}

// An operator changes the name, whether as the contact or as a group's member, but the key stays
// the same.
test.each([
  [green, 'user:7', 'Dr Green'],
  [{...green, role: 'operator'}, 'user:7', 'Оператор клиники'],
  [{groupId: 3, name: 'Knees', members: [green]}, 'group:3', 'Knees'],
  [
    {groupId: 3, name: 'Knees', members: [{...green, role: 'operator'}]},
    'group:3',
    'Оператор клиники',
  ],
])('the room %j', (room, key, name) => {
  expect([getChatId(room), getChatName(room, russian)]).toEqual([key, name])
})

// Of the two loaded messages the pending one isn't counted. With a total of 2 that gives 1 < 2, so
// an older one remains; with a total of 1 it gives 1 < 1, and none does.
test('an unsent message hides no older one', () => {
  const message = {_id: '1', userId: 1, createdAt: new Date()}
  const messages = [{...message, pending: true}, message]
  expect(hasOlderMessages({...green, totalCount: 2, messages})).toBe(true)
  expect(hasOlderMessages({...green, totalCount: 1, messages})).toBe(false)
})

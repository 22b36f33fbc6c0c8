import {correctClock, findTimesWith, isWithinMessageWindow} from './messageWindows'

const at = (time: string) => Date.parse(`2030-05-15T${time}:00Z`)
const visit = (id: number, start: string, end: string, doctorUserId = 7) => ({
  id,
  isOnlineConsultation: true,
  chatInfo: {doctorUserId},
  startDateTimeUTCZ: `2030-05-15T${start}:00Z`,
  endDateTimeUTCZ: `2030-05-15T${end}:00Z`,
})

test('after a consultation the patient can ask on, though the next one is booked', () => {
  const visits = [
    visit(1, '12:00', '12:30'),
    visit(2, '15:00', '15:30'),
    visit(3, '11:00', '18:30', 8),
  ]
  const canWrite = (now: string) =>
    findTimesWith(visits, 7).some(time =>
      isWithinMessageWindow(at(now), time, {chatMessagesAllowAfterVisit: 60}),
    )
  expect(['13:00', '14:00', '15:10', '17:00'].map(canWrite)).toEqual([true, false, true, false])
})

test.each([
  ['11:30', {chatMessagesAllowBeforeVisit: 30, chatMessagesAllowAfterVisit: 60}, false],
  ['11:31', {chatMessagesAllowBeforeVisit: 30}, true],
  ['01:00', {chatMessagesAllowBeforeVisit: -1}, true],
  ['11:59', {}, false],
  ['12:00', {}, true],
  ['12:30', {}, false],
  ['12:40', {chatMessagesAllowAfterVisit: 11}, true],
  ['12:41', {chatMessagesAllowAfterVisit: 11, chatMessagesAllowBeforeVisit: 60}, false],
  ['23:00', {chatMessagesAllowAfterVisit: -1}, true],
])('at %s with %j the patient may write: %s', (now, rules, isAllowed) => {
  const visit = {start: at('12:00'), end: at('12:30')}
  expect(isWithinMessageWindow(at(now), visit, rules)).toBe(isAllowed)
  const running = {...visit, conferenceFinish: at('23:10')}
  expect(isWithinMessageWindow(at(now), running, rules)).toBe(true)
})

test.each([
  ['right', '12:10', '12:35', '12:35'],
  ['slow', '11:40', '11:50', '12:10'],
  ['fast', '12:40', '12:50', '12:10'],
])('a clock that is %s when a consultation is running', (_, readAt, now, corrected) => {
  const planned = {...visit(1, '12:00', '12:30'), readAt: at(readAt)}
  const begun = {...planned, chatInfo: {doctorUserId: 7, conferenceId: 1}}
  expect(correctClock(at(now), [planned, begun])).toBe(at(corrected))
  expect(correctClock(at(now), [planned])).toBe(at(now))
})

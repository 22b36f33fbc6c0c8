import {findRelevantVisit, isWithinMessageWindow} from './messageWindows'

const at = (time: string) => Date.parse(`2030-05-15T${time}:00Z`)
const visit = (id: number, start: string, end: string, doctorUserId = 7) => ({
  id,
  chatInfo: {doctorUserId},
  startDateTimeUTCZ: `2030-05-15T${start}:00Z`,
  endDateTimeUTCZ: `2030-05-15T${end}:00Z`,
})

test.each([
  ['12:10', '12:00'],
  ['11:00', '12:00'],
  ['13:00', '15:00'],
  ['18:00', '15:00'],
])('at %s the visit at %s counts', (now, start) => {
  const visits = [
    visit(1, '15:00', '15:30'),
    visit(2, '12:00', '12:30'),
    visit(3, '11:00', '18:30', 8),
  ]
  expect(findRelevantVisit(visits, 7, at(now))?.start).toBe(at(start))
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

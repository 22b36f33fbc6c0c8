import dayjs from 'dayjs'
import {selectAssignmentsJournalDateTimeState} from './journalRules'

test.each([
  ['11:49:00', 'past'],
  ['11:49:01', 'current'],
  ['12:10:59', 'current'],
  ['12:11:00', 'future'],
])('at noon what is due at %s is %s', (time, state) => {
  const now = dayjs('2030-05-02T12:00')
  expect(selectAssignmentsJournalDateTimeState(dayjs(`2030-05-02T${time}`), now)).toBe(state)
})

import {isVisitContinues, isVisitFinished, isVisitOnline} from './visitRules'

const visit = {id: 1, startDateTime: '20300501100000', endDateTime: '20300501103000'}

test.each([
  {now: '09:59:59.999', continues: false, finished: false},
  {now: '10:00:00.000', continues: false, finished: false},
  {now: '10:15:00.000', continues: true, finished: false},
  {now: '10:30:00.000', continues: false, finished: false},
  {now: '10:30:00.001', continues: false, finished: true},
])('a visit from 10:00 to 10:30 at $now: runs $continues, is over $finished', state => {
  const now = new Date(`2030-05-01T${state.now}`)
  expect(isVisitContinues(visit, now)).toBe(state.continues)
  expect(isVisitFinished(visit, now)).toBe(state.finished)
})

test('the exact time counts before the wall clock of the clinic', () => {
  const elsewhere = {
    ...visit,
    startDateTimeUTCZ: '2030-05-01T20:00:00Z',
    endDateTimeUTCZ: '2030-05-01T20:30:00Z',
  }
  expect(isVisitContinues(elsewhere, new Date('2030-05-01T19:45:00Z'))).toBe(false)
  expect(isVisitContinues(elsewhere, new Date('2030-05-01T20:15:00Z'))).toBe(true)
  expect(isVisitFinished(elsewhere, new Date('2030-05-01T20:15:00Z'))).toBe(false)
})

test('a cancelled visit is over before its end, one without an end never', () => {
  const now = new Date('2030-05-01T10:15')
  const cancelled = {...visit, isCancelled: true}
  expect([isVisitContinues(cancelled, now), isVisitFinished(cancelled, now)]).toEqual([false, true])
  const endless = {...visit, endDateTime: ''}
  expect([isVisitContinues(endless, now), isVisitFinished(endless, now)]).toEqual([false, false])
})

test('a visit is online when its doctor has a chat user', () => {
  expect(isVisitOnline({id: 1, chatInfo: {doctorUserId: 7}})).toBe(true)
  expect(isVisitOnline({id: 1, chatInfo: {doctorUserId: 0}})).toBe(false)
})

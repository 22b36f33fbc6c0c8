import {act} from '@testing-library/react'
import {queryClient} from '@/api'
import {renderInApp} from '../../../../tests/unit/renderInApp'
import {useVisitProgress} from './useVisitProgress'

const MINUTE = 60_000
const DAY = 24 * 60 * MINUTE

/** An online visit of ten minutes that begins after the given time. */
function watch(beginsIn: number, more = {}) {
  const start = Date.now() + beginsIn
  const visit = {
    id: 1,
    chatInfo: {doctorUserId: 7},
    startDateTimeUTCZ: new Date(start).toISOString(),
    endDateTimeUTCZ: new Date(start + 10 * MINUTE).toISOString(),
    ...more,
  }
  return renderInApp(useVisitProgress, visit).result
}
const pass = (time: number) => act(() => jest.advanceTimersByTime(time))

const reread = jest.spyOn(queryClient, 'invalidateQueries').mockResolvedValue()
beforeEach(() => {
  jest.useFakeTimers()
  reread.mockClear()
})
afterEach(() => jest.useRealTimers())

test('an online visit a month away waits, runs and ends before the patient’s eyes', () => {
  const progress = watch(30 * DAY)
  pass(29 * DAY)
  expect(progress.current).toMatchObject({wasSeenRunning: false, share: undefined})
  pass(DAY + 5 * MINUTE)
  expect(progress.current.share).toBeCloseTo(0.5, 1)
  expect(reread).not.toHaveBeenCalled()

  pass(6 * MINUTE)
  const ended = {wasSeenRunning: true, elapsedSeconds: 600, share: 1}
  expect(progress.current).toMatchObject(ended)
  expect(reread).toHaveBeenCalledTimes(1)
  pass(10 * MINUTE)
  expect(progress.current).toMatchObject(ended)
  expect(reread).toHaveBeenCalledTimes(1)
})

test.each([
  ['is over', -11 * MINUTE, {}],
  ['was cancelled', -5 * MINUTE, {isCancelled: true}],
])('a visit that %s when it is first seen shows no running time', (_, beginsIn, more) => {
  const progress = watch(beginsIn, more)
  pass(MINUTE)
  expect(progress.current).toMatchObject({wasSeenRunning: false, elapsedSeconds: undefined})
  expect(reread).not.toHaveBeenCalled()
})

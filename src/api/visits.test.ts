import {act} from '@testing-library/react'
import {renderInApp, signIn} from '../../tests/unit/renderInApp'
import {failure, type Reply, scriptPaths} from '../../tests/unit/scriptedServer'
import {useBookVisit} from './visits'

const visit = {plSubjId: 21, clinicId: 1, visitDate: '20300501100000', comment: '', mmkId: '77'}
const booked = {id: 5, startDateTime: visit.visitDate, doctor: {id: 2, plSubjId: 21}}

const breakConnection = () => {
  throw new TypeError('Failed to fetch')
}
const refuse = () => failure(409, {message: 'Taken'})

/** Sends the booking once for each answer. */
async function book(answers: (() => Reply)[], visits: Reply) {
  scriptPaths({'/visit/add': () => (answers.shift() ?? refuse)(), '/visit/list': visits})
  const {result} = renderInApp(useBookVisit)
  const outcomes = []
  for (const _ of [...answers]) {
    const outcome = result.current(visit).catch((error: Error) => error.message)
    outcomes.push(await act(() => outcome))
  }
  return outcomes
}

beforeEach(signIn)

test.each([
  ['an answer', [() => 7], [], [7]],
  ['a refusal, though the patient has that very visit', [refuse], [booked], ['Taken']],
  ['a lost answer to a visit that was booked', [breakConnection], [booked], [5]],
  [
    'a lost request, and another patient who was faster',
    [breakConnection, refuse],
    [{...booked, startDateTime: '20300501110000'}],
    ['Network request failed', 'Taken'],
  ],
])('a booking ends after %s', async (_, answers, visits, outcomes) => {
  expect(await book(answers, visits)).toEqual(outcomes)
})

import {act} from '@testing-library/react'
import {renderInApp, signIn} from '../../tests/unit/renderInApp'
import {failure, type Reply, scriptPaths} from '../../tests/unit/scriptedServer'
import {queryClient} from './queryClient'
import {useBookVisit} from './visits'

const visit = {plSubjId: 21, clinicId: 1, visitDate: '20300501100000', comment: '', mmkId: '77'}
/** Another one in each test: the app remembers what it has booked. */
const booked = {id: 0, startDateTime: visit.visitDate, doctor: {id: 2, plSubjId: 21}}
const BOOKED = 'the booked one'

type Step = () => Reply | Promise<Reply>

const lose = () => {
  throw new TypeError('Failed to fetch')
}
const refuse = () => failure(409, {message: 'Taken'})
const giveUp = () => failure(504)
const isSilent = () => new Promise<never>(() => {})
const none = () => []
const mine = () => [booked]
const othersTime = () => [{...booked, startDateTime: '20300501110000'}]

/** Sends the booking once for each answer. The last list of visits holds for all later reads. */
async function book(answers: Step[], lists: Step[]) {
  scriptPaths({
    '/visit/add': () => (answers.shift() ?? refuse)(),
    '/visit/list': () => (lists.length > 1 ? lists.shift() : lists[0])?.() ?? [],
  })
  const {result} = renderInApp(useBookVisit)
  const outcomes = []
  for (const _ of [...answers]) {
    const outcome = result.current(visit).catch(({message, status}) => message ?? status)
    await act(() => jest.advanceTimersByTimeAsync(40_000))
    const answer = await outcome
    outcomes.push(answer === booked.id ? BOOKED : answer)
  }
  return outcomes
}

beforeEach(() => {
  jest.useFakeTimers()
  signIn()
  booked.id++
})
afterEach(() => jest.useRealTimers())

test.each<[string, Step[], Step[], unknown[]]>([
  ['is answered', [() => booked.id], [none], [BOOKED]],
  ['is refused', [refuse], [othersTime], ['Taken']],
  ['was booked before the answer got lost', [lose], [mine], [BOOKED]],
  ['was booked, and answered with nothing', [() => null], [mine], [BOOKED]],
  ['was booked before a gateway gave up', [giveUp], [mine], [BOOKED]],
  ['is booked just after a gateway gave up', [giveUp], [none, mine], [BOOKED]],
  ['was booked, and then repeated by the platform', [refuse], [mine], [BOOKED]],
  ['was booked without a word', [isSilent], [mine], [BOOKED]],
  ['never arrived', [giveUp], [none], [504]],
  ['may have arrived', [lose], [lose], [expect.stringContaining('may already have got through')]],
  [
    'is refused, for the time is that of an earlier one',
    [() => booked.id, refuse],
    [mine],
    [BOOKED, 'Taken'],
  ],
])('a visit that %s', async (_, answers, lists, outcomes) => {
  expect(await book(answers, lists)).toEqual(outcomes)
})

test('a booking has the patient read anew, for it may have opened a card at another branch', async () => {
  const key = ['get', '/user/info', {}]
  queryClient.setQueryData(key, {})
  await book([() => 7], [none])
  expect(queryClient.getQueryState(key)?.isInvalidated).toBe(true)
})

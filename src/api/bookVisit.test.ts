import {act} from '@testing-library/react'
import {renderInApp, signIn} from '../../tests/unit/renderInApp'
import {failure, later, type Reply, scriptPaths} from '../../tests/unit/scriptedServer'
import {useBookVisit} from './bookVisit'
import {queryClient} from './queryClient'

const visit = {plSubjId: 21, clinicId: 1, visitDate: '20300501100000', comment: '', mmkId: '77'}
const booked = {id: 5, startDateTime: visit.visitDate, doctor: {id: 2, plSubjId: 21}}

const ALREADY_BOOKED = expect.stringContaining('already have an appointment')
const MAY_HAVE_ARRIVED = expect.stringContaining('may already have got through')

type Step = () => Reply | Promise<Reply>

const lose = () => {
  throw new TypeError('Failed to fetch')
}
const refuse = () => failure(409, {message: 'Taken'})
const giveUp = () => failure(504)
const isSilent = () => new Promise<never>(() => {})
const none = () => []
const mine = () => [booked]
const noneYet = () => new Promise<[]>(resolve => setTimeout(() => resolve([]), 2000))
const othersTime = () => [{...booked, startDateTime: '20300501110000'}]

/** The first list is read when the time is chosen. The last one holds for all later reads. */
async function book(answer: Step, lists: Step[]) {
  scriptPaths({
    '/visit/add': answer,
    '/visit/list': () => (lists.length > 1 ? lists.shift() : lists[0])?.() ?? [],
  })
  const {result} = renderInApp(useBookVisit, visit)
  await act(() => jest.advanceTimersByTimeAsync(1000))
  const outcome = result.current(visit).catch(({message, status}) => message ?? status)
  await act(() => jest.advanceTimersByTimeAsync(40_000))
  return outcome
}

beforeEach(() => {
  jest.useFakeTimers()
  signIn()
})
afterEach(() => jest.useRealTimers())

test.each<[string, Step, Step[], unknown]>([
  ['is answered', () => 5, [none], 5],
  ['is refused', refuse, [none, othersTime], 'Taken'],
  ['was booked before the answer got lost', lose, [none, mine], 5],
  ['was booked, and answered with nothing', () => null, [none, mine], 5],
  ['was booked before a gateway gave up', giveUp, [none, mine], 5],
  ['is booked just after a gateway gave up', giveUp, [none, none, mine], 5],
  ['was booked, and then repeated by the platform', refuse, [none, mine], 5],
  ['was booked while the earlier ones were still being read', lose, [noneYet, mine], 5],
  ['was booked without a word', isSilent, [none, mine], 5],
  ['never arrived', giveUp, [none], 504],
  ['may have arrived', lose, [none, lose], MAY_HAVE_ARRIVED],
  ['may be new or not, since nobody knows the earlier ones', lose, [lose, mine], MAY_HAVE_ARRIVED],
  ['is refused at the time of an earlier one', refuse, [mine], ALREADY_BOOKED],
  ['is refused, when the earlier ones couldn’t be read', refuse, [lose, mine], ALREADY_BOOKED],
  ['was booked at the time of an earlier one', lose, [mine, () => [booked, {...booked, id: 6}]], 6],
])('a visit that %s', async (_, answer, lists, outcome) => {
  expect(await book(answer, lists)).toEqual(outcome)
})

test('a refusal is told soon, however slow the list of visits is', async () => {
  scriptPaths({'/visit/add': refuse, '/visit/list': isSilent})
  const {result} = renderInApp(useBookVisit, visit)
  const outcome = jest.fn()
  result.current(visit).catch(outcome)
  await act(() => jest.advanceTimersByTimeAsync(3000))
  expect(outcome).toHaveBeenCalledWith(expect.objectContaining({message: 'Taken'}))
})

test('an earlier visit is known as such when another person is chosen before the sending', async () => {
  const directions = later()
  scriptPaths({
    '/mmk/directions': directions.promise,
    '/visit/add': refuse,
    '/visit/list': ({path}) => (path.includes(`mmkId=${visit.mmkId}`) ? [booked] : []),
  })
  const {result, rerender} = renderInApp(useBookVisit, visit)
  await act(() => jest.advanceTimersByTimeAsync(1000))
  const outcome = result.current({...visit, patientDirectionId: 9}).catch(({message}) => message)
  rerender({...visit, mmkId: '88'})
  await act(() => jest.advanceTimersByTimeAsync(1000))
  directions.answer([])
  expect(await outcome).toEqual(ALREADY_BOOKED)
})

test('a booking has the patient read anew, for it may have opened a card at another branch', async () => {
  const key = ['get', '/user/info', {}]
  queryClient.setQueryData(key, {})
  await book(() => 7, [none])
  expect(queryClient.getQueryState(key)?.isInvalidated).toBe(true)
})

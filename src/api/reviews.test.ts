/*
 * Checks how sending a review ends when the server's answer is lost or is a refusal. After a lost
 * answer, the scripted lists decide: the promise must resolve if they show the review and reject
 * if they don't. A refusal must reject with the server's own message.
 */
import {act} from '@testing-library/react'
import {renderInApp, signIn} from '../../tests/unit/renderInApp'
import {failure, scriptPaths} from '../../tests/unit/scriptedServer'
import {useAddDoctorReview} from './doctors'
import {useAddMmkReview} from './medicalCard'

const lose = () => {
  throw new TypeError('Failed to fetch')
}

/**
 * Sent and also listed by the scripted server, so in the `rateDoctor` cases only the date tells
 * the outcomes apart.
 */
const written = {rating: 5, text: 'Thanks'}
const useReviews = () => {
  const {mutateAsync: rateRecord} = useAddMmkReview()
  const {addDoctorReview} = useAddDoctorReview()
  return {
    rateRecord: () => rateRecord({mmkId: 'parent', motconsuId: 7, ...written}),
    rateDoctor: () => addDoctorReview({doctorId: 3, clinicId: 1, ...written}),
  }
}

beforeEach(() => {
  jest.useFakeTimers()
  signIn()
})
afterEach(() => jest.useRealTimers())

const today = () => new Date().toISOString()

test.each([
  {action: 'rateRecord', hasArrived: true, found: () => [{id: 7, rating: 5}]},
  {action: 'rateRecord', hasArrived: false, found: () => [{id: 7, rating: 0}]},
  {action: 'rateDoctor', hasArrived: true, found: () => ({reviews: [{...written, date: today()}]})},
  {
    action: 'rateDoctor',
    hasArrived: false,
    // The same stars and words from an earlier year must not pass for the review just sent.
    found: () => ({reviews: [{...written, date: '2020-01-01'}]}),
  },
] as const)(
  '$action: a review without an answer has arrived: $hasArrived',
  async ({action, hasArrived, found}) => {
    scriptPaths({
      '/mmk/review': lose,
      '/clinic/doctorReview': lose,
      '/mmk/headers': found,
      '/clinic/doctorReviews': found,
    })
    const {result} = renderInApp(useReviews)
    // Both handlers are attached before the clock moves, so a rejection becomes `false` instead of
    // going unhandled.
    const outcome = result.current[action]().then(
      () => true,
      () => false,
    )
    await act(() => jest.advanceTimersByTimeAsync(10_000))
    expect(await outcome).toBe(hasArrived)
  },
)

test('a refusal of stars alone shows at once', async () => {
  scriptPaths({'/clinic/doctorReview': () => failure(400, {message: 'Not your doctor'})})
  const {result} = renderInApp(useAddDoctorReview)
  // The fake clock isn't advanced here, so a refusal that waited for a timer would never settle.
  const outcome = act(() =>
    result.current.addDoctorReview({doctorId: 3, clinicId: 1, rating: 5, text: ''}),
  )
  await expect(outcome).rejects.toMatchObject({message: 'Not your doctor'})
})

import {navDebounce} from './spacing'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/** Each call is named by the time it is made at; the runs are told with the time they happen at. */
test.each([
  {calls: [0, 300], runs: ['0 at 0', '300 at 1300']},
  {calls: [0, 300, 600], runs: ['0 at 0', '300 at 1300']},
  {calls: [0, 1000], runs: ['0 at 0', '1000 at 2000']},
  {calls: [0, 1001], runs: ['0 at 0', '1001 at 1001']},
  {calls: [0, 500, 1200], runs: ['0 at 0', '1200 at 1200']},
  {calls: [0, 300, 1310, 1320], runs: ['0 at 0', '300 at 1300', '1310 at 1310', '1320 at 2320']},
])('calls at $calls run $runs', ({calls, runs}) => {
  const start = Date.now()
  const seen: string[] = []
  const spaced = navDebounce((call: number) => seen.push(`${call} at ${Date.now() - start}`))

  for (const call of calls) setTimeout(spaced, call, call)
  jest.advanceTimersByTime(5000)

  expect(seen).toEqual(runs)
})

import {getTimesDay, groupByDay} from './groupByDay'

test('intakes stand under their day, the earliest first, one date in two years under two', () => {
  const times = ['2031050110', '2030050208', '2030050109', '2030050220']
  const days = groupByDay(times.map((time, id) => ({id, dateTime: `${time}0000`})))
  expect(days.map(({day, intakes}) => [day, ...intakes.map(({id}) => id)])).toEqual([
    ['20300501', 2],
    ['20300502', 1, 3],
    ['20310501', 0],
  ])
  expect(getTimesDay(days)).toBe(2)
})

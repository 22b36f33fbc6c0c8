import {groupByDay} from './groupByDay'

test('visits stand under their day, one date in two years under two', () => {
  const days = ['20300502', '20300501', '20300502', '20310501']
  const visits = days.map((day, id) => ({id, startDateTime: `${day}100000`}))
  expect(
    groupByDay(visits, 'en').map(({title, data}) => [title, ...data.map(({id}) => id)]),
  ).toEqual([
    ['2 May 2030', 0, 2],
    ['1 May 2030', 1],
    ['1 May 2031', 3],
  ])
})

import {getDoneDaysCount, getProgress, groupAssignments} from './groupAssignments'

const now = new Date(2030, 4, 15, 12).getTime()
const course = (patientDirectionId: number, ...days: string[]) => ({
  patientDirectionId,
  drugIntakes: days.map((day, id) => ({id, dateTime: `203005${day}080000`})),
})

test('courses stand under their state, in the clinic’s order', () => {
  const groups = groupAssignments(
    [
      course(1, '20', '18'),
      course(2, '20', '10'),
      course(3),
      course(4, '16'),
      course(5, '11', '12'),
    ],
    now,
  )
  expect(
    groups.map(([group, items]) => [group, items.map(item => item.patientDirectionId)]),
  ).toEqual([
    ['future', [1, 4]],
    ['current', [2]],
    ['past', [5]],
  ])
})

test.each([
  [{allDaysCount: 10, leftDaysCount: 4}, 6, 0.6],
  [{allDaysCount: 0, leftDaysCount: 4}, 0, 0],
  [{allDaysCount: 3, leftDaysCount: 4}, 0, 0],
])('of %j, %i are done', (days, doneDays, progress) => {
  const prescription = {patientDirectionId: 1, ...days}
  expect([getDoneDaysCount(prescription), getProgress(prescription)]).toEqual([doneDays, progress])
})

import {groupByMonth} from './groupByMonth'

test('records stand under their month and year, the unreadable ones alone', () => {
  const dates = ['20240305', '20240220', 'soon', '20240301', '20230310', '']
  const records = dates.map((date, id) => ({
    id,
    dateTime: date.length === 8 ? `${date}120000` : date,
  }))
  const months = groupByMonth(records, 'en').map(({title, data}) => [
    title,
    ...data.map(({id}) => id),
  ])
  expect(months).toEqual([
    ['March 2024', 0, 3],
    ['February 2024', 1],
    ['', 2],
    ['March 2023', 4],
    ['', 5],
  ])
})

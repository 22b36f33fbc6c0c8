import {fixImageRelativeToAbsolutePath, groupByTopic} from './FaqScreen'

test('topics keep the order in which they first come', () => {
  const questions = ['B', undefined, 'A', 'B', ''].map(questionGroup => ({questionGroup}))
  expect(groupByTopic(questions).map(([topic, items]) => [topic, items.length])).toEqual([
    ['B', 2],
    ['other', 2],
    ['A', 1],
  ])
})

test('a described picture gets its address on the clinic’s server and a line of its own', () => {
  const fixed = fixImageRelativeToAbsolutePath('See ![the door](img/door.png), ![](x.png)')
  expect(fixed).toMatch(
    /^See \r\n!\[the door\]\(https?:\/\/[^)]+\/img\/door\.png\?appCode=[^)]+\)\r\n/,
  )
  expect(fixed).toMatch(/!\[\]\(x\.png\)$/)
})

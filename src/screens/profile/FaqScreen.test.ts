import {openAddress} from '@/utils/openAddress'
import {fixImageRelativeToAbsolutePath, groupByTopic, openAnswerLink} from './FaqScreen'

jest.mock('@/utils/openAddress', () => ({
  ...jest.requireActual('@/utils/openAddress'),
  openAddress: jest.fn(),
}))

test('a link of an answer opens pages, letters and calls alone', () => {
  const good = ['https://clinic.example', 'mailto:help@clinic.example', 'tel:+79000000001']
  const bad = ['vistule://qrCodeLogin/key', 'sms:+79000000001', '/a', ' javascript:alert(1)']
  for (const address of [...good, ...bad, 'clinic.example/faq']) openAnswerLink(address)
  expect(jest.mocked(openAddress).mock.calls.flat()).toEqual([
    ...good,
    'https://clinic.example/faq',
  ])
})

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

import {act} from '@testing-library/react'
import {renderInApp, signIn} from '../../../../tests/unit/renderInApp'
import {later, type Reply, scriptPaths} from '../../../../tests/unit/scriptedServer'
import {useCreateInvoice} from './useCreateInvoice'

const mockPush = jest.fn()
jest.mock('@/scenes', () => ({
  ...jest.requireActual('@/scenes'),
  useNavigation: () => ({push: mockPush}),
}))
const mockAlert = jest.fn()
jest.mock('@/utils/showAlert', () => ({showAlert: (...texts: string[]) => mockAlert(...texts)}))

const SECOND = 1000
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))
const ready = (...invoices: [id: number, price: number][]) => ({
  status: 3,
  invoices: invoices.map(([invoiceId, priceToPay]) => ({invoiceId, priceToPay})),
})

function open(answer: () => Reply | Promise<Reply>) {
  const requests = scriptPaths({'/invoice/createByVisit': answer})
  const {result} = renderInApp(() => useCreateInvoice(5, 2))
  const press = () => act(() => void result.current.createInvoice())
  const close = () => act(() => result.current.cancel())
  const countRequests = () => requests.filter(({path}) => path.includes('createByVisit')).length
  return {result, press, close, countRequests}
}

beforeEach(() => {
  jest.useFakeTimers()
  signIn()
  mockPush.mockClear()
  mockAlert.mockClear()
})
afterEach(() => jest.useRealTimers())

test.each([
  ['the only invoice with an amount', ready([7, 0], [8, 500]), {id: 8, clinicId: 2}],
  ['the list alone for several', ready([7, 400], [8, 500]), null],
])('asks until something is to be paid, and opens %s', async (_, last, invoice) => {
  const answers = [{status: 1}, ready([7, 0]), last]
  const {press, countRequests} = open(() => answers.shift() as Reply)
  await press()
  await pass(8 * SECOND)
  expect(countRequests()).toBe(3)
  expect(mockPush.mock.calls).toEqual([['Invoices', {paymentStatus: 'Unpaid', invoice}]])
})

test('gives up after six answers, and says so', async () => {
  const {result, press, countRequests} = open(() => ({status: 1}))
  await press()
  await pass(60 * SECOND)
  expect(countRequests()).toBe(6)
  expect(mockAlert).toHaveBeenCalledTimes(1)
  expect(result.current.isWaiting).toBe(false)
})

test('a press that was called off asks nothing, and the next one opens one screen', async () => {
  const first = later()
  const answers = [first.promise, ready([8, 500])]
  const {press, close, countRequests} = open(() => answers.shift() as Promise<Reply>)
  await press()
  await close()
  await pass(10 * SECOND)
  expect(countRequests()).toBe(0)

  await press()
  await pass(SECOND)
  await close()
  await press()
  first.answer(ready([8, 500]))
  await pass(10 * SECOND)
  expect(mockPush).toHaveBeenCalledTimes(1)
})

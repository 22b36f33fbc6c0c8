import {applicationStore, setTokens} from '@/store'
import {signIn} from '../../tests/unit/renderInApp'
import {failure, later, type Reply, scriptPaths} from '../../tests/unit/scriptedServer'
import {beginPayment} from './invoicePayment'
import {queryClient} from './queryClient'
import {qk} from './queryKeys'

const invoice = {invoiceId: 15, clinicId: 2, mmkId: 'parent'}

function begin(block: Reply | Promise<Reply>) {
  const requests = scriptPaths({
    '/invoice/block': () => block,
    '/invoice/unblock': {},
    '/invoice/payInfo': {payLink: 'https://bank.example/15'},
  })
  const sent = (path: string) => requests.filter(request => request.path.startsWith(path))
  return {payment: beginPayment(invoice), sent}
}

test('a payment is held, opened once with the hold’s key, and released', async () => {
  const {payment, sent} = begin({blockKey: 'k1'})
  expect(await payment.readPayLink()).toBe('https://bank.example/15')
  expect(sent('/invoice/payInfo').map(({path}) => path)).toEqual([
    expect.stringContaining('blockKey=k1'),
  ])
  await payment.release()
  expect(sent('/invoice/unblock').map(({body}) => body)).toEqual([
    {fmInvoiceId: 15, clinicId: 2, mmkId: 'parent', blockKey: 'k1'},
  ])
})

test('who leaves before the hold is known begins no payment and leaves no hold behind', async () => {
  const block = later()
  const {payment, sent} = begin(block.promise)
  const link = payment.readPayLink()
  const released = payment.release()
  block.answer({blockKey: 'late'})
  await Promise.all([link, released])
  expect(sent('/invoice/payInfo')).toHaveLength(0)
  expect(sent('/invoice/unblock')).toHaveLength(1)
})

test('without a hold the payment goes on, and nothing is released', async () => {
  const {payment, sent} = begin(failure(409))
  expect(await payment.readPayLink()).toBe('https://bank.example/15')
  await payment.release()
  expect(sent('/invoice/unblock')).toHaveLength(0)
})

test('who closes the security check isn’t asked again for the payment page', async () => {
  const appInfo = {isCaptchaEnabled: true, captchaType: 'smartcaptcha'}
  queryClient.setQueryData([...qk.appInfo, {}], appInfo)
  // Without a sheet that shows it, the check counts as closed.
  const {payment, sent} = begin(failure(422, {code: 'CAPTCHA_NEEDED'}))
  await expect(payment.readPayLink()).rejects.toMatchObject({name: 'AbortError'})
  await payment.release()
  expect(sent('/invoice/payInfo')).toHaveLength(0)
})

test('who signs out while paying leaves no hold behind', async () => {
  signIn()
  const {payment, sent} = begin({blockKey: 'k1'})
  await payment.readPayLink()
  applicationStore.dispatch(setTokens({}))
  await payment.release()
  expect(sent('/invoice/unblock')[0]?.headers.authorization).toBe('Bearer token')
})

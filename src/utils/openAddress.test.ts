import {openLink} from '@/platform/links'
import {inAppBrowser} from './inAppBrowser'
import {openAddress, openOutside} from './openAddress'

jest.mock('@/platform/links', () => ({openLink: jest.fn(async () => {})}))

beforeEach(() => {
  jest.clearAllMocks()
  inAppBrowser.close()
})

test.each([
  {address: 'https://clinic.example/page', inApp: true, outside: true},
  {address: 'HTTPS://clinic.example/?file=a.pdf', inApp: true, outside: true},
  {address: 'http://clinic.example', inApp: false, outside: true},
  {address: ' https://clinic.example/memo.PDF?v=2', inApp: false, outside: true},
  {address: 'tel:+79000000001', inApp: false, outside: true},
  {address: 'bank100000000004://pay/1', inApp: false, outside: true},
  {address: 'clinic.example/memo.pdf', inApp: false, outside: true},
  {address: 'com.bank.app://pay/1', inApp: false, outside: true},
  {address: 'javascript:alert(1)', inApp: false, outside: false},
  {address: ' java\nscript:alert(1)', inApp: false, outside: false},
  {address: 'intent://scan#Intent;end', inApp: false, outside: false},
  {address: 'Data:text/html,hello', inApp: false, outside: false},
  {address: 'no address at all', inApp: false, outside: false},
])('$address: within the app $inApp, by the phone $outside', async ({address, inApp, outside}) => {
  await openAddress(address)
  expect(inAppBrowser.getAddress()).toBe(inApp ? address : undefined)
  expect(openLink).toHaveBeenCalledTimes(outside && !inApp ? 1 : 0)
  expect(await openOutside(address)).toBe(outside)
})

test.each(['www.clinic.example', ' клиника.рф/prices?of=1 ', 'clinic.example:8080/page'])(
  '%s is written without its beginning, and opens',
  async address => {
    await openAddress(address)
    expect(inAppBrowser.getAddress()).toBe(`https://${address.trim()}`)
    await openOutside(address)
    expect(openLink).toHaveBeenCalledWith(`https://${address.trim()}`)
  },
)

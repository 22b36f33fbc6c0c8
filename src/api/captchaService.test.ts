import {type CaptchaRequest, CaptchaService} from './captchaService'

const cancelled = {name: 'AbortError', message: 'Captcha cancelled by user'}

function openSheet(service: CaptchaService) {
  const shown: (CaptchaRequest | undefined)[] = []
  const close = service.subscribe(request => shown.push(request))
  return {shown, close}
}

test('a newer request takes the place of the waiting one, and an old sheet leaves it alone', async () => {
  const service = new CaptchaService()
  const {shown} = openSheet(service)
  const first = service.requestToken('site', 'smartcaptcha')
  const second = service.requestToken('site', 'smartcaptcha')
  await expect(first).rejects.toMatchObject(cancelled)

  service.cancel(shown[0])
  service.cancel(undefined)
  service.submitToken('solved')
  await expect(second).resolves.toBe('solved')
  expect(shown).toHaveLength(3)
  expect(shown[2]).toBeUndefined()
})

test('closing the sheet cancels its request', async () => {
  const service = new CaptchaService()
  const {shown} = openSheet(service)
  const request = service.requestToken('site', 'recaptchav3')
  service.cancel(shown[0])
  await expect(request).rejects.toMatchObject(cancelled)
})

test('nobody waits for a sheet that is not there', async () => {
  const service = new CaptchaService()
  openSheet(service).close()
  await expect(service.requestToken('site', 'smartcaptcha')).rejects.toMatchObject(cancelled)
})

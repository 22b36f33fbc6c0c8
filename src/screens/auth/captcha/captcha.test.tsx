/*
 * Checks how a captcha request ends, with a posted token or an `AbortError`, by driving
 * `captchaService` through the mounted modal. `requestToken` starts a request, and `wait` moves
 * the fake clock so that the sheet can open or close and promises can settle. The last test needs
 * only the page builders.
 */
import {act, fireEvent, render} from '@testing-library/react'
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context'
import {captchaService} from '@/api'
import {ModalSheet} from '@/components'
import {LanguageProvider} from '@/i18n'
import {ThemeProvider} from '@/theme'
import {CaptchaGlobalModal} from './CaptchaGlobalModal'
import {getRecaptchaV3Html, getSmartCaptchaAddress} from './captchaPages'

const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))

beforeEach(() => {
  jest.useFakeTimers()
  render(
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <LanguageProvider>
        <ThemeProvider>
          <ModalSheet.Wrapper>
            <CaptchaGlobalModal />
          </ModalSheet.Wrapper>
        </ThemeProvider>
      </LanguageProvider>
    </SafeAreaProvider>,
  )
})
afterEach(() => jest.useRealTimers())

/** Asks for a token and tells what became of it. */
function requestToken() {
  // Returned while still empty and filled once the promise settles, so read its fields after
  // waiting.
  const outcome = {token: '', error: ''}
  act(() => {
    captchaService.requestToken('site', 'recaptchav3').then(
      token => Object.assign(outcome, {token}),
      ({name}: Error) => Object.assign(outcome, {error: name}),
    )
  })
  return outcome
}

const getFrame = () => document.querySelector('iframe')

test('only a text that the shown page posts is the token', async () => {
  const outcome = requestToken()
  await wait(500)
  const post = (data: unknown, message: MessageEventInit) =>
    act(async () => {
      window.dispatchEvent(new MessageEvent('message', {data, ...message}))
    })
  const page = {source: getFrame()?.contentWindow, origin: 'null'}

  // Each of these five posts fails in one way: wrong window, wrong origin, not a text, empty, or a
  // notice.
  await post('forged', {source: window, origin: 'null'})
  await post('forged', {...page, origin: 'https://elsewhere.example'})
  await post({token: 'forged'}, page)
  await post('', page)
  await post('onChallengeHidden', page)
  expect(outcome.token).toBe('')

  await post('solved', page)
  expect(outcome.token).toBe('solved')
  await wait(500)
  expect(getFrame()).toBeNull()
})

test('closing the sheet gives its request up, and not the next one', async () => {
  const first = requestToken()
  await wait(500)
  fireEvent.keyDown(window, {key: 'Escape'})
  // Asked for before the first sheet's delayed `onClose` has run, which must then leave this
  // request alone.
  const second = requestToken()
  await wait(500)
  expect([first.error, second.error]).toEqual(['AbortError', ''])

  fireEvent.keyDown(window, {key: 'Escape'})
  await wait(500)
  expect(second.error).toBe('AbortError')
})

test('a site key stays a text in address and page', () => {
  // Unencoded, the `&` would split the address's query and `</script>` would end the page's script
  // early, giving more than two scripts.
  const siteKey = `"&'</script><script>alert(1)//`
  expect(new URL(getSmartCaptchaAddress(siteKey)).searchParams.get('sitekey')).toBe(siteKey)

  const page = new DOMParser().parseFromString(getRecaptchaV3Html({siteKey}), 'text/html')
  const [provider, own] = page.scripts
  expect(page.scripts).toHaveLength(2)
  expect(new URL(provider?.src ?? '').searchParams.get('render')).toBe(siteKey)

  // Never settles, so nothing that waits for a token runs.
  const execute = jest.fn(() => new Promise(() => {}))
  const grecaptcha = {ready: (run: () => void) => run(), execute}
  // `DOMParser` doesn't execute scripts, so the page's own one is run here against the stub.
  new Function('grecaptcha', own?.text ?? '')(grecaptcha)
  expect(execute).toHaveBeenCalledWith(siteKey, {action: 'captcha'})
})

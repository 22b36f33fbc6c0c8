import {randomUUID} from 'node:crypto'
import {Hono} from 'hono'
import type {Clinic} from './clinic'
import {htmlPage} from './pages'

/** Plays both captcha providers, under the paths that theirs have. */
export function createCaptchaPages(clinic: Clinic) {
  const app = new Hono()
  const newToken = () => {
    const token = `captcha-${randomUUID()}`
    clinic.desk.captchaTokens.add(token)
    return token
  }

  app.get('/webview', c =>
    c.html(
      htmlPage(
        'Проверка',
        '<button type="button" id="human">Я не робот</button><small>Учебная капча местной клиники</small>',
        // The phone's web view puts NativeClient in; in a browser the page's holder gets a message.
        `document.getElementById('human').onclick = () => {
  const token = '${newToken()}'
  if (window.NativeClient) NativeClient.onGetToken(token)
  else parent.postMessage(token, '*')
}`,
      ),
    ),
  )
  app.get('/recaptcha/api.js', c =>
    c.body(
      `window.grecaptcha = {ready: run => run(), execute: () => Promise.resolve('${newToken()}')}`,
      200,
      {'content-type': 'text/javascript', 'cache-control': 'no-store'},
    ),
  )
  return app
}

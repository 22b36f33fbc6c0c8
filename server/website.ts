import {randomUUID} from 'node:crypto'
import {getConnInfo} from '@hono/node-server/conninfo'
import {Hono} from 'hono'
import encodeQR from 'qr'
import {openSession} from './auth'
import type {Clinic} from './clinic'
import {QR_KEYS} from './logins'
import {htmlPage} from './pages'
import type {TemporaryKey} from './records'
import {parseUserAgent, type Routes} from './routes'

const OTHER_BROWSER = {
  ip: '192.0.2.17',
  userAgent: {os: {name: 'Windows', version: '11'}, browser: {name: 'Firefox', version: '140.0'}},
}

/** One key for each answer that the app may meet; "key-unknown" is the one that isn't here. */
export const fixedKeys = (): [keyof typeof QR_KEYS, TemporaryKey][] => [
  ['key-waiting', {...OTHER_BROWSER, status: 'waiting'}],
  ['key-refused', {...OTHER_BROWSER, status: 'waiting', isRefused: true}],
  ['key-used', {...OTHER_BROWSER, status: 'success'}],
]

export function addTemporaryKeyRoutes(clinic: Clinic, routes: Routes) {
  routes.patient('get', '/auth/temporaryKey', ({query: {key}}) => {
    const waiting = clinic.temporaryKeys.get(key)
    if (!waiting) return {status: 'error', key}
    const {status, ip, userAgent} = waiting
    return {status, key, data: {ip, userAgent}}
  })

  routes.patient('put', '/auth/temporaryKey', ({body, account}) => {
    const waiting = clinic.temporaryKeys.get(body.key)
    if (waiting?.status !== 'waiting' || waiting.isRefused || !body.confirm) {
      return {status: 'error'}
    }
    Object.assign(waiting, {status: 'success', account})
    openSession(clinic, account, {appCode: 'website', userAgent: waiting.userAgent})
    return {status: 'success'}
  })
}

/** The clinic's website, as far as it matters here: a page with a sign-in QR code. */
export function createWebsite(clinic: Clinic) {
  const website = new Hono()

  website.get('/', c => {
    const fixedKey = Object.keys(QR_KEYS).find(key => key === c.req.query('key'))
    const key = fixedKey ?? randomUUID()
    if (!fixedKey) {
      clinic.temporaryKeys.set(key, {
        status: 'waiting',
        ip: getConnInfo(c).remote.address ?? '',
        userAgent: parseUserAgent(c.req.header('user-agent')),
      })
    }
    const code = `vistule://qrCodeLogin/${key}`
    return c.html(
      htmlPage(
        'Личный кабинет клиники',
        `<p id="text">Отсканируйте код в приложении, чтобы войти.</p>${encodeQR(code, 'svg')}<p><small>${code}</small></p>`,
        `const timer = setInterval(async () => {
  const {name} = await (await fetch('/website/status?key=${key}')).json()
  if (!name) return
  clearInterval(timer)
  document.getElementById('text').textContent = 'Вы вошли: ' + name
}, 1500)`,
      ),
    )
  })

  website.get('/status', c => {
    const info = clinic.temporaryKeys.get(c.req.query('key') ?? '')?.account?.holder.info
    return c.json({name: info && [info.firstName, info.lastName].join(' ')})
  })
  return website
}

/*
 * Plays both sides of a sign-in through the portal. `createPortal` shows the people to choose
 * from, stores a code for the chosen account in `clinic.portalCodes` and redirects to the clinic's
 * return page with that code in the address. The code is then exchanged for a session at
 * `/auth/esiaAuthCode`.
 */
import {randomBytes} from 'node:crypto'
import {Hono} from 'hono'
import {html} from 'hono/html'
import {openSession} from './auth'
import type {Clinic} from './clinic'
import {htmlPage} from './pages'
import {API_PATH, Refusal, type Routes} from './routes'

/** Signing in through the state-services portal. */
export function addPortalRoutes(clinic: Clinic, routes: Routes) {
  routes.open('get', '/auth/esiaAuthLink', ({caller}) => ({link: `${caller.origin}/portal`}))

  routes.open('post', '/auth/esiaAuthCode', ({body, caller}) => {
    const account = clinic.portalCodes.get(body.code)
    if (!account) throw new Refusal(400, 'wrongCode')
    // Deleted before the session opens, so the same code is refused the second time.
    clinic.portalCodes.delete(body.code)
    return openSession(clinic, account, caller)
  })

  // The page doesn't read the code: `htmlPage` posts the whole address to the window that holds
  // it.
  routes.app.get('/auth/portalReturn', c =>
    c.html(htmlPage('Вход выполнен', '<p>Возвращаемся в приложение…</p>')),
  )
}

export function createPortal(clinic: Clinic) {
  const portal = new Hono()

  portal.get('/', c => {
    const people = clinic.accounts
      .filter(({isConfirmed}) => isConfirmed)
      .map(({id, holder: {info}}) => {
        const name = [info.lastName, info.firstName].join(' ')
        // The `html` tag escapes the name, which matters because `htmlPage` inserts its content as
        // it is.
        return html`<a class="button plain" href="/portal/enter?id=${id}">${name}</a>`
      })
    return c.html(htmlPage('Портал услуг', `<p>Под кем войти в клинику?</p>${people.join('')}`))
  })

  portal.get('/enter', c => {
    const account = clinic.accounts.find(({id}) => id === Number(c.req.query('id')))
    if (!account) return c.redirect('/portal')
    // These characters arrive changed unless the app decodes the address correctly.
    const code = `${randomBytes(12).toString('base64')}+/=`
    clinic.portalCodes.set(code, account)
    // Without encoding, a '+' in the query would be read as a space. The ending '+/=' travels as
    // '%2B%2F%3D'.
    return c.redirect(`${API_PATH}/auth/portalReturn?state=1&code=${encodeURIComponent(code)}`)
  })
  return portal
}

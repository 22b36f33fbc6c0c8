/*
 * Handles signing in and out over HTTP and keeps the list of sessions. A login finds the account,
 * openSession puts a session into clinic.sessions, and renewTokens fills in its tokens and expiry.
 * Confirming a code and refreshing go through renewTokens again, so a session keeps its jti while
 * its tokens change. What a session may do depends on its `opens` field. Logout and the two
 * deletions replace the clinic's arrays by filtered copies instead of changing them in place.
 */
import {randomBytes, randomUUID} from 'node:crypto'
import type {ConfirmationCodeInfo, LoginResult, SessionTokens} from '@/api/schema'
import type {Clinic} from './clinic'
import {newDemoAccount} from './data/accounts'
import {addHistory} from './data/history'
import {nextId} from './ids'
import {PASSWORD, VALID_CODE} from './logins'
import type {Account, Session} from './records'
import {type Caller, Refusal, type Routes} from './routes'
import {MINUTE} from './time'

/**
 * In milliseconds, and counted from each renewal rather than from the login.
 */
const TOKEN_LIFE = 10 * MINUTE

export function addAuthRoutes(clinic: Clinic, routes: Routes) {
  routes.open('post', '/auth/login', ({body, caller}): LoginResult => {
    const account = findAccount(clinic, body.login)
    // An unknown login, an unconfirmed account and a wrong password get the same answer.
    if (!account?.isConfirmed || account.password !== body.password) {
      throw new Refusal(400, 'wrongPassword')
    }
    // Comes before the second factor, so an expired password is reported without asking for a
    // code. Only 'withToken' yields tokens, and their session opens 'nothing'.
    if (account.expiredPassword) {
      const tokens =
        account.expiredPassword === 'withToken'
          ? openSession(clinic, account, caller, 'nothing')
          : {}
      return {...tokens, isPasswordExpired: true, isTwoFactorAuth: false}
    }
    // The account or the desk can ask for a code. The tokens go out already here, but their
    // session stays at 'confirmLogin' until the code is accepted.
    if (account.hasSecondFactor || clinic.desk.asksSecondFactor) {
      return {
        ...openSession(clinic, account, caller, 'confirmLogin'),
        isPasswordExpired: false,
        isTwoFactorAuth: true,
        confirmationCodeInfo: codeInfo(body.login),
      }
    }
    return {
      ...openSession(clinic, account, caller),
      isPasswordExpired: false,
      isTwoFactorAuth: false,
    }
  })

  routes.session('post', '/auth/confirmLogin', ({session, body}) => {
    if (session.opens !== 'confirmLogin') throw new Refusal(403, 'signIn')
    if (body.code !== VALID_CODE) throw new Refusal(400, 'wrongCode')
    // The same session is promoted and its tokens are replaced, so the app must go on with the
    // returned pair.
    session.opens = 'everything'
    return renewTokens(session)
  })

  // The app renews its tokens without its API client, so this operation isn't among the typed ones.
  routes.app.post('/auth/refreshToken', async c => {
    const pair: SessionTokens = await c.req.json()
    const session = clinic.sessions.find(({refreshToken}) => refreshToken === pair.refreshToken)
    // Without a session and without an authToken both sides are undefined and count as equal,
    // which is why the next line tests the session as well.
    const isPair = session?.authToken === pair.authToken
    if (!session || !isPair || clinic.desk.refusesRefresh) throw new Refusal(400, 'signIn')
    // A pair belongs to the app code it was opened with. The test comes before the renewal, so a
    // refused request leaves the old pair working.
    if (session.appCode !== c.req.header('app-code')) throw new Refusal(400, 'otherClinic')
    return c.json(renewTokens(session))
  })

  routes.session('post', '/auth/logout', ({session}) => endSession(clinic, session.jti))

  routes.app.post('/auth/newDemoAccount', c => {
    const account = newDemoAccount(nextId())
    addHistory(account, clinic.schedules)
    clinic.accounts.push(account)
    return c.json({NEW_DEMO_USER: {USER_NAME: account.holder.info.email, PASSWORD}})
  })

  routes.patient('post', '/auth/setAppInstanceId', ({session, body}) => {
    session.appInstanceId = body.appInstanceId
  })

  // Sessions that wait for a code, or that an expired password opened, are left out.
  routes.patient('get', '/auth/sessions', ({account}) =>
    clinic.sessions
      .filter(session => session.account === account && session.opens === 'everything')
      .map(({jti, userAgent}) => ({jti, userAgent})),
  )

  routes.patient('delete', '/auth/session', ({account, body}) => {
    const session = clinic.sessions.find(({jti}) => jti === body.jti)
    // An unknown jti gives undefined, which isn't the account either, so a missing session and
    // somebody else's both end in 404.
    if (session?.account !== account) throw new Refusal(404, 'notFound')
    endSession(clinic, body.jti)
  })

  routes.patient('delete', '/auth/userAccount', ({account}) => {
    clinic.accounts = clinic.accounts.filter(other => other !== account)
    clinic.sessions = clinic.sessions.filter(session => session.account !== account)
  })
}

/**
 * Logins match leniently: a phone by its digits, however it was typed, and an e-mail address in any
 * letter case.
 */
export const findAccount = (clinic: Clinic, login = '') =>
  clinic.accounts.find(
    ({holder: {info}}) =>
      !!normalizeLogin(login) &&
      [info.phone, info.email].some(own => normalizeLogin(own) === normalizeLogin(login)),
  )

/**
 * A leading 8 becomes 7, so '8 (900) 123' and '+7 900 123' both give '7900123'. A login without
 * digits gives an empty string, which findAccount rules out, or it would match an account that
 * lacks a phone or an e-mail address.
 */
const normalizeLogin = (login = '') =>
  login.includes('@') ? login.trim().toLowerCase() : login.replace(/\D/g, '').replace(/^8/, '7')

/** How the app is told that a code is on its way. */
export const codeInfo = (login: string): ConfirmationCodeInfo => ({
  deliveryMethod: login.includes('@') ? 'Email' : 'Sms',
  nextCodeDelay: 30,
})

export function openSession(
  clinic: Clinic,
  account: Account,
  {appCode, userAgent}: Pick<Caller, 'appCode' | 'userAgent'>,
  opens: Session['opens'] = 'everything',
): SessionTokens {
  // Incomplete at first: renewTokens adds the expiry and the tokens to this same object, which is
  // in the list by then.
  const session = {jti: randomUUID(), account, appCode, userAgent, opens} as Session
  clinic.sessions.push(session)
  return renewTokens(session)
}

/** The old pair doesn't work any more afterwards. */
function renewTokens(session: Session): Required<SessionTokens> {
  // Must come before makeToken, which writes the expiry into the token.
  session.expiresAt = Date.now() + TOKEN_LIFE
  session.authToken = makeToken(session)
  session.refreshToken = randomBytes(24).toString('base64url')
  return {authToken: session.authToken, refreshToken: session.refreshToken}
}

/** Looks like a JSON Web Token, for the app reads `jti` in it; the clinic itself looks up the whole token. */
function makeToken({jti, expiresAt}: Session) {
  const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url')
  // `exp` is in whole seconds, `expiresAt` in milliseconds: 1700000000999 becomes 1700000000.
  const payload = {jti, exp: Math.floor(expiresAt / 1000)}
  // The random last part makes the tokens of one session differ even when it is renewed twice
  // within a second.
  return [
    encode({alg: 'none', typ: 'JWT'}),
    encode(payload),
    randomBytes(24).toString('base64url'),
  ].join('.')
}

const endSession = (clinic: Clinic, ended: string) => {
  clinic.sessions = clinic.sessions.filter(({jti}) => jti !== ended)
}

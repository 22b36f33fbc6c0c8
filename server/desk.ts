/*
 * Builds the web routes for watching and steering the demo clinic, and the two middlewares that
 * carry out what was set there. The routes read and change the clinic object directly, chiefly
 * clinic.desk, which holds rules, switches and the log. keepLog adds an entry before the request
 * goes on and fills in the outcome afterwards. stepIn looks for a matching rule in the same state,
 * so a posted rule affects requests that come after it.
 */
import {randomUUID} from 'node:crypto'
import {readFileSync} from 'node:fs'
import path from 'node:path'
import {Hono, type MiddlewareHandler} from 'hono'
import type {AppInfo} from '@/api/schema'
import {MessageType} from '@/store/messageKinds'
import type {Clinic} from './clinic'
import type {LoggedRequest, Rule} from './deskState'
import {LOGINS, PASSWORD, QR_KEYS, VALID_CODE} from './logins'
import {ownersOf} from './owners'
import type {Patient} from './records'
import {API_PATH, Refusal} from './routes'

/**
 * The names that PATCH /switches may change. Other keys in the body are ignored, so log or rules
 * can't be overwritten that way.
 */
const SWITCHES = ['refusesRefresh', 'asksSecondFactor', 'showsStory', 'captchaPath'] as const

/** The desk's own calls. `desk.html` shows the same things to a person. */
export function createDesk(clinic: Clinic) {
  const page = readFileSync(path.join(__dirname, 'desk.html'), 'utf8')
  const desk = new Hono()
  const patients = () => clinic.accounts.flatMap(ownersOf)

  desk.get('/', c => c.html(page))
  desk.get('/state', c => {
    const {refusesRefresh, asksSecondFactor, showsStory, captchaPath, rules} = clinic.desk
    const sessions = clinic.sessions.length
    return c.json({
      logins: Object.values(LOGINS),
      password: PASSWORD,
      code: VALID_CODE,
      qrKeys: QR_KEYS,
      messageTypes: Object.values(MessageType),
      switches: {refusesRefresh, asksSecondFactor, showsStory, captchaPath},
      rules,
      appInfo: clinic.appInfo,
      sessions,
    })
  })

  desk.get('/visits', c =>
    c.json(
      patients()
        .flatMap(toDeskVisits)
        .sort((a, b) => b.id - a.id),
    ),
  )
  desk.get('/letters', c => c.json(clinic.letters))

  desk.get('/patients', c => c.json(patients().map(({id, info}) => ({id, info}))))
  desk.patch('/patients/:id', async c => {
    const patient = patients().find(({id}) => id === Number(c.req.param('id')))
    if (!patient) return c.json({message: 'There is no such patient'}, 404)
    // Merges into the patient's own info object: fields missing from the body stay, and a nested
    // object is replaced as a whole.
    Object.assign(patient.info, await c.req.json())
    return c.json(patient.info)
  })

  desk.get('/log', c => c.json(clinic.desk.log))
  desk.delete('/log', c => {
    clinic.desk.log = []
    return c.body(null, 204)
  })

  desk.post('/rules', async c => {
    // The id comes last in the literal, so one sent in the body gives way to the fresh UUID.
    const rule = {...(await c.req.json()), id: randomUUID()} as Rule
    // matches() calls endsWith on the path, so a rule without one would make later requests throw.
    if (!rule.path) return c.json({message: 'A rule needs a path'}, 400)
    clinic.desk.rules.push(rule)
    return c.json(rule, 201)
  })
  desk.delete('/rules/:id?', c => {
    const id = c.req.param('id')
    // Without an id all rules go. A holdUp in progress reads this property again about every 10 ms
    // and so notices the new array.
    clinic.desk.rules = id ? clinic.desk.rules.filter(rule => rule.id !== id) : []
    return c.body(null, 204)
  })

  desk.patch('/switches', async c => {
    const changes = await c.req.json()
    for (const name of SWITCHES) {
      if (name in changes) Object.assign(clinic.desk, {[name]: changes[name]})
    }
    return c.body(null, 204)
  })

  // A null takes the field out of the answer.
  desk.patch('/appInfo', async c => {
    const changes: Record<string, unknown> = await c.req.json()
    // Later keys win in the spread. {a: 1, b: 2} with the changes {b: null, c: 0} becomes {a: 1,
    // c: 0}: null is dropped, but not 0, false or an empty string.
    const entries = Object.entries({...clinic.appInfo, ...changes})
    clinic.appInfo = Object.fromEntries(entries.filter(([, value]) => value !== null)) as AppInfo
    return c.json(clinic.appInfo)
  })

  desk.post('/expireTokens', c => {
    for (const session of clinic.sessions) session.expiresAt = 0
    return c.body(null, 204)
  })
  desk.post('/reset', c => {
    clinic.reset()
    return c.body(null, 204)
  })

  return desk
}

const toDeskVisits = ({info, visits}: Patient) =>
  visits.map(({id, schedule, kind, start, comment, contactPhone, ...marks}) => ({
    id,
    patient: [info.lastName, info.firstName].join(' '),
    doctor: schedule.doctor.plSubjName,
    kind: kind.webName,
    start: start.toLocaleString('ru', {dateStyle: 'short', timeStyle: 'short'}),
    state: marks.isCancelled ? 'cancelled' : marks.hasCome ? 'has come' : 'booked',
    comment,
    contactPhone,
  }))

/** Notes each request of the app with its body and outcome. */
export const keepLog =
  (clinic: Clinic): MiddlewareHandler =>
  async (c, next) => {
    const started = Date.now()
    const token = c.req.header('authorization')?.replace(/^Bearer /, '')
    const holder = clinic.sessions.find(session => session.authToken === token)?.account.holder
    const isJson = c.req.header('content-type')?.includes('json')
    const entry: LoggedRequest = {
      time: new Date(started).toISOString(),
      method: c.req.method,
      path: toPath(c.req.path),
      query: c.req.query(),
      appCode: c.req.header('app-code'),
      language: c.req.header('lang-code'),
      login: holder && (holder.info.phone || holder.info.email),
      body: isJson ? await c.req.json().catch(() => 'not JSON') : undefined,
      status: 0,
      milliseconds: 0,
    }
    // Keeps the newest 500 entries, 499 old ones and this. It is stored before next(), so a
    // request still waiting is listed with status 0; the same object is completed below.
    clinic.desk.log = [...clinic.desk.log.slice(-499), entry]
    await next()
    entry.status = c.res.status
    entry.milliseconds = Date.now() - started
  }

/** Lets the desk delay, refuse or answer a request, before the clinic sees it or after it has done its work. */
export const stepIn =
  (clinic: Clinic): MiddlewareHandler =>
  async (c, next) => {
    const path = toPath(c.req.path)
    // Counts down the rule's times at once, before any delay, so two requests under way together
    // can't both use its last turn.
    const rule = takeRule(clinic, c.req.method, path, c.req.query())
    const serve = () => {
      // The two paths differ only where toPath cut off API_PATH, so requests outside the API need
      // no captcha.
      if (path !== c.req.path) demandCaptcha(clinic, path, c.req.header('captcha-token'))
      return next()
    }
    // With `after` the clinic finishes first, so its changes stand even if the answer is then
    // replaced.
    if (rule?.after) await serve()
    if (rule?.delay) await holdUp(clinic, rule, rule.delay)
    if (rule?.status === 0) c.env.incoming.socket.destroy()
    // Any status, 0 included, puts a scripted answer in place. Without `after`, serve is then
    // skipped and no captcha token is spent.
    if (rule?.status !== undefined) c.res = scriptedAnswer(rule)
    else if (!rule?.after) await serve()
  }

/** Ends early when the rule is removed. A rule with `times` is always waited for: it removes itself. */
async function holdUp(clinic: Clinic, rule: Rule, delay: number) {
  const end = Date.now() + delay
  const isThere = () => rule.times !== undefined || clinic.desk.rules.includes(rule)
  while (Date.now() < end && isThere()) await new Promise(resolve => setTimeout(resolve, 10))
}

const toPath = (path: string) => (path.startsWith(API_PATH) ? path.slice(API_PATH.length) : path)

/**
 * The first match in the order of posting wins. String(value) lets a rule say 1 where the query
 * has '1'.
 */
function takeRule({desk}: Clinic, method: string, path: string, query: Record<string, string>) {
  const rule = desk.rules.find(
    rule =>
      (!rule.method || rule.method.toUpperCase() === method) &&
      matches(rule.path, path) &&
      Object.entries(rule.query ?? {}).every(([name, value]) => query[name] === String(value)),
  )
  // With times 2 the first request leaves 1 and the second leaves 0, which removes the rule. The
  // caller still holds the object and carries it out.
  if (rule?.times && --rule.times === 0) desk.rules = desk.rules.filter(other => other !== rule)
  return rule
}

const matches = (pattern: string, path: string) =>
  pattern.endsWith('*') ? path.startsWith(pattern.slice(0, -1)) : path === pattern

function scriptedAnswer({status = 200, body}: Rule) {
  // A Response with 204 must have no body, and status 0 isn't allowed at all: 500 stands in for
  // it, as the socket is already destroyed.
  if (!status || status === 204 || body === null) return new Response(null, {status: status || 500})
  const usual = status < 400 ? {} : {status, message: `Сбой ${status}: так настроено на пульте`}
  return Response.json(body === undefined ? usual : body, {status})
}

function demandCaptcha({desk}: Clinic, path: string, token?: string) {
  if (!desk.captchaPath || !matches(desk.captchaPath, path)) return
  if (!token) throw new Refusal(422, 'captcha', 'CAPTCHA_NEEDED')
  // Set.delete tells whether the token was there and removes it, so a token is good for one
  // request.
  if (!desk.captchaTokens.delete(token)) throw new Refusal(422, 'captcha', 'CAPTCHA_INVALID')
}

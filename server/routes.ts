import {getConnInfo} from '@hono/node-server/conninfo'
import type {Context} from 'hono'
import {Hono} from 'hono'
import type {HttpMethod, PathsWithMethod} from 'openapi-typescript-helpers'
import UAParser from 'ua-parser-js'
import type {ParsedUserAgent, paths} from '@/api/schema'
import type {Clinic} from './clinic'
import {type Language, type MessageKey, say, toLanguage} from './messages'
import type {Account, Session} from './records'

export const API_PATH = '/Ridoruzovove/CentralService'

/** Ends a request with an error body in the caller's language. */
export class Refusal extends Error {
  constructor(
    readonly status: 400 | 401 | 403 | 404 | 409 | 422 | 500,
    readonly key: MessageKey,
    readonly code?: string,
  ) {
    super(key)
  }
}

/** Who asks, from where and in which language. */
export type Caller = {
  appCode: string
  language: Language
  userAgent: ParsedUserAgent
  ip: string
  /** the address the caller reached the clinic at */
  origin: string
}

type QueryOf<Operation> = Operation extends {parameters: {query?: infer Query}}
  ? NonNullable<Query>
  : never
type BodyOf<Operation> = Operation extends {
  requestBody: {content: {'application/json': infer Body}}
}
  ? Body
  : undefined
type AnswerOf<Operation> = Operation extends {
  responses: {200: {content: {'application/json': infer Data}}}
}
  ? Data
  : never

type Request<Operation> = {
  query: QueryOf<Operation>
  body: BodyOf<Operation>
  caller: Caller
}
/** Answers that nobody reads are typed `unknown`; their handlers return nothing. */
type Handler<Operation, Access> =
  unknown extends AnswerOf<Operation>
    ? (request: Request<Operation> & Access) => void
    : (request: Request<Operation> & Access) => AnswerOf<Operation> | Promise<AnswerOf<Operation>>

type AddRoute<Access> = <Method extends HttpMethod, Path extends PathsWithMethod<paths, Method>>(
  method: Method,
  path: Path,
  handler: Handler<paths[Path][Method & keyof paths[Path]], Access>,
) => void

/**
 * Adds operations of `paths` to the clinic server, by who may call them:
 * - `open`: anybody; a token isn't even looked at, so an outdated one does no harm
 * - `guest`: guests too, but a patient's own marks are in the answer
 * - `patient`: signed-in patients only
 * - `session`: whoever holds a token, also one of a sign-in that isn't finished
 */
export type Routes = {
  app: Hono
  open: AddRoute<object>
  guest: AddRoute<{account?: Account}>
  patient: AddRoute<{account: Account; session: Session}>
  session: AddRoute<{session: Session}>
}

export function createRoutes(clinic: Clinic): Routes {
  const app = new Hono()

  const adder =
    <Access>(access: (c: Context) => Access): AddRoute<Access> =>
    (method, path, handler) => {
      app.on(method.toUpperCase(), path, async c => {
        const granted = access(c)
        const body = method === 'get' ? undefined : await c.req.json().catch(() => ({}))
        const request = {...granted, query: readQuery(c), body, caller: readCaller(c)}
        const answer = await (handler as (request: unknown) => unknown)(request)
        // A plain text where nobody reads the answer, as clinic servers do.
        return answer === undefined ? c.text('OK') : c.json(answer as object)
      })
    }

  return {
    app,
    open: adder(() => ({})),
    guest: adder(c => {
      const session = bearer(c) ? findSession(clinic, c) : undefined
      return {account: session?.opens === 'everything' ? session.account : undefined}
    }),
    patient: adder(c => {
      const session = patientSession(clinic, c)
      return {session, account: session.account}
    }),
    session: adder(c => ({session: findSession(clinic, c)})),
  }
}

/** The error body that every failed request ends with. */
export function answerFailure(error: unknown, c: Context) {
  const language = readLanguage(c)
  if (error instanceof Refusal) {
    const {status, code, key} = error
    return c.json({status, code, message: say(key, language)}, status)
  }
  console.error(error)
  return c.json({status: 500, message: say('failure', language)}, 500)
}

function findSession(clinic: Clinic, c: Context, token = bearer(c)): Session {
  const session = clinic.sessions.find(({authToken}) => authToken === token)
  if (!session || session.expiresAt < Date.now()) throw new Refusal(401, 'signIn')
  // 403, not 401: after a 401 a client would refresh or end a session that is fine elsewhere.
  const appCode = readAppCode(c)
  if (appCode && appCode !== session.appCode) throw new Refusal(403, 'otherClinic')
  return session
}

/** The session of a token that opens patient data. */
export function patientSession(clinic: Clinic, c: Context, token = bearer(c)): Session {
  const session = findSession(clinic, c, token)
  if (session.opens !== 'everything') throw new Refusal(403, 'signInUnfinished')
  return session
}

const bearer = (c: Context) => c.req.header('authorization')?.replace(/^Bearer /, '')

const readLanguage = (c: Context) => toLanguage(c.req.header('lang-code'))

/** Files are asked for by address alone, which carries the app code as a parameter. */
const readAppCode = (c: Context) => c.req.header('app-code') ?? c.req.query('appCode') ?? ''

function readCaller(c: Context): Caller {
  const {origin} = new URL(c.req.url)
  return {
    appCode: readAppCode(c),
    language: readLanguage(c),
    userAgent: parseUserAgent(c.req.header('user-agent')),
    ip: getConnInfo(c).remote.address ?? '',
    origin,
  }
}

export function parseUserAgent(text?: string): ParsedUserAgent {
  const {device, os, browser} = new UAParser(text).getResult()
  return {device, os, browser}
}

/** Parameters that are numbers; the others stay text even when they are all digits. */
const NUMBERS = new Set(
  `startIndex count pageIndex pageSize id clinicId doctorId specializationId visitKindId plSubjId
  plExamId page specificRecordId recordTypeIdFilter directionId patientDirectionId agreementType
  brandId visitId letterFilter`.split(/\s+/),
)

function readQuery(c: Context) {
  const entries = Object.entries(c.req.query()).map(([name, text]) => {
    if (NUMBERS.has(name)) return [name, Number(text)]
    return [name, text === 'true' ? true : text === 'false' ? false : text]
  })
  return Object.fromEntries(entries)
}

/** One page of a list that is read by `startIndex` and `count`. */
export const page = <Item>(items: Item[], {startIndex = 0, count = 20}) =>
  items.slice(startIndex, startIndex + count)

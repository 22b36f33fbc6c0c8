/**
 * The mock server: stands for the clinic's, with made-up patients and doctors. It
 * behaves like a clinic: a booking takes the time and appears among the visits, tokens expire, a
 * wrong code is refused. Everything lives in memory and is made anew, relative to now, at each start.
 *
 * `npm start` runs it with the built app; `npx tsx server/index.ts` runs it alone. PORT is 4080
 * unless set. Only this machine gets in, since the desk shows what was typed: HOST=0.0.0.0 opens it to the
 * network. Logins are in `logins.ts`.
 *
 * | address | what is there |
 * | --- | --- |
 * | /demo | the app at phone size, and the desk beside it |
 * | / | the web app, when it has been built |
 * | /Ridoruzovove/CentralService | the clinic's API, typed by `src/api/schema.ts` |
 * | /chat | the chat server: socket, older messages, files; typed by `src/chat/wire.ts` |
 * | /desk | the desk: log of requests, delays, failures, scripted answers, switches |
 * | /portal, /pay, /agreement | pages that the app opens in a web view |
 * | /webview, /recaptcha/api.js | both captcha providers, under their own paths |
 * | /website | the clinic's website, which shows a sign-in QR code |
 *
 * In a browser such a page tells its holder where it is: {type: 'navigation', url}. A captcha page
 * sends its token as a plain text.
 *
 * The desk's calls, for tests (JSON; those without an answer give 204):
 *
 * - GET /desk/state, /desk/log, /desk/visits, /desk/letters; DELETE /desk/log; POST /desk/reset
 * - POST /desk/rules {path, query?, method?, times?, delay?, after?, status?, body?}; DELETE /desk/rules[/id]
 * - GET /desk/patients; PATCH /desk/patients/(id) {field: value}: as the clinic's reception would
 * - PATCH /desk/switches {refusesRefresh?, asksSecondFactor?, showsStory?, captchaPath?}
 * - POST /push {login?, title, body, data?}: a push message; it comes to the open page, and "/?push=ID"
 *   starts the app as a press on it would
 * - PATCH /desk/appInfo {field: value, or null to leave it out}; POST /desk/expireTokens
 *
 * - GET /desk/chat: chat rooms by key, a patient's once their app has opened the chat;
 *   POST /desk/chat/rooms/(key)/messages {text} or {kind: "photo", "pdf", "video", "notice"};
 *   DELETE .../messages/(id); POST .../typing, .../read, .../presence {isHere}, .../call {event, minutes?,
 *   trouble?}: begins, pauses, resumes or ends a video consultation, sets its time, and lets the video
 *   service fail (`chat/orderCall.ts` tells them)
 * - POST /desk/chat/rules {event, times?, delay?, way?, answer?, echo?} (`deskState.ts` tells them);
 *   DELETE /desk/chat/rules; POST /desk/chat/cut {milliseconds: how long nobody gets through}
 *
 * A rule's path may end in "*"; status 0 breaks the connection, body null answers with nothing. With
 * `after: true` the clinic does its work first, so that only its answer is late, lost or replaced.
 */
import type {Server as HttpServer} from 'node:http'
import type {AddressInfo} from 'node:net'
import path from 'node:path'
import {serve} from '@hono/node-server'
import {createApp} from './app'
import {openChatServer} from './chat/sockets'
import {keepSessions} from './keptSessions'
import {LOGINS, PASSWORD, VALID_CODE} from './logins'
import {openClinic} from './openClinic'

type Options = {port: number; webFolder?: string}

export async function startClinic({
  port,
  webFolder = path.join(__dirname, '../dist/web'),
}: Options) {
  const clinic = openClinic()
  if (process.env.KEPT_SESSIONS) keepSessions(clinic, process.env.KEPT_SESSIONS)
  const app = createApp(clinic, webFolder)
  const hostname = process.env.HOST || '127.0.0.1'
  const server = serve({fetch: app.fetch, port, hostname}) as HttpServer
  openChatServer(clinic, server)
  await new Promise((resolve, reject) => server.once('listening', resolve).once('error', reject))
  return {
    address: `http://localhost:${(server.address() as AddressInfo).port}`,
    close: () => {
      const closed = clinic.chatServer.close()
      server.closeAllConnections()
      return closed
    },
  }
}

function printWelcome(address: string) {
  const logins = Object.values(LOGINS).map(({login, note}) => `  ${login.padEnd(22)}${note}`)
  console.log(
    [
      `\nTry it    ${address}/demo  (the app at phone size, with the desk beside it)`,
      `The app   ${process.env.APP_ADDRESS ?? address}`,
      `The desk  ${address}/desk`,
      '',
      'Logins to try:',
      ...logins,
    ].join('\n'),
  )
  console.log(`\nPassword of all: ${PASSWORD}    Code of all: ${VALID_CODE}\n`)
}

if (require.main === module) {
  startClinic({port: Number(process.env.PORT ?? 4080)})
    .then(({address}) => printWelcome(address))
    .catch(error => {
      console.error(error.code === 'EADDRINUSE' ? `Port ${error.port} is taken: set PORT` : error)
      process.exit(1)
    })
}

import {existsSync} from 'node:fs'
import path from 'node:path'
import {serveStatic} from '@hono/node-server/serve-static'
import {Hono} from 'hono'
import {cors} from 'hono/cors'
import {addAgreementRoutes, createAgreementPages} from './agreements'
import {addAssignmentRoutes} from './assignments'
import {addAuthRoutes} from './auth'
import {createCaptchaPages} from './captcha'
import {createChatDesk} from './chat/desk'
import {createChatReads} from './chat/reads'
import {CHAT_PATH} from './chat/sockets'
import type {Clinic} from './clinic'
import {addClinicRoutes} from './clinics'
import {demoPage} from './demo'
import {createDesk, keepLog, stepIn} from './desk'
import {addDoctorRoutes} from './doctors'
import {createFormServer} from './forms'
import {addInvoiceRoutes, createPaymentPages} from './invoices'
import {addLetterRoutes, addOperatorRoutes} from './letters'
import {addMedicalCardRoutes} from './medicalCard'
import {addNewsRoutes} from './news'
import {addNotificationRoutes} from './notifications'
import {addOwnerRoutes} from './owners'
import {addPictureRoutes} from './pictures'
import {addPlanningRoutes} from './planning'
import {addPortalRoutes, createPortal} from './portal'
import {createPushService} from './push'
import {addRegistrationRoutes} from './registration'
import {API_PATH, answerFailure, createRoutes} from './routes'
import {addVisitRoutes} from './visits'
import {addTemporaryKeyRoutes, createWebsite} from './website'

export function createApp(clinic: Clinic, webFolder: string) {
  const app = new Hono()
  app.onError(answerFailure)

  const watched = [
    cors({
      origin: '*',
      allowHeaders: [
        'app-code',
        'lang-code',
        'authorization',
        'captcha-token',
        'content-type',
        'user-agent',
        'cache-control',
        'pragma',
      ],
      allowMethods: ['GET', 'POST', 'PUT', 'PATCH', 'DELETE'],
      maxAge: 600,
    }),
    keepLog(clinic),
    stepIn(clinic),
  ]
  for (const path of [API_PATH, CHAT_PATH]) app.use(`${path}/*`, ...watched)
  app.route(API_PATH, createApi(clinic))
  app.route(CHAT_PATH, createChatReads(clinic))
  app.route('/desk/chat', createChatDesk(clinic))
  app.route('/desk', createDesk(clinic))
  app.get('/demo', c => c.html(demoPage(process.env.APP_ADDRESS ?? '/')))
  app.route('/pay', createPaymentPages(clinic))
  app.route('/push', createPushService(clinic))
  app.route('/forms', createFormServer(clinic))
  app.route('/portal', createPortal(clinic))
  app.route('/website', createWebsite(clinic))
  app.route('/', createCaptchaPages(clinic))
  app.route('/agreement', createAgreementPages())
  addWebApp(app, webFolder)
  return app
}

function createApi(clinic: Clinic) {
  const routes = createRoutes(clinic)
  routes.open('get', '/appInfo', ({caller}) => {
    const {chatServerAddress: path, ...appInfo} = clinic.appInfo
    return path ? {...appInfo, chatServerAddress: new URL(path, caller.origin).href} : appInfo
  })
  addAuthRoutes(clinic, routes)
  addRegistrationRoutes(clinic, routes)
  addAgreementRoutes(routes)
  addPortalRoutes(clinic, routes)
  addTemporaryKeyRoutes(clinic, routes)
  addOwnerRoutes(clinic, routes)
  addClinicRoutes(routes)
  addDoctorRoutes(clinic, routes)
  addPlanningRoutes(clinic, routes)
  addVisitRoutes(clinic, routes)
  addNotificationRoutes(routes)
  addInvoiceRoutes(clinic, routes)
  addMedicalCardRoutes(clinic, routes)
  addAssignmentRoutes(routes)
  addLetterRoutes(clinic, routes)
  addOperatorRoutes(clinic, routes)
  addNewsRoutes(clinic, routes)
  addPictureRoutes(clinic, routes)
  routes.app.all('*', c => c.json({status: 404, message: `No such operation: ${c.req.path}`}, 404))
  return routes.app
}

/** The built app. File names contain a hash of the content, so only the page itself mustn't be cached. */
function addWebApp(app: Hono, webFolder: string) {
  if (!existsSync(path.join(webFolder, 'index.html'))) {
    app.get('/', c =>
      c.html(
        '<p>The web app isn’t built yet: <code>npm start</code>. <a href="/desk">Desk</a></p>',
      ),
    )
    return
  }
  const indexPage = serveStatic({
    root: webFolder,
    path: 'index.html',
    onFound: (_path, c) => c.header('cache-control', 'no-cache'),
  })
  app.use('/_expo/*', async (c, next) => {
    await next()
    if (c.res.ok) c.header('cache-control', 'public, max-age=31536000, immutable')
  })
  app.get('/', indexPage)
  app.use('*', serveStatic({root: webFolder}))
  // An address without an extension is one of the app's own, for it has a single page.
  app.get('*', (c, next) => (/\.\w+$/.test(c.req.path) ? next() : indexPage(c, next)))
}

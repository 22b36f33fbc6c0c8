import {randomUUID} from 'node:crypto'
import {Hono} from 'hono'
import {cors} from 'hono/cors'
import {streamSSE} from 'hono/streaming'
import type {NotificationItem} from '@/api/schema'
import type {DeliveredMessage} from '@/platform/push.types'
import {findAccount} from './auth'
import type {Clinic} from './clinic'
import {noticeListeners} from './notifications'
import {ownersOf} from './owners'
import type {Account} from './records'

type Delivery = (message: DeliveredMessage) => void

/**
 * Plays the push service for pages in a browser. Each holds a connection under the token that it has
 * told the clinic; what came while it held none can be opened by its id, as a press on it would.
 */
export function createPushService(clinic: Clinic) {
  const pages = new Map<string, Delivery>()
  const messages = new Map<string, DeliveredMessage>()

  const send = (account: Account, message: Omit<DeliveredMessage, 'id'>) => {
    const delivered = {...message, id: randomUUID()}
    messages.set(delivered.id, delivered)
    // A page has a session in each clinic that the patient has looked into.
    const ofAccount = clinic.sessions.filter(session => session.account === account)
    for (const token of new Set(ofAccount.map(({appInstanceId = ''}) => appInstanceId))) {
      pages.get(token)?.(delivered)
    }
    return delivered
  }

  noticeListeners.add((patient, notice) => {
    const account = clinic.accounts.find(account => ownersOf(account).includes(patient))
    if (account) send(account, toMessage(notice))
  })

  const service = new Hono()
  service.use('*', cors({origin: '*'}))
  service.get('/message/:id', c => {
    const message = messages.get(c.req.param('id'))
    return message ? c.json(message) : c.json({message: 'No such message'}, 404)
  })
  service.get('/:token', c =>
    streamSSE(c, async stream => {
      const token = c.req.param('token')
      const deliver: Delivery = message => stream.writeSSE({data: JSON.stringify(message)})
      pages.set(token, deliver)
      await new Promise<void>(resolve => stream.onAbort(resolve))
      if (pages.get(token) === deliver) pages.delete(token)
    }),
  )

  /** For the desk: anything may be sent to anybody. */
  service.post('/', async c => {
    const {login = '', title, body, data = {}} = await c.req.json()
    const account = login ? findAccount(clinic, login) : clinic.accounts[0]
    if (!account) return c.json({message: 'Nobody has this login'}, 404)
    return c.json(send(account, {title, body, data}))
  })
  return service
}

const toMessage = (notice: NotificationItem): Omit<DeliveredMessage, 'id'> => {
  const {id, type, subject, body, recordId, clinicId} = notice
  const texts = {
    messageType: type,
    vistuleMessageId: id,
    id,
    type,
    subject,
    body,
    recordId,
    clinicId,
    invoiceId: recordId,
  }
  const data = Object.fromEntries(
    Object.entries(texts)
      .filter(([, value]) => value !== undefined)
      .map(([key, value]) => [key, String(value)]),
  )
  return {title: subject, body, data}
}

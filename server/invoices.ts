/*
 * Keeps patients' invoices from creation to payment. The app asks for an invoice by visit until it
 * is ready, may hold it for a while, and fetches a link whose key is stored in clinic.payments.
 * The payment pages find the patient and invoice by that key alone, and paying marks the invoice
 * and its visit as paid. The routes and the pages work on the same objects in memory, so a payment
 * shows at once in lists, debt and later refusals.
 */
import {randomUUID} from 'node:crypto'
import {Hono} from 'hono'
import type {InvoiceDetails, InvoiceSummary, PaymentStatus} from '@/api/schema'
import type {Clinic} from './clinic'
import {nextId} from './ids'
import {notify} from './notifications'
import {ownerOf} from './owners'
import {htmlPage} from './pages'
import type {BookedVisit, Invoice, Patient} from './records'
import {page, Refusal, type Routes} from './routes'
import {toDay} from './time'
import {findVisit} from './visits'

/** How long the accounts department needs for an invoice. */
const CREATION_TIME = 2000

export function addInvoiceRoutes(clinic: Clinic, routes: Routes) {
  routes.patient('get', '/invoice/list', ({account, query}) => {
    const {paymentStatus = 'All', pageIndex = 0, pageSize = 10} = query
    // Filtered before paging, so that pages count matching invoices only. Pages start at 0:
    // pageIndex 2 with pageSize 10 begins at index 20.
    const invoices = ownerOf(account, query.mmkId).invoices.filter(isOfStatus[paymentStatus])
    return page(invoices, {startIndex: pageIndex * pageSize, count: pageSize}).map(toSummary)
  })

  routes.patient('get', '/invoice/byId', ({account, query}) =>
    toDetails(findInvoice(ownerOf(account, query.mmkId), query.invoiceId)),
  )

  // Counts invoices that can only be paid at the reception too, since Unpaid doesn't look at
  // canBePaid.
  routes.patient('get', '/invoice/debt', ({account, query}) =>
    ownerOf(account, query.mmkId)
      .invoices.filter(isOfStatus.Unpaid)
      .reduce((debt, invoice) => debt + sumOf(invoice), 0),
  )

  // Asked again and again until the invoice is there.
  routes.patient('post', '/invoice/createByVisit', ({account, body}) => {
    const patient = ownerOf(account, body.mmkId)
    const visit = findVisit([patient], body.planningId)
    if (visit.isPaid || visit.isCancelled) {
      return {status: 0, failureReason: 'Этот приём не нужно оплачивать'}
    }
    // Only the first request starts the clock. Asked at 0 ms, the invoice is still pending (status
    // 1) at 1500 ms and ready (status 3) from 2000 ms on.
    visit.invoiceAskedAt ??= Date.now()
    if (Date.now() - visit.invoiceAskedAt < CREATION_TIME) return {status: 1}
    // Looks for an existing invoice first, so that repeated requests for one visit don't create a
    // second.
    const invoice =
      patient.invoices.find(({visitId}) => visitId === visit.id) ?? createInvoice(patient, visit)
    return {status: 3, invoices: [{invoiceId: invoice.id, priceToPay: sumOf(invoice)}]}
  })

  routes.patient('post', '/invoice/block', ({account, body}) => {
    const invoice = findInvoice(ownerOf(account, body.mmkId), body.fmInvoiceId)
    if (invoice.isPaid) throw new Refusal(409, 'paid')
    // Somebody else pays it right now, or has closed the app while paying.
    if ((invoice.blockedUntil ?? 0) > Date.now()) throw new Refusal(409, 'invoiceHeld')
    // A new key for each hold: once a later hold has begun, the key of a lapsed one no longer
    // releases the invoice.
    invoice.blockKey = randomUUID()
    // The duration comes in seconds: 60 holds the invoice for 60 000 ms. The hold then lapses by
    // itself, as it is compared with the current time.
    invoice.blockedUntil = Date.now() + body.blockingDuration * 1000
    return {blockKey: invoice.blockKey}
  })
  routes.patient('post', '/invoice/unblock', ({account, body}) => {
    const invoice = findInvoice(ownerOf(account, body.mmkId), body.fmInvoiceId)
    // A key that doesn't match changes nothing and raises no error.
    if (invoice.blockKey === body.blockKey) invoice.blockedUntil = undefined
  })

  routes.patient('get', '/invoice/payInfo', ({account, query, caller}) => {
    const patient = ownerOf(account, query.mmkId)
    const invoice = findInvoice(patient, query.invoiceId)
    if (invoice.isPaid) throw new Refusal(409, 'paid')
    if (!invoice.canBePaid) throw new Refusal(403, 'payAtReception')
    // The key is made once per invoice, so asking again gives the same link and earlier links keep
    // working.
    invoice.paymentKey ??= randomUUID()
    clinic.payments.set(invoice.paymentKey, {patient, invoice})
    return {payLink: `${caller.origin}/pay/${invoice.paymentKey}`}
  })
}

/** The bank's page, which needs no sign-in: whoever has the link may pay. */
export function createPaymentPages(clinic: Clinic) {
  const pay = new Hono()

  // This page and /fail must be registered before /:key, which would otherwise take their names
  // for payment keys.
  pay.get('/success', c =>
    c.html(htmlPage('Оплата прошла', '<p>Спасибо! Можно вернуться в приложение.</p>')),
  )
  pay.get('/fail', c => c.html(htmlPage('Оплата не прошла', '<p>Деньги не списаны.</p>')))

  pay.get('/:key', c => {
    const payment = clinic.payments.get(c.req.param('key'))
    if (!payment || payment.invoice.isPaid) return c.redirect('/pay/fail')
    const {number} = payment.invoice
    const sum = sumOf(payment.invoice).toLocaleString('ru')
    return c.html(
      htmlPage(
        `Счёт № ${number}`,
        `<p>К оплате ${sum} ₽</p>
        <form method="post"><button type="submit">Оплатить картой</button></form>
        <a class="button plain" href="/pay/fail">Отказаться</a>
        <small>Учебный банк: деньги не нужны</small>`,
      ),
    )
  })

  pay.post('/:key', c => {
    const payment = clinic.payments.get(c.req.param('key'))
    // Checked again although the page was shown: the invoice may have been paid from another tab
    // since, and must not be settled or announced twice.
    if (!payment || payment.invoice.isPaid) return c.redirect('/pay/fail')
    settle(payment)
    return c.redirect('/pay/success')
  })
  return pay
}

function settle({patient, invoice}: {patient: Patient; invoice: Invoice}) {
  invoice.isPaid = true
  // The visit is marked as well, because /invoice/createByVisit refuses by the visit's own flag.
  // An invoice without a matching visit is still settled.
  const visit = patient.visits.find(({id}) => id === invoice.visitId)
  if (visit) visit.isPaid = true
  notify(patient, {
    type: 'InvoicePaid',
    subject: 'Счёт оплачен',
    body: `Счёт № ${invoice.number} на ${sumOf(invoice)} ₽ оплачен. Спасибо!`,
    recordId: invoice.id,
    clinicId: invoice.clinicId,
  })
}

function createInvoice(patient: Patient, {id, schedule, kind}: BookedVisit) {
  const invoice: Invoice = {
    id: nextId(),
    clinicId: schedule.doctor.clinicId,
    date: new Date(),
    number: String(nextId()),
    isPaid: false,
    canBePaid: true,
    visitId: id,
    servs: [{billDetPayId: nextId(), servInfo: kind.name, price: kind.price, count: 1}],
  }
  // New invoices go to the front, which puts them on the first page of the list.
  patient.invoices.unshift(invoice)
  notify(patient, {
    type: 'NewInvoice',
    subject: 'Новый счёт',
    body: `Выставлен счёт № ${invoice.number} на ${sumOf(invoice)} ₽.`,
    recordId: invoice.id,
    clinicId: invoice.clinicId,
  })
  return invoice
}

function findInvoice({invoices}: Patient, id: string | number): Invoice {
  // The id may come as text or as a number, hence the conversion. Only this patient's invoices are
  // searched, so somebody else's id counts as not found.
  const invoice = invoices.find(invoice => invoice.id === Number(id))
  if (!invoice) throw new Refusal(404, 'notFound')
  return invoice
}

const isOfStatus: Record<PaymentStatus, (invoice: Invoice) => boolean> = {
  All: () => true,
  Paid: ({isPaid}) => isPaid,
  Unpaid: ({isPaid}) => !isPaid,
  CanBePaid: ({isPaid, canBePaid}) => !isPaid && canBePaid,
}

/**
 * Cancelled services and those without a price add nothing: 1500, a cancelled 700 and an unpriced
 * one make 1500.
 */
const sumOf = ({servs}: Invoice) =>
  servs.reduce((sum, {price = 0, servCancelled}) => sum + (servCancelled ? 0 : price), 0)

const toSummary = (invoice: Invoice): InvoiceSummary => {
  const {id, clinicId, number, date, isPaid, canBePaid} = invoice
  return {id, clinicId, number, date: toDay(date), sum: sumOf(invoice), isPaid, canBePaid}
}

const toDetails = (invoice: Invoice): InvoiceDetails => {
  const {id, clinicId, ...summary} = toSummary(invoice)
  // Explained only when the invoice is unpaid and can't be paid online, the case in which
  // /invoice/payInfo answers 403.
  const paymentStatusInfo =
    invoice.isPaid || invoice.canBePaid
      ? undefined
      : 'Этот счёт можно оплатить только в регистратуре.'
  return {...summary, paymentStatusInfo, servs: invoice.servs}
}

import {readAnswer} from './answer'
import {fetchClient} from './client'
import {isCancelled} from './errors'
import {invalidate} from './queryClient'
import {QueryKeys} from './queryKeys'
import type {OwnerQuery} from './schema'
import {getTokens} from './stages/commonHeaders'

interface PayableInvoice extends OwnerQuery {
  invoiceId: number
  clinicId?: number
}

/** The unit is the server's. */
const BLOCKING_DURATION = 600

/**
 * Holds an invoice while it is paid, so that nobody else pays it at the same time. Without a hold the
 * payment goes on. Each hold is released once: by `release`, which first waits for the hold
 * when the server hasn't confirmed it yet.
 */
export function beginPayment({invoiceId, clinicId, mmkId}: PayableInvoice) {
  const invoice = {fmInvoiceId: invoiceId, clinicId, mmkId}
  const {authToken} = getTokens()
  const blocking = readAnswer(
    fetchClient.POST('/invoice/block', {
      body: {...invoice, blockingDuration: BLOCKING_DURATION},
    }),
  ).then(
    block => block?.blockKey || undefined,
    failure => {
      // A patient who has closed the captcha would see it again at once, for the payment page.
      if (isCancelled(failure)) throw failure
      return undefined
    },
  )

  let isReleased = false
  const readPayLink = async () => {
    const blockKey = await blocking
    // Nobody waits for the page any more, and asking for it may begin a payment.
    if (isReleased) return undefined
    const query = {invoiceId: String(invoiceId), clinicId, mmkId, blockKey}
    const info = await readAnswer(fetchClient.GET('/invoice/payInfo', {params: {query}}))
    return info?.payLink
  }

  const refresh = () => invalidate(QueryKeys.invoices, QueryKeys.appointments)

  const release = async () => {
    isReleased = true
    // Most clinics don't tell the app that an invoice was paid.
    refresh()
    const blockKey = await blocking.catch(() => undefined)
    if (!blockKey) return
    await fetchClient
      .POST('/invoice/unblock', {
        body: {...invoice, blockKey},
        // After a sign-out there is no session any more, so its token is kept here.
        headers: {authorization: `Bearer ${authToken}`},
      })
      // A hold that can't be released ends by itself.
      .catch(() => {})
    // While the invoice was held, the clinic may have said that it can't be paid.
    refresh()
  }

  return {readPayLink, release}
}

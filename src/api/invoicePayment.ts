import {readAnswer} from './answer'
import {fetchClient} from './client'
import {invalidate} from './queryClient'
import {QueryKeys} from './queryKeys'
import type {OwnerQuery} from './schema'

interface PayableInvoice extends OwnerQuery {
  invoiceId: number
  clinicId?: number
}

/** The unit is the server's. */
const BLOCKING_DURATION = 600

/**
 * Holds an invoice while it is paid, so that nobody else pays it at the same time. Without a hold the
 * payment goes on. Whatever happens, each hold is released once: by `release`, or as soon as the
 * server tells of it when the patient has left by then.
 */
export function beginPayment({invoiceId, clinicId, mmkId}: PayableInvoice) {
  const invoice = {fmInvoiceId: invoiceId, clinicId, mmkId}
  const blocking = readAnswer(
    fetchClient.POST('/invoice/block', {
      body: {...invoice, blockingDuration: BLOCKING_DURATION},
    }),
  ).then(
    block => block?.blockKey || undefined,
    () => undefined,
  )

  const readPayLink = async () => {
    const blockKey = await blocking
    const query = {invoiceId: String(invoiceId), clinicId, mmkId, blockKey}
    const info = await readAnswer(fetchClient.GET('/invoice/payInfo', {params: {query}}))
    return info?.payLink
  }

  const release = async () => {
    const blockKey = await blocking
    if (blockKey) {
      // A hold that can't be released ends by itself.
      await fetchClient.POST('/invoice/unblock', {body: {...invoice, blockKey}}).catch(() => {})
    }
    // Most clinics don't tell the app that an invoice was paid.
    invalidate(QueryKeys.invoices, QueryKeys.appointments, QueryKeys.appointmentDetail)
  }

  return {readPayLink, release}
}

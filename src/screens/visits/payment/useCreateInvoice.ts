import {useEffect, useRef, useState} from 'react'
import {$api, invalidate, isCancelled, QueryKeys, useChosenOwner, useGetErrorMessage} from '@/api'
import type {CreatedInvoice} from '@/api/schema'
import {useTranslation} from '@/i18n'
import {useNavigation} from '@/scenes'
import {showAlert} from '@/utils/showAlert'

const FIRST_WAIT = 1000
const NEXT_WAIT = 3000
const ATTEMPTS = 6
/** Time for the waiting sheet to slide away. */
const SHEET_WAIT = 500

const FAILED = 0
const READY = 3

const wait = (time: number) => new Promise(resolve => setTimeout(resolve, time))

const isPayable = ({invoiceId, priceToPay}: CreatedInvoice) => !!invoiceId && (priceToPay ?? 0) > 0

/** Belongs to one press of the pay button. A later press has its own. */
interface Run {
  /** No more requests are made. Invoices that are ready by then are still shown. */
  isCancelled: boolean
  /** The visit is no longer on the screen. */
  isLeft: boolean
}

/** Has the clinic write a visit's invoices, waits for them and opens them. */
export function useCreateInvoice(visitId: number, clinicId?: number) {
  const {t} = useTranslation()
  const {getErrorMessage} = useGetErrorMessage()
  const navigation = useNavigation()
  const owner = useChosenOwner().data
  const request = $api.useMutation('post', '/invoice/createByVisit')
  const [isWaiting, setIsWaiting] = useState(false)
  const current = useRef<Run>(undefined)

  /** Nothing when the run was cancelled before the invoices were there. */
  const awaitInvoices = async (run: Run) => {
    for (let attempt = 0; attempt < ATTEMPTS; attempt++) {
      await wait(attempt ? NEXT_WAIT : FIRST_WAIT)
      if (run.isCancelled) return undefined
      const {status, failureReason, invoices} = await request.mutateAsync({
        body: {
          planningId: visitId,
          paymentMode: 'ТелемедКрКарта',
          mmkId: owner?.number || undefined,
          clinicId,
        },
      })
      if (status === FAILED) throw new Error(failureReason || 'Unknown error')
      const payable = invoices?.filter(isPayable) ?? []
      if (status === READY && payable.length > 0) return payable
    }
    await wait(NEXT_WAIT)
    throw new Error(t('InvoiceCreate.errors.timeout'))
  }

  const openInvoices = async (run: Run) => {
    const invoices = await awaitInvoices(run)
    if (!invoices) return
    invalidate(QueryKeys.invoices)
    if (current.current === run) setIsWaiting(false)
    await wait(SHEET_WAIT)
    // A later press asks for the same invoices and will open them.
    if (run.isLeft || current.current !== run) return
    const [invoice] = invoices
    navigation.push('Invoices', {
      paymentStatus: 'Unpaid',
      invoice:
        invoices.length === 1 && invoice?.invoiceId ? {id: invoice.invoiceId, clinicId} : null,
    })
  }

  const tellFailure = (run: Run, error: unknown) => {
    if (run.isCancelled) return
    setIsWaiting(false)
    // The patient has closed the captcha, and needs no message.
    if (isCancelled(error)) return
    showAlert(t('errors.error'), getErrorMessage(error) ?? 'Unknown error')
  }

  const createInvoice = async () => {
    if (current.current && !current.current.isCancelled) return
    const run: Run = {isCancelled: false, isLeft: false}
    current.current = run
    setIsWaiting(true)
    try {
      await openInvoices(run)
    } catch (error) {
      tellFailure(run, error)
    }
    run.isCancelled = true
  }

  const cancel = () => {
    if (current.current) current.current.isCancelled = true
    setIsWaiting(false)
  }
  useEffect(
    () => () => {
      if (current.current) Object.assign(current.current, {isCancelled: true, isLeft: true})
    },
    [],
  )

  return {isWaiting, createInvoice, cancel}
}

import {useEffect, useState} from 'react'
import {beginPayment, useChosenOwner} from '@/api'
import brandConfig from '@/config/brandConfig'
import {isWebAddress} from '@/utils/validators'

interface PaymentPage {
  address?: string
  error?: unknown
}

/** Where an invoice is paid. The page is read once: another link would begin the payment anew. */
export function usePaymentPage(invoiceId?: number, clinicId?: number) {
  // From a scene that opens over this page another person can be chosen. The invoice stays the first one's.
  const [payer, setPayer] = useState<string>()
  const owner = useChosenOwner(payer)
  if (payer === undefined && owner.data) setPayer(owner.data.number)
  const mmkId = owner.data?.number || undefined
  const clinic = clinicId ?? owner.data?.clinicIds[0]
  const ownPage = brandConfig.custom_payment_web_props?.url
  const canBegin = !!invoiceId && !!owner.data && clinic !== undefined
  const [page, setPage] = useState<PaymentPage>()

  useEffect(() => {
    if (!canBegin) return
    let isLeft = false
    const show = (next: PaymentPage) => {
      if (!isLeft) setPage(next)
    }
    const payment = beginPayment({invoiceId, clinicId: clinic, mmkId})
    payment.readPayLink().then(
      address => show({address}),
      error => show({error}),
    )
    return () => {
      isLeft = true
      setPage(undefined)
      payment.release()
    }
  }, [canBegin, invoiceId, clinic, mmkId])

  if (ownPage) return {address: ownPage, isLoading: !!invoiceId && canBegin && !page}
  const address = page?.address
  return {
    address: address && isWebAddress(address) ? address : undefined,
    error: page?.error ?? owner.error,
    // Without a clinic there is nobody to ask, and nothing to wait for.
    isLoading: canBegin ? !page : owner.isFetching,
  }
}

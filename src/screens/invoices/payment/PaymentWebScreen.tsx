/*
 * Shows the page on which an invoice is paid and watches the addresses it reaches until one
 * matches the brand's success or fail rule. Success replaces this screen with the result; failure,
 * the header's arrow and the Back button all set one leaving state. That state first takes the web
 * page away, and a timer then leaves the screen.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {useGetErrorMessage} from '@/api'
import {BackArrow, Loader, WebPage} from '@/components'
import brandConfig from '@/config/brandConfig'
import {useBackHandler} from '@/hooks'
import {useTranslation} from '@/i18n'
import {useIsFocused, useNavigation, useRoute} from '@/scenes'
import {NetworkRequestError} from '@/screens/common'
import {matchesRule} from './acquiringRules'
import {usePaymentPage} from './usePaymentPage'

/** The web page is removed before the screen slides away: a phone may crash if it goes during the slide. */
const PAGE_REMOVAL = 100

/** Pays an invoice on the clinic's payment page. */
export function PaymentWebScreen() {
  const {t} = useTranslation()
  const {getErrorMessage} = useGetErrorMessage()
  const navigation = useNavigation()
  const {params} = useRoute<'PaymentWeb'>()
  const {invoiceId, clinicId} = 'invoiceId' in params ? params : {}
  const {address, error, isLoading} = usePaymentPage(invoiceId, clinicId)
  const {isLeaving, leave} = useLeaving()
  const isHandled = useRef(false)

  const follow = (reached: string) => {
    const {success, fail} = brandConfig.acquiring ?? {}
    // A ref takes effect at once, without a render, so an end that is reported twice is followed
    // once.
    if (isHandled.current) return
    if (matchesRule(reached, success)) {
      isHandled.current = true
      navigation.replace('PostPayment', {success: true})
    } else if (matchesRule(reached, fail)) {
      isHandled.current = true
      leave()
    }
  }

  // Checked before the address, because a brand's own page has its address while the payment is
  // still being prepared.
  if (isLoading) return <Loader fill />
  if (!address) {
    return <NetworkRequestError error={getErrorMessage(error) ?? t('errors.tryLaterHint')} />
  }
  if (isLeaving) return null
  return <WebPage source={{address}} title={t('Invoices.paymentTitle')} onNavigate={follow} />
}

/** Leaves the screen: by the header's arrow, the phone's Back button, or after a payment that failed. */
function useLeaving() {
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const {trySetBackHandler, tryRemoveBackHandler} = useBackHandler()
  const [isLeaving, setIsLeaving] = useState(false)

  const leave = () => setIsLeaving(true)

  useEffect(() => {
    if (!isLeaving) return
    const timer = setTimeout(navigation.leave, PAGE_REMOVAL)
    // If the screen goes before the 100 ms are over, the timer must not leave whatever is shown by
    // then.
    return () => clearTimeout(timer)
  }, [navigation, isLeaving])

  useEffect(() => {
    navigation.setOptions({headerLeft: () => <BackArrow onPress={() => setIsLeaving(true)} />})
  }, [navigation])

  const followFocus = useEffectEvent(() => {
    // A scene opened over this one needs the Back button for itself.
    if (!isFocused) return tryRemoveBackHandler()
    trySetBackHandler(() => {
      leave()
      return true
    })
  })
  useEffect(followFocus, [isFocused])

  return {isLeaving, leave}
}

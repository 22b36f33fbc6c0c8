/*
 * Turns the route's params into the shared result page. getTitle picks the title, and visitInfo,
 * if present, brings the card for the calendar.
 */
import {visitSuccessSvg} from '@/assets/illustrations'
import {type TranslationKey, useTranslation} from '@/i18n'
import {useRoute, type VisitSuccessParams} from '@/scenes'
import {VisitOrReviewResult} from './VisitOrReviewResult'

/**
 * The guest's request is tested first, so it keeps its own title even when isPaid is set too.
 */
function getTitle({isGuestRequest, isPaid}: VisitSuccessParams): TranslationKey {
  if (isGuestRequest) return 'VisitSuccess.result.guestRequest'
  return isPaid ? 'VisitSuccess.result.withPayment' : 'VisitSuccess.result.default'
}

/** A visit was booked, or the clinic has been asked for one. */
export function VisitSuccessScreen() {
  const {t} = useTranslation()
  const {params} = useRoute<'VisitSuccess'>()
  return (
    <VisitOrReviewResult
      xmlImage={visitSuccessSvg}
      title={t(getTitle(params))}
      visitInfo={params.visitInfo}
    />
  )
}

/*
 * Tells that a promo code was applied, on the result screen of booking with its own title and
 * picture.
 */
import {promoCodeSvg} from '@/assets/illustrations/promoCode'
import {useTranslation} from '@/i18n'
import {VisitOrReviewResult} from '@/screens/booking'

export function PromocodeSuccessScreen() {
  const {t} = useTranslation()
  return <VisitOrReviewResult title={t('promoCodeApplied')} xmlImage={promoCodeSvg} />
}

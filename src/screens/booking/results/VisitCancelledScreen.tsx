/*
 * Shows the shared result page with the picture and title of a cancelled visit; as no visitInfo is
 * passed, there is no calendar card.
 */
import {visitCancelledSvg} from '@/assets/illustrations'
import {useTranslation} from '@/i18n'
import {VisitOrReviewResult} from './VisitOrReviewResult'

export function VisitCancelledScreen() {
  const {t} = useTranslation()
  return <VisitOrReviewResult xmlImage={visitCancelledSvg} title={t('consultationCanceled')} />
}

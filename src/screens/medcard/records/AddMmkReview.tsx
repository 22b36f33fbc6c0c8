import {StyleSheet, View} from 'react-native'
import {FlatButton, StarRatingPicker} from '@/components'
import {useTranslation} from '@/i18n'
import {AppText, rem} from '@/theme'

interface AddMmkReviewProps {
  isReviewed: boolean
  /** Opens the review, with the stars that were chosen here. */
  onRate: (rating?: number) => void
  /** The stars chosen so far. */
  rating?: number
  /** A button in place of the stars. */
  compact?: boolean
}

/** Asks to rate the visit behind a record, or says that this is done. */
export function AddMmkReview({isReviewed, onRate, rating = 0, compact = false}: AddMmkReviewProps) {
  const {t} = useTranslation()
  const question = t('MedCard.review.addReview')
  if (isReviewed) return <AppText type="caption">{t('MedCard.review.reviewed')}</AppText>
  if (compact) {
    return (
      <FlatButton isSmall style={styles.button} onPress={() => onRate()}>
        {t('MedCard.review.addReviewBtn')}
      </FlatButton>
    )
  }
  return (
    <View style={styles.block}>
      <AppText align="center">{question}</AppText>
      <StarRatingPicker label={question} value={rating} maxValue={5} onChange={onRate} />
    </View>
  )
}

const styles = StyleSheet.create({block: {gap: rem(12)}, button: {alignSelf: 'flex-end'}})

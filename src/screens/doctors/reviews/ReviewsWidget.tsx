/*
 * Previews a doctor's reviews as a strip of cards under a title that links to the full list. Below
 * the title stands one of four things: the strip, a text for no reviews, an error with a retry, or
 * a loader. Reviews that are loaded already stay in view even if a later request fails, because
 * the error is looked at only while there are none.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {useDoctorReviewsInfinite} from '@/api'
import type {DoctorInfo, DoctorReview} from '@/api/schema'
import {CardStrip, DataLoadingError, Loader} from '@/components'
import {useTranslation} from '@/i18n'
import {useNavigation} from '@/scenes'
import {AppText, rem, theme} from '@/theme'
import {SectionTitle} from '../page/SectionTitle'
import {ReviewItemView} from './ReviewItemView'

/** The latest reviews, and the way to all of them. */
export function ReviewsWidget({doctor: {id: doctorId, clinicId = 0}}: {doctor: DoctorInfo}) {
  const {t} = useTranslation()
  const navigation = useNavigation()
  const {data, error, refetch} = useDoctorReviewsInfinite({doctorId, clinicId}, {initialCount: 3})
  // Undefined means that nothing has been loaded, an empty array that the doctor has no reviews.
  // The branches below depend on that difference.
  const reviews = data?.pages.flatMap(page => page.reviews ?? [])

  return (
    <View>
      <View style={styles.inset}>
        <SectionTitle
          link={t('common.all')}
          onPressLink={() => navigation.navigate('DoctorReviews', {doctorId})}
        >
          {t('DoctorReviews.widgetTitle')}
        </SectionTitle>
      </View>
      {reviews?.length === 0 && (
        <AppText type="bodySecondary" style={styles.inset}>
          {t('DoctorReviews.empty')}
        </AppText>
      )}
      {!!reviews?.length && <ReviewStrip reviews={reviews} />}
      {!reviews && (error ? <DataLoadingError onRetry={refetch} /> : <Loader small />)}
    </View>
  )
}

const MAX_LENGTH = 200
/**
 * Used for the space between the cards and for the snap step, which must agree or the cards would
 * drift from the snap points.
 */
const GAP = rem(16)

/** One card after the other; the next one looks in at the edge. */
function ReviewStrip({reviews}: {reviews: DoctorReview[]}) {
  // On a window 400 wide a card takes 320, and the rest leaves room for the edge of the next.
  const cardWidth = useWindowDimensions().width * 0.8

  return (
    <CardStrip snapTo={cardWidth + GAP} contentContainerStyle={styles.strip}>
      {reviews.map(review => (
        <ReviewItemView key={review.id} item={review} style={[styles.card, {width: cardWidth}]}>
          {shorten(review.text)}
        </ReviewItemView>
      ))}
    </CardStrip>
  )
}

/**
 * A text of 200 characters stays whole, while one of 201 is cut to 200 and gets three dots.
 */
const shorten = (text = '') => (text.length > MAX_LENGTH ? `${text.slice(0, MAX_LENGTH)}...` : text)

const styles = StyleSheet.create({
  inset: {paddingHorizontal: theme.screenHSpace},
  strip: {gap: GAP, paddingHorizontal: theme.screenHSpace},
  card: {minHeight: rem(140)},
})

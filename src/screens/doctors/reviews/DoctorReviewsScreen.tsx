/*
 * Shows a doctor's rating summary above a paged list of reviews. The doctor is loaded first,
 * because the reviews query needs the clinic id from it, and the list is given the loading state,
 * error and retry of that first request too. Once the doctor is confirmed, a button for leaving a
 * review appears in the navigation header.
 */
import {useEffect} from 'react'
import {StyleSheet, View} from 'react-native'
import {useClinicDoctor, useDoctorReviewsInfinite} from '@/api'
import type {DoctorInfo, DoctorReview} from '@/api/schema'
import {BorderlessButton, ContentList, usePagedList} from '@/components'
import {useTranslation} from '@/i18n'
import {reach} from '@/primitives/reach'
import {useNavigation, useRoute} from '@/scenes'
import {rem, TavIcon, theme} from '@/theme'
import {DoctorPreviewView} from './DoctorPreviewView'
import {ReviewItemView} from './ReviewItemView'
import {ReviewsStatView} from './ReviewsStatView'

export function DoctorReviewsScreen() {
  const {doctorId} = useRoute<'DoctorReviews'>().params
  // The key mounts the content anew for another doctorId, so no state is carried over from the
  // doctor before.
  return <DoctorReviews key={doctorId} doctorId={doctorId} />
}

/** How patients rate a doctor, and all that they have written. */
function DoctorReviews({doctorId}: {doctorId: number}) {
  const {t} = useTranslation()
  const {item, isAnswered, isLoading, error, refetch} = useClinicDoctor({doctorId})
  // A doctor from another list may belong to another clinic, which has other reviews.
  const doctor = isAnswered ? item?.doctor : undefined
  useAddReviewButton(doctor)

  const reviews = useDoctorReviewsInfinite(
    {doctorId, clinicId: doctor?.clinicId ?? 0},
    {enabled: !!doctor},
  )
  // Stays undefined until a page has arrived, and the mapping below passes that on, so "not
  // loaded" remains distinct from "loaded but empty". A page without reviews counts as an empty
  // array.
  const pages = reviews.data?.pages
  const {items, listProps} = usePagedList(
    {...reviews, data: pages && {pages: pages.map(page => page.reviews ?? [])}},
    {isWaiting: isLoading, waitingError: error, onRetryWaiting: refetch},
  )
  // The summary is read from the first page alone. Before that page is there, or with a rating of
  // 0, the header shows just the doctor.
  const {rating, distribution = []} = pages?.[0] ?? {}

  return (
    <ContentList
      {...listProps}
      items={items}
      renderItem={renderReview}
      withSeparators={false}
      emptyListText={t('DoctorReviews.empty')}
      ListHeaderComponent={
        item && (
          <View style={styles.header}>
            <DoctorPreviewView doctor={item.doctor} />
            {!!rating && <ReviewsStatView rating={rating} distribution={distribution} />}
          </View>
        )
      }
      contentContainerStyle={styles.list}
    />
  )
}

/**
 * Defined outside the component, so the list gets the same function on each render.
 */
const renderReview = ({item}: {item: DoctorReview}) => <ReviewItemView item={item} />

function useAddReviewButton(doctor?: DoctorInfo) {
  const navigation = useNavigation()
  const {id, clinicId = 0} = doctor ?? {}

  // Depends on the two ids and not on the doctor object, so a refetched copy of the same doctor
  // doesn't set the header again. Without an id the button is taken away.
  useEffect(() => {
    navigation.setOptions({
      headerRight: id ? () => <AddReviewButton doctorId={id} clinicId={clinicId} /> : undefined,
    })
  }, [navigation, id, clinicId])
}

function AddReviewButton(review: {doctorId: number; clinicId: number}) {
  const {t} = useTranslation()
  const navigation = useNavigation()
  return (
    <BorderlessButton
      accessibilityLabel={t('common.leaveReview')}
      onPress={() => navigation.navigate('DoctorReviewAdd', review)}
      style={reach(rem(16))}
    >
      <TavIcon name="add" size={rem(16)} />
    </BorderlessButton>
  )
}

const styles = StyleSheet.create({
  list: {paddingHorizontal: theme.screenHSpace, paddingBottom: rem(16)},
  header: {marginBottom: rem(24)},
})

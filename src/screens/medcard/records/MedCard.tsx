/*
 * Shows the records of a medical card with search, filters and reviews, or what stands in for
 * them. MedCard holds the patient's choices and passes them to useRecords, whose answer picks the
 * branch: a skeleton or an error while the card isn't known, a page for a card without records, or
 * the list. The review state lives in MedCard too, above the list: a row opens the sheet, and the
 * sheet outlives the row.
 */
import type {ReactElement} from 'react'
import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {invalidate, QueryKeys, useUserInfo} from '@/api'
import type {MmkHeader} from '@/api/schema'
import {
  ContentList,
  ContentState,
  headerRightButtonStyle,
  headerRightContainerStyle,
  NotificationsIcon,
  RefreshControl,
  type RefreshControlProps,
} from '@/components'
import {useTranslation} from '@/i18n'
import {useNavigation, useRoute} from '@/scenes'
import {rem, theme} from '@/theme'
import {EmptyMedCard} from './EmptyMedCard'
import {groupByMonth} from './groupByMonth'
import {MedCardNotCreated} from './MedCardNotCreated'
import {MedCardSkeleton, RecordsSkeleton} from './MedCardSkeleton'
import {MmkItem} from './MmkItem'
import {ReviewSheet} from './ReviewSheet'
import {TopArea} from './TopArea'
import {type RecordChoices, useRecords} from './useRecords'
import {useReviewSheet} from './useReviewSheet'

/** The medical records of the chosen owner. */
export function MedCard() {
  const {params} = useRoute<'MedCard'>()
  const navigation = useNavigation()
  // The route's params count just for the first render: a record type that comes later, while the
  // screen is mounted, doesn't change the filter.
  const [choices, setChoices] = useState<RecordChoices>({
    search: '',
    recordTypeId: params?.activeRecordTypeId ?? 0,
    sortOrder: 'desc',
  })
  const records = useRecords(choices)
  const review = useReviewSheet()
  const {isCardKnown, cardError, hasRecords, items, listProps} = records

  useEffect(() => {
    navigation.setOptions({headerRight: Bell})
  }, [navigation])

  // Comes before the check for records, as an unknown card would otherwise look like one without
  // any.
  if (!isCardKnown) {
    if (!cardError) return <MedCardSkeleton />
    return <ContentState error={cardError} onRetry={records.retryCard} />
  }
  // One control for both branches below, so that a card without records can be refreshed as well.
  const refreshControl = (
    <RefreshControl refreshing={records.isRefreshing} onRefresh={records.refresh} />
  )
  // Not the same as an empty `items`: a search may find nothing in a card that has records. Then
  // the list is drawn with its empty text, and the search and filters stay to be changed.
  if (!hasRecords) return <CardWithoutRecords refreshControl={refreshControl} />
  // TopArea stands outside the keyed list, so it stays mounted while each typed letter gives the
  // list a new key. It tells just the changed choices, which are merged into the latest ones: a
  // new search keeps the sort order.
  return (
    <View style={styles.screen}>
      <TopArea
        choices={choices}
        onChange={change => setChoices(current => ({...current, ...change}))}
      />
      {listProps.isLoading && items.length === 0 ? (
        <RecordsSkeleton />
      ) : (
        <RecordsList
          // Each list begins at its top.
          key={JSON.stringify([choices, records.ownerNumber])}
          records={items}
          listProps={{...listProps, refreshControl}}
          review={review}
        />
      )}
      {/* Outside the list, which begins anew with another filter, and would lose a half-written review. */}
      <ReviewSheet key={records.ownerNumber} {...review.sheetProps} />
    </View>
  )
}

/**
 * Defined outside the component, so the header gets the same function each time and doesn't mount
 * the bell anew.
 */
const Bell = () => (
  <NotificationsIcon style={headerRightContainerStyle} buttonStyle={headerRightButtonStyle} />
)

interface RecordsListProps {
  records: MmkHeader[]
  listProps: ReturnType<typeof useRecords>['listProps']
  /**
   * Comes from the parent, because this list is mounted again with each change of the choices and
   * would lose it.
   */
  review: ReturnType<typeof useReviewSheet>
}

function RecordsList({records, listProps, review}: RecordsListProps) {
  const {t, locale} = useTranslation()
  const {isOffered, isReviewed, open} = review
  return (
    <ContentList
      {...listProps}
      sections={groupByMonth(records, locale)}
      renderItem={({item}) => (
        <View style={styles.row}>
          <MmkItem
            item={item}
            isReviewed={isReviewed(item)}
            onReview={isOffered ? open : undefined}
          />
        </View>
      )}
      withSeparators={false}
      emptyListText={t('MMK.noRecords')}
      onEndReachedThreshold={0.2}
    />
  )
}

/** Shows whether the card is empty or there is none, once the clinic has told. */
function CardWithoutRecords({refreshControl}: {refreshControl: ReactElement<RefreshControlProps>}) {
  // The order matters: loaded data decides between the two pages, then loading shows the skeleton,
  // and what is left is a failure. Its retry invalidates the profile, which is where the answer
  // comes from.
  const {isLoaded, isLoading, isMedCardCreated} = useUserInfo()
  if (isLoaded) {
    // Both pages take the same props, so the component itself can be chosen.
    const State = isMedCardCreated ? EmptyMedCard : MedCardNotCreated
    return <State refreshControl={refreshControl} />
  }
  if (isLoading) return <MedCardSkeleton />
  return <ContentState hasError onRetry={() => invalidate(QueryKeys.userProfile)} />
}

const styles = StyleSheet.create({
  screen: {flex: 1},
  row: {paddingHorizontal: theme.screenHSpace, paddingBottom: rem(12)},
})

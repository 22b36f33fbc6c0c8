/*
 * Draws grey shapes in the places of the medical card's content while it loads. The skeleton of
 * the whole tab adds a top part, with the owner, the search and the filters, to the skeleton of
 * the list. The list's part is exported alone as well, for when the real top part is already on
 * the screen and has to stay usable.
 */
import {StyleSheet, View} from 'react-native'
import {Row, Skeleton, useEventItemStyles} from '@/components'
import {borderRadius, rem, theme} from '@/theme'
import {ButtonGroupSkeleton} from '../ButtonGroup'

/** Stands in for the whole tab. */
export const MedCardSkeleton = () => (
  <View style={styles.screen}>
    <View style={styles.top}>
      <Row>
        <View style={styles.card}>
          <Skeleton width={rem(21)} height={rem(21)} />
          <Skeleton width={rem(80)} height={rem(20)} />
        </View>
        <Skeleton width={rem(20)} height={rem(20)} />
      </Row>
      <Skeleton width="100%" height={rem(35)} />
      <ButtonGroupSkeleton />
    </View>
    <RecordsSkeleton />
  </View>
)

/** Stands in for the list alone, under what the patient has typed and chosen. */
export const RecordsSkeleton = () => (
  <View style={styles.records}>
    <Skeleton width={rem(140)} height={rem(20)} style={styles.month} />
    {[1, 2, 3, 4].map(place => (
      <RecordSkeleton key={place} />
    ))}
  </View>
)

function RecordSkeleton() {
  // Takes the container, date and content styles from the shared event styles, so a change to
  // those reaches the skeleton too. Just the gap in the date and the place of the button are its
  // own.
  const {plain: event} = useEventItemStyles()
  return (
    <View style={[event.container, event.event]}>
      <View style={[event.dateContainer, styles.date]}>
        <Skeleton width={rem(28)} height={rem(24)} />
        <Skeleton width={rem(48)} height={rem(12)} />
      </View>
      <View style={event.indicatorContainer} />
      <View style={event.content}>
        <Skeleton width="75%" height={rem(20)} />
        <Skeleton width="55%" height={rem(14)} />
        <Skeleton width={rem(120)} height={rem(12)} />
        <Skeleton width={rem(70)} height={rem(12)} />
        <Skeleton
          width={rem(90)}
          height={rem(25)}
          borderRadius={borderRadius.medium}
          style={styles.action}
        />
      </View>
    </View>
  )
}

/**
 * Four rows may be taller than the screen. Nothing scrolls here, so what doesn't fit is cut off by
 * the hidden overflow and isn't drawn over what lies below.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, overflow: 'hidden'},
  top: {gap: rem(12), paddingHorizontal: theme.screenHSpace, paddingVertical: rem(12)},
  card: {flexDirection: 'row', alignItems: 'center', gap: rem(10)},
  records: {flex: 1, gap: rem(12), overflow: 'hidden', paddingHorizontal: theme.screenHSpace},
  month: {marginTop: rem(15), marginBottom: rem(3)},
  date: {gap: rem(6)},
  action: {alignSelf: 'flex-end'},
})

/*
 * Draws the summary of a doctor's ratings in two columns: the average with its stars and the
 * number of ratings on the left, a bar for each number of stars on the right. The total is summed
 * up once from the distribution and handed to the bars, so that the count on the left and the
 * bars' shares rest on the same number.
 */
import {View} from 'react-native'
import type {RatingDistributionEntry} from '@/api/schema'
import {useTranslation} from '@/i18n'
import {AppText, borderRadius, createStylesHook, fonts, rem, TavIcon, useTheme} from '@/theme'
import {formatRating, StarRatingView} from './StarRating'

interface ReviewsStatViewProps {
  /** The average of all. */
  rating: number
  /**
   * May lack an entry for some number of stars. The five rows are drawn regardless, and a missing
   * one counts as 0.
   */
  distribution: RatingDistributionEntry[]
}

/** How patients rate a doctor: the average, and how often each number of stars was given. */
export function ReviewsStatView({rating, distribution}: ReviewsStatViewProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  // An entry without a count adds 0, and an empty distribution gives 0, which the bars have to
  // cope with.
  const totalCount = distribution.reduce((total, {count = 0}) => total + count, 0)

  return (
    <View style={styles.stat}>
      <View style={styles.average}>
        <View style={styles.numbers}>
          <AppText hasLittleSpace style={styles.rating}>
            {formatRating(rating).replace('.', ',')}
          </AppText>
          <AppText hasLittleSpace style={styles.of}>
            {' / 5'}
          </AppText>
        </View>
        <StarRatingView rating={rating} maxRating={5} />
        <AppText type="bodySecondary" style={styles.count}>
          {t('DoctorReviews.ratingCount', {count: totalCount})}
        </AppText>
      </View>
      <View style={styles.graphs}>
        {[5, 4, 3, 2, 1].map(stars => (
          <StarRatingGraphView
            key={stars}
            rating={stars}
            count={distribution.find(entry => entry.rating === stars)?.count ?? 0}
            totalCount={totalCount}
          />
        ))}
      </View>
    </View>
  )
}

interface StarRatingGraphViewProps {
  /** Whole stars. */
  rating: number
  count: number
  totalCount: number
}

/**
 * The bar's width is the row's share of all ratings: 3 of 12 give "25%". With a total of 0 the &&
 * yields 0 before the division, so the width is "0%" and not "NaN%". The row is a single
 * accessible element, so a screen reader tells the stars and the count in one label instead of
 * going through five icons.
 */
function StarRatingGraphView({rating, count, totalCount}: StarRatingGraphViewProps) {
  const styles = useStyles()
  const {colors} = useTheme()
  const {t} = useTranslation()
  return (
    <View
      accessible
      accessibilityLabel={`${t('accessibility.rating', {value: rating, maxValue: 5})}: ${count}`}
      style={styles.graph}
    >
      {[1, 2, 3, 4, 5].map(star => (
        <TavIcon
          key={star}
          name={star <= rating ? 'star-filled' : 'star'}
          color={star <= rating ? colors.basedBlue : colors.lightGrey}
        />
      ))}
      <View style={styles.track}>
        <View style={[styles.bar, {width: `${totalCount && (count / totalCount) * 100}%`}]} />
      </View>
      <AppText type="caption" align="right" style={styles.graphCount}>
        {count}
      </AppText>
    </View>
  )
}

/**
 * The left column has a fixed width and the graphs take the rest. The least width of graphCount
 * keeps the tracks equally long as long as the counts fit into it.
 */
const useStyles = createStylesHook((colors, colorsLightTheme) => ({
  stat: {flexDirection: 'row'},
  average: {width: rem(120), justifyContent: 'space-between'},
  numbers: {flexDirection: 'row', alignItems: 'baseline'},
  rating: {fontSize: rem(24), lineHeight: rem(28), fontFamily: fonts.bold},
  of: {color: colorsLightTheme.lightGrey},
  count: {marginTop: rem(8)},
  graphs: {flex: 1},
  graph: {flexDirection: 'row', alignItems: 'center'},
  track: {
    flex: 1,
    height: rem(4),
    marginHorizontal: rem(12),
    borderRadius: borderRadius.round,
    backgroundColor: colors.extraLightGrey,
  },
  bar: {height: '100%', borderRadius: borderRadius.round, backgroundColor: colors.basedBlue},
  graphCount: {minWidth: rem(24)},
}))

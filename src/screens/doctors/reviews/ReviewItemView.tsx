/*
 * Draws one review as a card, with the stars and the date in a row and the text below. The list of
 * reviews shows the whole text, while the widget passes a shortened one as children.
 */
import type {ReactNode} from 'react'
import {type StyleProp, View, type ViewStyle} from 'react-native'
import type {DoctorReview} from '@/api/schema'
import {Row} from '@/components'
import {AppText, borderRadius, createStylesHook, rem} from '@/theme'
import {parseDate} from '@/utils/parseDate'
import {StarRatingView} from './StarRating'

interface ReviewItemViewProps {
  item: DoctorReview
  /** In place of the whole text. */
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

/**
 * Children replace the text but can't add one: a review without text shows none, whatever is
 * passed. The date stays blank if parseDate returns nothing.
 */
export function ReviewItemView({item, children, style}: ReviewItemViewProps) {
  const styles = useStyles()
  return (
    <View style={[styles.card, style]}>
      <Row>
        <StarRatingView rating={item.rating} maxRating={5} />
        <AppText type="caption">{parseDate(item.date)?.format('DD MMMM')}</AppText>
      </Row>
      {!!item.text && (
        <AppText type="bodySecondary" style={styles.text}>
          {children ?? item.text}
        </AppText>
      )}
    </View>
  )
}

const useStyles = createStylesHook(colors => ({
  card: {
    marginBottom: rem(8),
    padding: rem(16),
    borderRadius: borderRadius.card,
    backgroundColor: colors.extraLightBlue,
  },
  text: {marginTop: rem(8)},
}))

import {StyleSheet, View} from 'react-native'
import {useTranslation} from '@/i18n'
import {AppText, rem, TavIcon, useTheme} from '@/theme'

interface RatingProps {
  /** In stars, such as 4.35. */
  rating?: number | null
  maxRating: number
  color?: string
  /** Writes the rating beside the stars, unless there is none. */
  showRatingText?: boolean
}

/** Small stars, filled exactly as far as the rating goes. */
export function StarRatingView({rating, maxRating, color, showRatingText}: RatingProps) {
  const {colors} = useTheme()
  return (
    <StarRow
      fills={getStarFills(rating ?? 0, maxRating)}
      rating={rating ?? 0}
      size={rem(12)}
      color={color ?? colors.basedBlue}
      textColor={showRatingText ? colors.translucent : undefined}
    />
  )
}

/** Larger stars. An almost empty one never looks empty, and an almost full one never full. */
export function StarRating({rating, maxRating, color, showRatingText}: RatingProps) {
  const {colors} = useTheme()
  const starColor = color ?? colors.basedBlue
  return (
    <StarRow
      fills={getStarFills(rating ?? 0, maxRating).map(clampFill)}
      rating={rating ?? 0}
      size={rem(16)}
      color={starColor}
      textColor={showRatingText ? starColor : undefined}
    />
  )
}

/** How much of each star is filled, from 0 to 1. */
export const getStarFills = (rating: number, maxRating: number) =>
  Array.from({length: maxRating}, (_, place) => Math.min(Math.max(rating - place, 0), 1))

export const clampFill = (fill: number) =>
  fill > 0 && fill < 1 ? Math.min(Math.max(fill, 0.15), 0.85) : fill

/** With one digit at the most: 4.25 is told as "4.3", 5 as "5". */
export const formatRating = (rating: number) => String(Math.round(rating * 10) / 10)

interface StarRowProps {
  fills: number[]
  rating: number
  size: number
  color: string
  /** Without one the rating isn't written. */
  textColor?: string
}

function StarRow({fills, rating, size, color, textColor}: StarRowProps) {
  const {t} = useTranslation()
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={t('accessibility.rating', {
        value: formatRating(rating),
        maxValue: fills.length,
      })}
      style={styles.row}
    >
      {fills.map((fill, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a star has nothing but its place.
        <Star key={place} fill={fill} size={size} color={color} />
      ))}
      {textColor !== undefined && rating !== 0 && (
        <AppText type="bodySecondary" style={[styles.text, {color: textColor}]}>
          {formatRating(rating)}
        </AppText>
      )}
    </View>
  )
}

interface StarProps {
  fill: number
  size: number
  color: string
}

/** An outline, filled from the left. */
const Star = ({fill, size, color}: StarProps) => (
  <View style={{width: size}}>
    <TavIcon name="star" size={size} color={color} />
    {fill > 0 && (
      <View style={[styles.fill, {width: size * fill}]}>
        <TavIcon name="star-filled" size={size} color={color} style={{width: size}} />
      </View>
    )}
  </View>
)

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: rem(4)},
  text: {marginTop: rem(3)},
  fill: {position: 'absolute', top: 0, bottom: 0, left: 0, overflow: 'hidden'},
})

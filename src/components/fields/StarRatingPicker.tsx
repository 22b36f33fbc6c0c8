/*
 * Shows a rating as a row of stars and lets the patient choose another. It keeps no state: a press
 * hands the star's number to `onChange`, and the row looks different only after the owner passes
 * the new `value` back.
 */
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {useTranslation} from '@/i18n'
import {rem, TavIcon, useTheme} from '@/theme'
import {TouchableOpacity} from '../buttons/touchables'

export interface StarRatingPickerProps {
  /** What is rated, for a screen reader. */
  label: string
  /** How many stars are filled. */
  value: number
  maxValue: number
  onChange: (value: number) => void
  style?: StyleProp<ViewStyle>
}

export function StarRatingPicker({label, value, maxValue, onChange, style}: StarRatingPickerProps) {
  const {colors} = useTheme()
  const {t} = useTranslation()
  // Ratings begin at 1, so a `maxValue` of 5 gives [1, 2, 3, 4, 5] and no star stands for 0. With
  // a `value` of 3, stars 1 to 3 are filled, but only star 3 is reported as checked, as a radio
  // group has one choice.
  const stars = Array.from({length: maxValue}, (_, index) => index + 1)

  return (
    <View
      accessibilityRole="radiogroup"
      accessibilityLabel={label}
      style={[styles.row, style]}
      // A touch on the stars is none on the form or sheet around them.
      onStartShouldSetResponder={() => true}
      onTouchEnd={event => event.stopPropagation()}
    >
      {stars.map(star => (
        <TouchableOpacity
          key={star}
          accessibilityRole="radio"
          accessibilityState={{checked: star === value}}
          accessibilityLabel={t('accessibility.rating', {value: star, maxValue})}
          hitSlop={{top: rem(6), bottom: rem(6)}}
          onPress={() => onChange(star)}
        >
          <TavIcon
            name="star-filled"
            style={[styles.star, {color: star <= value ? colors.basedBlue : colors.extraLightGrey}]}
          />
          {/* A pale star alone can hardly be seen. */}
          <TavIcon name="star" style={[styles.star, styles.outline, {color: colors.basedBlue}]} />
        </TouchableOpacity>
      ))}
    </View>
  )
}

/**
 * The outline is taken out of the layout and shares the size and margins of `star`, so it lies
 * exactly over the filled star.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', justifyContent: 'center'},
  star: {fontSize: rem(32), marginHorizontal: rem(8)},
  outline: {position: 'absolute', top: 0, left: 0},
})

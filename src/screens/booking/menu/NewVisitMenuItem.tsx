/*
 * Draws one pressable row of the booking menu: a picture, a title and an arrow in a circle. The
 * caller gives the texts and decides what a press does, and the row keeps no state. Its
 * background, corners and shadow come from useMenuCardStyle, which the doctors' cards above the
 * menu use too.
 */
import {StyleSheet, View} from 'react-native'
import {makeArrowCircleWithCustomColor} from '@/assets/illustrations'
import {Drawing, TouchableOpacity} from '@/components'
import {AppText, rem, useTheme} from '@/theme'
import {useMenuCardStyle} from './useMenuCardStyle'

interface NewVisitMenuItemProps {
  title: string
  /** the drawing's SVG text */
  xml: string
  onPress: () => void
}

export function NewVisitMenuItem({title, xml, onPress}: NewVisitMenuItemProps) {
  const {colors, colorsLightTheme, isDark} = useTheme()
  // The colour is written into the arrow's SVG text, so it has to be chosen before the drawing is
  // made.
  const arrowColor = isDark ? colors.lightBlue : colorsLightTheme.extraLightBlue
  return (
    <TouchableOpacity onPress={onPress} style={[styles.card, useMenuCardStyle()]}>
      <View style={styles.picture}>
        <Drawing xml={xml} />
      </View>
      <AppText type="h4" hasLittleSpace style={styles.title}>
        {title}
      </AppText>
      <Drawing xml={makeArrowCircleWithCustomColor(arrowColor)} />
    </TouchableOpacity>
  )
}

/**
 * The title takes the width between the fixed picture and the arrow, so the arrows line up
 * whatever the title's length. With minHeight a card can still grow when the title wraps.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    // The longest word just fits on a small phone in large letters.
    gap: rem(12),
    minHeight: rem(91),
    paddingHorizontal: rem(16),
    paddingVertical: rem(8),
  },
  picture: {alignItems: 'center', width: rem(54)},
  title: {flex: 1},
})

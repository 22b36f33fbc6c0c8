/*
 * Draws the icon at the right end of a field, as a button if it has something to do and as mere
 * decoration otherwise. The glyph itself is hidden from screen readers, so a button is announced
 * by its accessibilityLabel alone.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons'
import type {ComponentType} from 'react'
import {type StyleProp, StyleSheet, type TextStyle, View} from 'react-native'
import {rem, useTheme} from '@/theme'
import {TouchableOpacity} from '../buttons/touchables'

/** An icon font: the one for controls unless told otherwise. */
export type IconComponent = ComponentType<{
  /**
   * Icon fonts differ in the names they accept. With never here a font with any set of names fits
   * the type, at the price of the cast where the icon is drawn.
   */
  name: never
  style?: StyleProp<TextStyle>
  'aria-hidden'?: boolean
}>

export interface FieldIconProps {
  name: string
  component?: IconComponent
  onPress?: () => void
  accessibilityLabel?: string
}

/** The icon at the right end of a field. */
export function FieldIcon({
  name,
  component: Icon = MaterialIcons as unknown as IconComponent,
  onPress,
  accessibilityLabel,
}: FieldIconProps) {
  const {colors} = useTheme()
  const icon = <Icon aria-hidden name={name as never} style={[styles.icon, {color: colors.grey}]} />
  // Touches pass through the decoration to the field beneath.
  if (!onPress) return <View style={[styles.area, styles.untouchable]}>{icon}</View>
  return (
    <TouchableOpacity
      onPress={onPress}
      accessibilityLabel={accessibilityLabel}
      hitSlop={{left: rem(7), right: rem(7)}}
      style={styles.area}
    >
      {icon}
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    paddingHorizontal: rem(7),
    paddingVertical: rem(16),
  },
  untouchable: {pointerEvents: 'none'},
  icon: {fontSize: rem(16), lineHeight: rem(16)},
})

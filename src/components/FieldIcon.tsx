/*
 * Draws an icon over the right end of a field, which acts as a button when `onPress` is given and
 * as mere decoration otherwise.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons'
import type {ComponentType} from 'react'
import {type StyleProp, StyleSheet, type TextStyle} from 'react-native'
import {rem, useTheme} from '@/theme'
import {TouchableOpacity} from './touchables'

/** An icon font: the one for controls unless told otherwise. */
export type IconComponent = ComponentType<{name: never; style?: StyleProp<TextStyle>}>

export interface FieldIconProps {
  /**
   * Must be a glyph of the font in `component`. The compiler can't check this, since the name is
   * cast to fit any font.
   */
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
  // Without `onPress` the area is neither pressable nor a stop for screen readers, so give an
  // `accessibilityLabel` along with the handler.
  return (
    <TouchableOpacity
      onPress={onPress}
      disabled={!onPress}
      accessible={!!onPress}
      accessibilityLabel={accessibilityLabel}
      style={styles.area}
    >
      <Icon name={name as never} style={[styles.icon, {color: colors.grey}]} />
    </TouchableOpacity>
  )
}

/**
 * The area is positioned absolutely and takes no room in the layout, so long text could run
 * beneath it unless the field leaves space. Its height is 16 + 16 + 16 = 48 units of `rem`,
 * padding included.
 */
const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    paddingHorizontal: rem(7),
    paddingVertical: rem(16),
  },
  icon: {fontSize: rem(16), lineHeight: rem(16)},
})

import type {ComponentProps} from 'react'
import {StyleSheet, Text} from 'react-native'
import {type IconName, iconGlyphs} from './iconGlyphs'
import {useTheme} from './ThemeProvider'

export type {IconName} from './iconGlyphs'

export interface TavIconProps extends Omit<ComponentProps<typeof Text>, 'children'> {
  name: IconName
  color?: string
  size?: number
}

/** A pictogram of the app's icon font. Colour and size in the style win. */
export function TavIcon({name, color, size = 12, style, ...textProps}: TavIconProps) {
  const {colors} = useTheme()
  const label = textProps.accessibilityLabel ?? textProps['aria-label']

  return (
    <Text
      // Without a name of its own a glyph is decoration, and a reader would read it as a letter.
      {...(label ? {role: 'img'} : {'aria-hidden': true})}
      allowFontScaling={false}
      {...textProps}
      style={[{color: color ?? colors.basedBlue, fontSize: size}, style, styles.glyph]}
    >
      {String.fromCodePoint(iconGlyphs[name])}
    </Text>
  )
}

const styles = StyleSheet.create({
  glyph: {fontFamily: 'icomoon', fontWeight: 'normal', fontStyle: 'normal'},
})

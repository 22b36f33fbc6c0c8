import {StyleSheet, View} from 'react-native'
import {Image} from '@/primitives/image'
import {rem, useTheme} from '@/theme'
import {GradientButton, type GradientButtonProps} from './GradientButton'

const blurBackground = require('@/assets/bitmaps/blurBackground.png')

export interface BottomButtonProps extends GradientButtonProps {
  /** Puts a nearly opaque strip behind the button. */
  overlay?: boolean
}

/** The main button at the lower edge of a screen, over its content. */
export function BottomButton({overlay = true, ...buttonProps}: BottomButtonProps) {
  const {isDark} = useTheme()
  return (
    <View style={styles.strip}>
      {overlay &&
        (isDark ? (
          <View style={[styles.backdrop, styles.darkBackdrop]} />
        ) : (
          <Image source={blurBackground} contentFit="fill" style={styles.backdrop} />
        ))}
      <GradientButton {...buttonProps} />
    </View>
  )
}

const styles = StyleSheet.create({
  strip: {position: 'absolute', right: 0, bottom: 0, left: 0, padding: rem(19)},
  backdrop: {...StyleSheet.absoluteFill, opacity: 0.94},
  darkBackdrop: {backgroundColor: '#000'},
})

/*
 * Puts a ClinicRow on a pressable card that suits the theme. In the light theme a shadow sets the
 * card off from the page, and in the dark theme a grey fill does so instead.
 */
import {View} from 'react-native'
import type {ClinicFilial} from '@/api/schema'
import {RectButton} from '@/components'
import {getShadow} from '@/primitives/shadow'
import {borderRadius, createStylesHook, rem, useTheme} from '@/theme'
import {ClinicRow} from '../ClinicRow'

export function ClinicCardRow({clinic, onPress}: {clinic: ClinicFilial; onPress: () => void}) {
  const styles = useStyles()
  const {isDark} = useTheme()
  return (
    <View style={[styles.card, !isDark && getShadow(2)]}>
      <RectButton onPress={onPress} style={styles.button}>
        <ClinicRow clinic={clinic} />
      </RectButton>
    </View>
  )
}

/**
 * The dark theme is recognised by comparing the palette objects themselves, not their values. The
 * button repeats the card's radius because the card does not clip what is inside it.
 */
const useStyles = createStylesHook((colors, _colorsLightTheme, colorsDarkTheme) => ({
  card: {
    borderRadius: borderRadius.card,
    backgroundColor: colors === colorsDarkTheme ? colors.extraLightGrey : colors.white,
  },
  button: {padding: rem(12), borderRadius: borderRadius.card},
}))

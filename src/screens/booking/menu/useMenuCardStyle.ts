import type {ViewStyle} from 'react-native'
import {getShadow} from '@/primitives/shadow'
import {borderRadius, useTheme} from '@/theme'

/** The cards of the menu lift off its background; in the dark a lighter ground does that. */
export function useMenuCardStyle(): ViewStyle {
  const {colors, isDark} = useTheme()
  return {
    borderRadius: borderRadius.card,
    backgroundColor: isDark ? colors.extraLightGrey : colors.white,
    ...(!isDark && getShadow(2)),
  }
}

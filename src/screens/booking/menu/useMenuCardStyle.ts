import type {ViewStyle} from 'react-native'
import {getShadow} from '@/primitives/shadow'
import {borderRadius, useTheme} from '@/theme'

/** The menu's cards stand out by a shadow, and in the dark theme by a lighter background. */
export function useMenuCardStyle(): ViewStyle {
  const {colors, isDark} = useTheme()
  return {
    borderRadius: borderRadius.card,
    backgroundColor: isDark ? colors.extraLightGrey : colors.white,
    ...(!isDark && getShadow(2)),
  }
}

import {useTheme} from '@/theme'

/** The colour of the pull-to-refresh spinner. */
export function useTintColor() {
  const {isDark, colors} = useTheme()
  return isDark ? colors.staticWhite : colors.lightGrey
}

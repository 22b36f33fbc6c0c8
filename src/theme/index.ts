export {AppText, type AppTextProps, type TextType, textStyles} from './AppText'
export {brandStyles} from './brandStyles'
export {getCardBackground} from './cardBackground'
export {withOpacity} from './colorMath'
export {useCommonStyles} from './commonStyles'
export {fonts} from './fonts'
export {loadFonts} from './loadFonts'
export {useNavigationStyles} from './navigationStyles'
export {borderRadius, defaultBorderRadius, rem, tabbarHeight, theme} from './scale'
export {createStylesHook, createStylesHookRaw, useStyles} from './stylesHooks'
export {type IconName, TavIcon, type TavIconProps} from './TavIcon'
export {
  type ColorScheme,
  type ThemeContextValue,
  type ThemeMode,
  ThemeProvider,
  useTheme,
  useThemedStyle,
} from './ThemeProvider'
export {MAX_LETTER_SCALE, useLetterScale} from './useLetterScale'
export {useSkeletonColors} from './useSkeletonColors'
export {useWordWidth} from './useWordWidth'

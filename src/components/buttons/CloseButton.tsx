import {useTranslation} from '@/i18n'
import {rem, TavIcon, useTheme} from '@/theme'
import {TouchableOpacity, type TouchableOpacityProps} from './touchables'

interface CloseButtonProps extends Pick<TouchableOpacityProps, 'onPress' | 'style'> {
  size: number
  /** It lies on a dark ground in both colour schemes. */
  isOnDark?: boolean
}

/** The cross of a window. */
export function CloseButton({size, isOnDark = false, ...buttonProps}: CloseButtonProps) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  return (
    <TouchableOpacity accessibilityLabel={t('common.close')} hitSlop={rem(16)} {...buttonProps}>
      <TavIcon name="close" size={size} color={isOnDark ? colors.staticWhite : colors.grey} />
    </TouchableOpacity>
  )
}

import {useTranslation} from '@/i18n'
import {reach} from '@/primitives/reach'
import {rem, TavIcon, useTheme} from '@/theme'
import {TouchableOpacity, type TouchableOpacityProps} from './touchables'

interface CloseButtonProps extends Pick<TouchableOpacityProps, 'onPress' | 'style'> {
  size: number
  /** The button lies on a dark background in both colour schemes. */
  isOnDark?: boolean
}

/** The cross of a window. */
export function CloseButton({size, isOnDark = false, style, ...buttonProps}: CloseButtonProps) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  return (
    <TouchableOpacity
      accessibilityLabel={t('common.close')}
      {...buttonProps}
      style={[reach(rem(16)), style]}
    >
      <TavIcon name="close" size={size} color={isOnDark ? colors.staticWhite : colors.grey} />
    </TouchableOpacity>
  )
}

/*
 * Draws the button with the portal's mark and a translated label; what a press does is up to the
 * caller.
 */
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native'
import {portalMarkSvg} from '@/assets/illustrations'
import {Drawing, TouchableOpacity} from '@/components'
import {appColors} from '@/config/colors'
import {useTranslation} from '@/i18n'
import {AppText, rem} from '@/theme'

interface GosuslugiButtonProps {
  onPress: () => void
  /**
   * Applied after the button's own style, so its values win where both set the same property.
   */
  style?: StyleProp<ViewStyle>
}

/** Signs in through the state-services portal. It wears the portal's own colours in both themes. */
export function GosuslugiButton({onPress, style}: GosuslugiButtonProps) {
  const {t} = useTranslation()
  return (
    <TouchableOpacity onPress={onPress} style={[styles.button, style]}>
      <Drawing xml={portalMarkSvg} width={rem(32)} height={rem(32)} />
      <AppText style={styles.label}>{t('SignInWithEmail.esiaButton')}</AppText>
    </TouchableOpacity>
  )
}

/**
 * Shared by the border and the label, which therefore change together.
 */
const PORTAL_BLUE = '#0D4CD3'

/**
 * The border stays one unit thick, while the gap, the padding and the corner radius go through
 * `rem`.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(16),
    paddingVertical: rem(8),
    borderWidth: 1,
    borderRadius: rem(8),
    borderColor: PORTAL_BLUE,
    backgroundColor: appColors.staticWhite,
  },
  label: {color: PORTAL_BLUE},
})

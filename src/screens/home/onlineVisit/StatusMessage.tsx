/*
 * Draws a coloured bar with a warning icon, a text, an optional link at its end and a close
 * button. The type picks the background and the icon's colour from a table of theme colour names,
 * which are resolved in the current theme when rendering. The bar keeps no state: closing it is up
 * to the owner, who must stop rendering it.
 */
import {View} from 'react-native'
import {BorderlessButton} from '@/components'
import {useTranslation} from '@/i18n'
import {reach} from '@/primitives/reach'
import {AppText, createStylesHook, rem, TavIcon, useTheme} from '@/theme'

type StatusMessageType = 'default' | 'info' | 'critical' | 'recommendation' | 'success'

/**
 * `as const` keeps the names as literals, so that they can index the theme's colours. A new type
 * needs an entry here.
 */
const COLORS = {
  default: {background: 'extraLightBlue', accent: 'basedBlue'},
  info: {background: 'extraLightBlue', accent: 'basedBlue'},
  critical: {background: 'redLight', accent: 'redBrick'},
  recommendation: {background: 'alertLight', accent: 'alert'},
  success: {background: 'successLight', accent: 'success'},
} as const

interface StatusMessageProps {
  text: string
  type?: StatusMessageType
  onClose: () => void
  /**
   * Reachable only through `textButton`; without those words nothing in the bar calls it.
   */
  onPress: () => void
  /** The words that `onPress` belongs to. */
  textButton?: string
}

/** A bar that tells of something going on. */
export function StatusMessage({
  text,
  type = 'default',
  onClose,
  onPress,
  textButton,
}: StatusMessageProps) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const styles = useStyles()
  const {background, accent} = COLORS[type]
  // Only a critical bar has a link in its accent colour. A `success` bar, for instance, has an
  // icon in `success` but a link in `basedBlue`.
  const buttonColor = type === 'critical' ? colors.redBrick : colors.basedBlue

  return (
    <View role="alert" style={[styles.bar, {backgroundColor: colors[background]}]}>
      <TavIcon name="status-warning" size={rem(20)} color={colors[accent]} />
      {/* Never cut off, since the link stands at the end. */}
      <AppText type="bodySecondary" style={styles.text}>
        {text}
        {!!textButton && (
          <AppText
            type="bodySecondary"
            role="button"
            onPress={onPress}
            style={{color: buttonColor}}
          >
            {` ${textButton} `}
          </AppText>
        )}
      </AppText>
      <BorderlessButton
        accessibilityLabel={t('common.close')}
        onPress={onClose}
        style={reach(rem(16))}
      >
        <TavIcon name="close" style={styles.close} />
      </BorderlessButton>
    </View>
  )
}

/**
 * The second argument holds the light theme's colours, so the close icon keeps the same grey in
 * either theme.
 */
const useStyles = createStylesHook((colors, colorsLightTheme) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(12),
    width: '100%',
    paddingHorizontal: rem(16),
    paddingVertical: rem(8),
  },
  text: {flex: 1, color: colors.black},
  close: {fontSize: rem(12), color: colorsLightTheme.lightGrey},
}))

/*
 * Shows the colour modes as cards of one radio group, so that one of them is checked at a time.
 * The choice isn't held here: it comes from useTheme and goes back through setTheme, so a pressed
 * card looks chosen once the theme itself has changed.
 */
import {View} from 'react-native'
import {ScreenContainer, TouchableOpacity} from '@/components'
import {useTranslation} from '@/i18n'
import {AppText, borderRadius, createStylesHook, fonts, rem, TavIcon, useTheme} from '@/theme'

/**
 * The order here is the order on screen. Each name is also part of two translation keys, so a new
 * mode needs its text under both: 'dark' takes ThemeSettings.dark and
 * ThemeSettings.darkDescription.
 */
const MODES = ['system', 'light', 'dark'] as const

export function ThemeSettingsScreen() {
  const {t} = useTranslation()
  const styles = useStyles()
  const {theme, setTheme} = useTheme()
  return (
    <ScreenContainer scrollable>
      <View role="radiogroup" style={styles.modes}>
        <AppText type="bodySecondary">{t('ThemeSettings.description')}</AppText>
        {MODES.map(mode => {
          // Compared with the setting, not with the colours in use: while it is 'system' the first
          // card alone is checked, be the phone light or dark.
          const isChosen = mode === theme
          return (
            <TouchableOpacity
              key={mode}
              accessibilityRole="radio"
              accessibilityState={{checked: isChosen}}
              onPress={() => setTheme(mode)}
              style={[styles.card, isChosen && styles.chosenCard]}
            >
              <View style={styles.texts}>
                <AppText style={{fontFamily: fonts.demiBold}}>{t(`ThemeSettings.${mode}`)}</AppText>
                <AppText type="caption">{t(`ThemeSettings.${mode}Description`)}</AppText>
              </View>
              <View style={styles.circle}>
                {isChosen && <TavIcon name="check" style={styles.check} />}
              </View>
            </TouchableOpacity>
          )
        })}
      </View>
    </ScreenContainer>
  )
}

const useStyles = createStylesHook(colors => ({
  modes: {gap: rem(12)},
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: rem(16),
    borderWidth: 1,
    borderColor: colors.lightGrey,
    borderRadius: borderRadius.card,
  },
  chosenCard: {borderColor: colors.basedBlue, backgroundColor: colors.extraLightBlue},
  texts: {flex: 1},
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: rem(24),
    height: rem(24),
    borderWidth: 1,
    borderColor: colors.lightGrey,
    borderRadius: rem(12),
  },
  check: {fontSize: rem(12), color: colors.basedBlue},
}))

/*
 * Draws two reminder panels with fixed sample content, one marked as active and one not. The
 * screen sets its own title, and a single panel component makes both looks by swapping colours.
 */
import {useEffect} from 'react'
import {ScrollView, View} from 'react-native'
import {TextButton} from '@/components'
import {useTranslation} from '@/i18n'
import {useNavigation} from '@/scenes'
import {AppText, borderRadius, createStylesHook, rem, TavIcon, theme} from '@/theme'

/** How reminders of referrals will look. Nothing opens it yet. */
export function ProfileReferralScreen() {
  const {t} = useTranslation()
  const navigation = useNavigation()
  const styles = useStyles()
  // The title depends on the language, so it is set here and set again when `t` changes.
  useEffect(() => {
    navigation.setOptions({title: t('Directions.routeName')})
  }, [navigation, t])

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <ReminderPanel
        isActive
        title={t('ProfileReferral.reminderTitle')}
        subtitle={`${t('DateTime.today')}, 12:05`}
      />
      <ReminderPanel
        title={t('referralToTraumatologist')}
        subtitle={`${t('DateTime.tomorrow')}, 12:05`}
      />
    </ScrollView>
  )
}

interface ReminderPanelProps {
  title: string
  subtitle: string
  /**
   * False when left out, so a panel has to be made active on purpose.
   */
  isActive?: boolean
}

/**
 * The two looks mirror each other. An active panel has a blue ground, white heading texts and a
 * light button; an inactive one has a light ground, the default heading colours and a blue button
 * with a white label. The flag therefore goes to the panel, the icon and both texts as it is, and
 * to the button negated.
 */
function ReminderPanel({title, subtitle, isActive = false}: ReminderPanelProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  return (
    <View style={[styles.panel, isActive && styles.activePanel]}>
      <View style={styles.heading}>
        <TavIcon name="folder" size={rem(20)} style={isActive && styles.activeText} />
        <View style={styles.texts}>
          <AppText type="h4" style={isActive && styles.activeText}>
            {title}
          </AppText>
          <AppText type="bodySecondary" style={isActive && styles.activeText}>
            {subtitle}
          </AppText>
        </View>
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false}>
        <TextButton
          disabled
          onPress={() => {}}
          textStyle={!isActive && styles.activeText}
          style={[styles.button, !isActive && styles.inactiveButton]}
        >
          {t('makeAppointment')}
        </TextButton>
      </ScrollView>
    </View>
  )
}

/**
 * `activeText` serves two places: the heading of an active panel and the button label of an
 * inactive one. Both lie on `basedBlue`, so a change to that blue or to this white has to suit
 * both. The panel and button variants come after their base style in the arrays above and override
 * its background.
 */
const useStyles = createStylesHook(colors => ({
  page: {gap: rem(12), padding: theme.screenHSpace},
  panel: {
    gap: rem(12),
    padding: rem(16),
    borderRadius: borderRadius.card,
    backgroundColor: colors.extraLightBlue,
  },
  activePanel: {backgroundColor: colors.basedBlue},
  heading: {flexDirection: 'row', gap: rem(12)},
  texts: {flex: 1},
  activeText: {color: colors.staticWhite},
  button: {borderRadius: rem(6), backgroundColor: colors.extraLightGrey},
  inactiveButton: {backgroundColor: colors.basedBlue},
}))

/*
 * Covers its parent with a white page that holds a text and a button to go on. It keeps no state:
 * the parent decides when to remove it, told by `onPress`.
 */
import {ScrollView, StyleSheet, View} from 'react-native'
import {GradientButton} from '@/components'
import {useTranslation} from '@/i18n'
import {AppText, rem, theme, useTheme} from '@/theme'

interface NoticeProps {
  text: string
  onPress: () => void
}

/** What the clinic wants to be read first. Its first line is the heading. */
export function Notice({text, onPress}: NoticeProps) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  // "Before the visit\nOpen the gate\nTie the dog" gives the first line as `heading` and the other
  // two as the body.
  const [heading, ...lines] = text.split('\n')
  return (
    <View style={[StyleSheet.absoluteFill, {backgroundColor: colors.white}]}>
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.text}>
          <AppText type="h3" role="heading">
            {heading}
          </AppText>
          <AppText>{lines.join('\n')}</AppText>
        </View>
        <GradientButton onPress={onPress}>{t('common.proceed')}</GradientButton>
      </ScrollView>
    </View>
  )
}

/**
 * `flexGrow` lets a short text fill the screen with the button at the bottom, while a long one
 * scrolls.
 */
const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: rem(24),
    padding: theme.screenHSpace,
    paddingBottom: rem(45),
  },
  text: {gap: rem(12)},
})

/*
 * Fills the place of an empty list with a faint icon above a centred line of text; ClinicDoctors
 * gives it to its list as the EmptyComponent.
 */
import {StyleSheet, View} from 'react-native'
import {useTranslation} from '@/i18n'
import {AppText, rem, TavIcon, theme, useTheme} from '@/theme'

/** A search has found nothing. */
export function EmptySearch() {
  const {t} = useTranslation()
  const {colors} = useTheme()
  return (
    <View style={styles.empty}>
      <TavIcon name="list-search" color={colors.black} style={styles.icon} />
      <AppText type="h4" align="center">
        {t('emptySearch')}
      </AppText>
    </View>
  )
}

const styles = StyleSheet.create({
  empty: {alignItems: 'center', paddingHorizontal: theme.screenHSpace},
  icon: {marginBottom: rem(40), fontSize: rem(40), opacity: 0.2},
})

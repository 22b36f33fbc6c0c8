import {StyleSheet, View} from 'react-native'
import {GradientButton} from '@/components'
import {useTranslation} from '@/i18n'
import {useNavigation} from '@/scenes'
import {AppText, rem, TavIcon, useTheme} from '@/theme'

/** Shown in place of a map that can't be loaded. */
export function MapTryLater() {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const navigation = useNavigation()
  return (
    <View style={styles.notice}>
      <TavIcon name="repair" size={32} color={colors.grey} />
      <AppText type="h4" align="center">
        {t('ClinicsMap.mapApiError')}
      </AppText>
      <GradientButton onPress={() => navigation.goBack()}>{t('common.back')}</GradientButton>
    </View>
  )
}

const styles = StyleSheet.create({
  notice: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(16),
    marginHorizontal: 48,
  },
})

import {StyleSheet, View} from 'react-native'
import {useInternetConnectionInfo, useSafeAreaInsets} from '@/hooks'
import {useTranslation} from '@/i18n'
import {AppText, borderRadius, rem, useTheme} from '@/theme'

export function OfflineBanner() {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const {bottom} = useSafeAreaInsets()
  const {isConnectedToInternet} = useInternetConnectionInfo()

  if (isConnectedToInternet) return null
  return (
    <View
      style={[styles.pill, {backgroundColor: colors.redLight, marginBottom: bottom ? rem(8) : 0}]}
    >
      <AppText type="caption">{t('offline.youAreOffline')}</AppText>
    </View>
  )
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'center',
    marginTop: rem(8),
    paddingHorizontal: rem(12),
    paddingVertical: rem(2),
    borderRadius: borderRadius.card,
  },
})

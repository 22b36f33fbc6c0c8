import {StyleSheet, View} from 'react-native'
import {SvgXml} from 'react-native-svg'
import {telemedNotAvailableSvg} from '@/assets/illustrations'
import {GradientButton} from '@/components'
import {useTranslation} from '@/i18n'
import {openTab} from '@/scenes'
import {AppText, rem} from '@/theme'

/** For clinics that hold no online consultations yet. */
export function TelemedNotAvailable() {
  const {t} = useTranslation()
  return (
    <View style={styles.screen}>
      <SvgXml aria-hidden xml={telemedNotAvailableSvg} width={rem(242)} height={rem(267)} />
      <AppText type="h2" align="center" style={styles.text}>
        {/* Its lines are broken for letters of the usual size. */}
        {t('TelemedNotAvailable.text').replaceAll('\n', ' ')}
      </AppText>
      <GradientButton onPress={() => openTab('Home')}>{t('toMain')}</GradientButton>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {flex: 1, alignItems: 'center', justifyContent: 'center', padding: rem(16)},
  text: {marginVertical: rem(44), lineHeight: rem(24)},
})

/*
 * Shows the closing scene of a doctor call: an illustration, a heading, an optional text and a
 * button that opens the Home tab. Title and text come as route params, so whoever opens the scene
 * decides what it says.
 */
import {StyleSheet, View} from 'react-native'
import {doctorCallSentSvg} from '@/assets/illustrations'
import {Drawing, GradientButton} from '@/components'
import {useSafeAreaInsets} from '@/hooks'
import {useTranslation} from '@/i18n'
import {openTab, SCENES_KEYS, useRoute} from '@/scenes'
import {AppText, fonts, rem, theme} from '@/theme'

export function CallDoctorHomeSuccessScreen() {
  const {t} = useTranslation()
  const {top} = useSafeAreaInsets()
  const {title, text} = useRoute<'CallDoctorHomeSuccess'>().params
  return (
    <View style={[styles.screen, {paddingTop: top + rem(16)}]}>
      <View style={styles.image}>
        <Drawing xml={doctorCallSentSvg} width="100%" height="100%" />
      </View>
      <AppText type="h3" align="center" role="heading" style={{fontFamily: fonts.bold}}>
        {title}
      </AppText>
      {!!text && <AppText align="center">{text}</AppText>}
      <GradientButton onPress={() => openTab(SCENES_KEYS.Home)}>{t('toMain')}</GradientButton>
    </View>
  )
}

/**
 * The image's `flex: 1` takes the height that texts and button leave over, so a longer text
 * shrinks the picture.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, gap: rem(16), padding: theme.screenHSpace, paddingBottom: rem(45)},
  image: {flex: 1, overflow: 'hidden'},
})

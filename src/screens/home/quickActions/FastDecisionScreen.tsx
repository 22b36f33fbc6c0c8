import {StyleSheet, View} from 'react-native'
import {Drawing, GradientButton, TextButton} from '@/components'
import {FAST_DECISIONS_IMAGES} from '@/config/quickActions'
import {useSafeAreaInsets} from '@/hooks'
import {type PlainTranslationKey, useTranslation} from '@/i18n'
import {openTab, useRoute} from '@/scenes'
import {AppText, fonts, rem} from '@/theme'

/** What a tile stands for, in a few words. */
export function FastDecisionScreen() {
  const {t} = useTranslation()
  const {top, bottom} = useSafeAreaInsets()
  const {kind, onPressButton} = useRoute<'FastDecision'>().params

  return (
    <View style={[styles.screen, {paddingTop: top + rem(32), paddingBottom: bottom + rem(45)}]}>
      <View aria-hidden style={styles.picture}>
        <Drawing xml={FAST_DECISIONS_IMAGES[kind]} width="100%" height="100%" />
      </View>
      <AppText align="center" role="heading" style={styles.text}>
        {t(`FastDecision.text.${kind}` as PlainTranslationKey)}
      </AppText>
      {onPressButton && (
        <GradientButton onPress={onPressButton} style={styles.button}>
          {t(`FastDecision.buttons.${kind}` as PlainTranslationKey)}
        </GradientButton>
      )}
      <TextButton onPress={() => openTab('Home')}>{t('toMain')}</TextButton>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {flex: 1, alignItems: 'center', paddingHorizontal: rem(16)},
  picture: {flex: 1, width: '100%', maxWidth: 600},
  text: {
    marginTop: rem(32),
    marginBottom: rem(16),
    marginHorizontal: rem(16),
    lineHeight: rem(24),
    fontFamily: fonts.medium,
  },
  button: {marginVertical: rem(8)},
})

/*
 * Shows a check mark with the caller's text and ties two ways out to one callback: the button on
 * the screen and the phone's Back button both run onClose when the route has one. Without it, the
 * button goes back and the hardware press is reported as not handled.
 */
import {useEffect, useEffectEvent} from 'react'
import {StyleSheet, View} from 'react-native'
import {makeCheckMark} from '@/assets/illustrations'
import {Drawing, GradientButton} from '@/components'
import {defaultBrandImagesColors} from '@/config/colors'
import {useTranslation} from '@/i18n'
import {onHardwareBack} from '@/platform/back'
import {useIsFocused, useNavigation, useRoute} from '@/scenes'
import {AppText, rem, useTheme} from '@/theme'

/** Something has been done: a check mark, what it was, and one button. */
export function SuccessScreen() {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const {text, secondaryText, buttonText, onClose} = useRoute<'SuccessScreen'>().params

  // The phone's Back button leads where the button below leads: after a new password, to a sign-in with it.
  const pressBack = useEffectEvent(() => {
    // The result tells whether the press was taken: true with an onClose, false without one.
    onClose?.()
    return !!onClose
  })
  // Listens only while the screen is focused, so a scene on top of it keeps its own Back. The
  // value returned by onHardwareBack serves as the effect's cleanup. As an effect event, pressBack
  // sees the latest onClose without a new subscription.
  useEffect(() => {
    if (isFocused) return onHardwareBack(() => pressBack())
  }, [isFocused])

  return (
    <View style={styles.screen}>
      <View style={styles.content}>
        <View style={styles.circle} accessibilityRole="image">
          <Drawing xml={makeCheckMark(colors.white)} width={rem(42)} height={rem(30)} />
        </View>
        <AppText type="h2" align="center">
          {text}
        </AppText>
        {!!secondaryText && <AppText align="center">{secondaryText}</AppText>}
      </View>
      <GradientButton onPress={onClose ?? (() => navigation.goBack())}>
        {buttonText ?? t('common.gotIt')}
      </GradientButton>
    </View>
  )
}

/**
 * The radius of 45 is half of the 90 side, which makes the square a circle.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, padding: rem(16)},
  content: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: rem(16)},
  circle: {
    width: rem(90),
    height: rem(90),
    borderRadius: rem(45),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: defaultBrandImagesColors.main500,
  },
})

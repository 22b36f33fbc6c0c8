import {useEffect, useEffectEvent} from 'react'
import {StyleSheet, View} from 'react-native'
import Animated from 'react-native-reanimated'
import {usePinInfo} from '@/hooks'
import {useTranslation} from '@/i18n'
import {AppText, rem} from '@/theme'
import {showAlert} from '@/utils/showAlert'
import {ChoosePin} from './ChoosePin'
import {EnterPin} from './EnterPin'
import {LogoutKey} from './LogoutKey'

/** The lock of the app: asks for the PIN, or has the patient choose one. */
export function PinScreen() {
  const {pin, isPinSet, isPinLoaded, isPinUnreadable} = usePinInfo()

  if (isPinUnreadable) return <UnreadablePin />
  if (!isPinLoaded) return null
  return (
    <Animated.View style={[styles.screen, fadingIn]}>
      {isPinSet ? <EnterPin pin={pin} /> : <ChoosePin />}
    </Animated.View>
  )
}

/** The phone can't tell whether there is a PIN, so nobody may choose a new one before signing in again. */
function UnreadablePin() {
  const {t} = useTranslation()
  const tell = useEffectEvent(() => showAlert(t('errors.error'), t('errors.somethingWentWrong')))
  useEffect(tell, [])

  return (
    <View style={[styles.screen, styles.centered]}>
      <AppText type="h3">{t('errors.somethingWentWrong')}</AppText>
      <LogoutKey />
    </View>
  )
}

const fadingIn = {
  animationName: {from: {opacity: 0}, to: {opacity: 1}},
  animationDuration: '300ms',
} as const

const styles = StyleSheet.create({
  screen: {flex: 1, padding: rem(16)},
  centered: {alignItems: 'center', justifyContent: 'center', gap: rem(16)},
})

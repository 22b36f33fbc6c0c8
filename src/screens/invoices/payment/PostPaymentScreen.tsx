/*
 * Tells the patient how a payment ended and offers the ways on, to the home tab or the profile.
 * One flag from the route picks the picture, the heading and the extra line of a failure. When it
 * says success, the cached data that the payment may have changed is also invalidated.
 */
import {useEffect} from 'react'
import {StyleSheet, View} from 'react-native'
import {invalidate, QueryKeys} from '@/api'
import {networkErrorSvg, visitSuccessSvg} from '@/assets/illustrations'
import {Drawing, GradientButton, TextButton} from '@/components'
import {useTranslation} from '@/i18n'
import {openTab, SCENES_KEYS, useRoute} from '@/scenes'
import {AppText, rem, theme} from '@/theme'

/** How a payment ended. */
export function PostPaymentScreen() {
  const {t} = useTranslation()
  // Opened without parameters, or with the flag left out, the screen reports success; a failure
  // has to be passed as false.
  const {success = true} = useRoute<'PostPayment'>().params ?? {}

  useEffect(() => {
    if (!success) return
    const {appointments, notifications, invoices} = QueryKeys
    // Without this, lists read before the payment could still show how things stood before it.
    invalidate(appointments, notifications, invoices)
  }, [success])

  return (
    <View style={styles.screen}>
      <View style={styles.image}>
        <Drawing xml={success ? visitSuccessSvg : networkErrorSvg} width="100%" height="100%" />
      </View>
      <AppText type="h2" align="center" role="heading">
        {t(success ? 'VisitSuccess.result.withPayment' : 'errors.somethingWentWrong')}
      </AppText>
      {!success && (
        <AppText type="bodySecondary" align="center">
          {t('errors.networkError')}
        </AppText>
      )}
      <View style={styles.buttons}>
        <GradientButton onPress={() => openTab(SCENES_KEYS.Home)}>{t('toMain')}</GradientButton>
        <TextButton onPress={() => openTab(SCENES_KEYS.ProfileHome)}>{t('goToProfile')}</TextButton>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {flex: 1, gap: rem(16), padding: theme.screenHSpace, paddingBottom: rem(32)},
  image: {flex: 1, overflow: 'hidden'},
  buttons: {gap: rem(8)},
})

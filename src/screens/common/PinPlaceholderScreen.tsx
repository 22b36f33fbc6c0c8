import {StyleSheet, View} from 'react-native'
import {GradientButton} from '@/components'
import {useTranslation} from '@/i18n'
import {logOut, useAppDispatch} from '@/store'
import {AppText, rem} from '@/theme'

/** Until the PIN pad is built, a locked app can only be signed out of. */
export function PinPlaceholderScreen() {
  const {t} = useTranslation()
  const dispatch = useAppDispatch()

  return (
    <View style={styles.screen}>
      <AppText type="h2" align="center">
        {t('NotBuiltYet.title')}
      </AppText>
      <GradientButton onPress={() => dispatch(logOut())}>{t('common.logout')}</GradientButton>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {flex: 1, justifyContent: 'center', gap: rem(32), padding: rem(32)},
})

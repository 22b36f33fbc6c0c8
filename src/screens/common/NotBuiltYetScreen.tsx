/*
 * Shows a fixed notice and works out from the navigation state which way out it can offer: back,
 * to the Home tab, or none at all.
 */
import {StyleSheet, View} from 'react-native'
import {GradientButton} from '@/components'
import {useTranslation} from '@/i18n'
import {openTab, SCENES_KEYS, useNavigation} from '@/scenes'
import {AppText, rem} from '@/theme'

/** Stands in for every scene whose section is still to be built. */
export function NotBuiltYetScreen() {
  const {t} = useTranslation()
  const navigation = useNavigation()
  // The first scene of a stack has nothing beneath it, so goBack would have nowhere to go within
  // that stack.
  const isFirstScene = navigation.getState().index === 0
  const hasTabs = navigation.getParent() !== undefined

  // At index 2 the button goes back. At index 0 with a parent navigator it opens Home, and at
  // index 0 without a parent there is no button.
  return (
    <View style={styles.screen}>
      <AppText type="h2" align="center">
        {t('NotBuiltYet.title')}
      </AppText>
      <AppText type="bodySecondary" align="center">
        {t('NotBuiltYet.text')}
      </AppText>
      {(!isFirstScene || hasTabs) && (
        <GradientButton
          isSecondary
          withShadow={false}
          style={styles.button}
          onPress={() => (isFirstScene ? openTab(SCENES_KEYS.Home) : navigation.goBack())}
        >
          {t(isFirstScene ? 'toMain' : 'common.back')}
        </GradientButton>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {flex: 1, justifyContent: 'center', gap: rem(16), padding: rem(32)},
  button: {marginTop: rem(16)},
})

/*
 * Lists the available clinics and passes the code of the pressed one to the settings registry. It
 * doesn't navigate: AppStack shows it while there are several items and none is selected, and
 * moves on when the selection changes. Codes must be unique, as they are both the list key and
 * what the choice is made by.
 */
import {ScrollView, StyleSheet} from 'react-native'
import {useSafeAreaInsets} from '@/hooks'
import {useTranslation} from '@/i18n'
import {AppCodesItem} from '@/screens/common'
import {devSettingsRegistry, useDevSettings} from '@/store'
import {AppText, rem, useCommonStyles} from '@/theme'

/** Asks which clinic of the brand the app is for, before anything else. */
export function SelectAppCode() {
  const {t} = useTranslation()
  const {items} = useDevSettings()
  const {content} = useCommonStyles()
  const {top} = useSafeAreaInsets()

  return (
    <ScrollView
      style={content}
      contentContainerStyle={[styles.content, {paddingTop: top + rem(16)}]}
    >
      <AppText type="h1" align="center" style={styles.title}>
        {t('AppCodesPicker.title')}
      </AppText>
      {items.map(item => (
        <AppCodesItem
          key={item.appCode.code}
          devSetting={item}
          onPress={({appCode}) => devSettingsRegistry.selectDevSettingByCode(appCode.code)}
        />
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  content: {flexGrow: 1, justifyContent: 'center', gap: rem(12), padding: rem(16)},
  title: {marginBottom: rem(8)},
})

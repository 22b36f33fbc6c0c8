import {ScrollView, StyleSheet} from 'react-native'
import {MenuItem, SwitchInput} from '@/components'
import {useBiometryInfo, usePinInfo} from '@/hooks'
import {useTranslation} from '@/i18n'
import {navigationService, useNavigation} from '@/scenes'
import {AppText, rem, theme, useTheme} from '@/theme'

/** Changes the PIN, and lets a finger or the face stand in for it. */
export function PinAndTouchIdScreen() {
  const {t} = useTranslation()
  const {colors, colorsLightTheme} = useTheme()
  const {isUsing} = usePinInfo()
  const {isSupported, isFaceIdSupported, useTouchId: isOn, setNewUseTouchId} = useBiometryInfo()
  const changePin = useChangePin()
  const type = t(isFaceIdSupported ? 'faceId' : 'touchId')
  if (!isUsing) return null

  return (
    <ScrollView>
      <MenuItem
        title={t('pinAndTouchId.changePin')}
        arrow={false}
        titleStyle={{color: colors.basedBlue}}
        onPress={changePin}
      />
      {isSupported && (
        <>
          <AppText type="h3" style={[styles.heading, {color: colorsLightTheme.lightGrey}]}>
            {t('pinAndTouchId.loginBy', {type})}
          </AppText>
          <MenuItem
            title={t('pinAndTouchId.enableLoginBy', {type})}
            arrow={false}
            accessibilityRole="switch"
            accessibilityState={{checked: isOn}}
            rightContent={<SwitchInput checked={isOn} />}
            onPress={() => setNewUseTouchId(!isOn)}
          />
        </>
      )}
    </ScrollView>
  )
}

/** Asks for the PIN, then for a new one. Each step takes the place of the one before. */
function useChangePin() {
  const {t} = useTranslation()
  const navigation = useNavigation()

  // The service replaces the step on top; `navigation.replace` would replace the settings below it.
  const tellSuccess = () =>
    navigationService.replace('SuccessScreen', {
      title: t('pinAndTouchId.changePin'),
      text: t('pinAndTouchId.pinChanged'),
    })
  const askNewPin = () =>
    navigationService.replace('CreatePin', {
      onSuccess: tellSuccess,
      onCancel: () => navigation.goBack(),
    })
  return () => navigation.navigate('CheckPin', {onSuccess: askNewPin})
}

const styles = StyleSheet.create({
  heading: {marginTop: rem(28), paddingHorizontal: theme.screenHSpace},
})

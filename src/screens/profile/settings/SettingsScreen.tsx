/*
 * Lists the settings, some of them only if the brand's abilities, the clinic's app info or the
 * account allow it. Most rows just lead to a screen, while the password and the deletion of the
 * account have conditions of their own, kept in a hook and a component below. Changing the
 * password depends on who is chosen, whereas deletion looks at the default owner whoever is
 * chosen.
 */
import {useState} from 'react'
import {ScrollView} from 'react-native'
import {
  isOwnerParent,
  showApiError,
  useAppInfo,
  useChosenOwner,
  useDeleteAccount,
  useUserInfo,
} from '@/api'
import {MenuItem} from '@/components'
import brandConfig from '@/config/brandConfig'
import {useBiometryInfo} from '@/hooks'
import {useTranslation} from '@/i18n'
import {useNavigation} from '@/scenes'
import {getIsPinSkipped} from '@/storage/deviceFlags'
import {DEFAULT_CHOSEN_OWNER_MMK_ID} from '@/store'
import {useTheme} from '@/theme'
import {showFlashMessage} from '@/utils/flashMessage'
import {ChangeLanguageButton} from './ChangeLanguageButton'
import {DeleteAccountDialog} from './DeleteAccountDialog'

/**
 * Read once when the module loads, so these two don't change while the app runs. What the clinic
 * allows comes from `useAppInfo` instead and can arrive later.
 */
const {is_pin_flow_enabled, is_dark_theme_available} = brandConfig.abilities

/** The patient's settings. It shows only those that brand and clinic offer. */
export function SettingsScreen() {
  const {t} = useTranslation()
  const navigation = useNavigation()
  const {appInfo} = useAppInfo()
  // Serves both as the row's label and as the title passed to the screen it opens, so the two
  // agree.
  const pinTitle = usePinTitle()
  const changePassword = useChangePassword()

  return (
    <ScrollView>
      {is_pin_flow_enabled && !getIsPinSkipped() && (
        <MenuItem
          title={pinTitle}
          onPress={() => navigation.navigate('PinAndTouchId', {title: pinTitle})}
          leftIcon="keypad-outline"
        />
      )}
      <MenuItem
        title={t('Settings.password')}
        onPress={changePassword}
        leftIcon="lock-closed-outline"
      />
      <MenuItem
        title={t('SignedInDevices.routeName')}
        route="SignedInDevices"
        leftIcon="phone-portrait-outline"
      />
      <MenuItem
        title={t('NotificationSettings.routeName')}
        route="NotificationSettings"
        leftIcon="notifications-outline"
      />
      {is_dark_theme_available && (
        <MenuItem
          title={t('ThemeSettings.routeName')}
          route="ThemeSettings"
          leftIcon="contrast-outline"
        />
      )}
      <MenuItem title={t('ReportError.routeName')} route="ReportError" leftIcon="mail-outline" />
      <DeleteAccountItem />
      {appInfo?.showLanguageSwitch && <ChangeLanguageButton />}
      <MenuItem
        title={t('Settings.aboutApp')}
        route="AboutApp"
        leftIcon="information-circle-outline"
      />
    </ScrollView>
  )
}

/**
 * Face recognition is asked about first and wins. Without it the title names the finger if
 * biometry is supported, and otherwise just the PIN.
 */
function usePinTitle() {
  const {t} = useTranslation()
  const {isSupported, isFaceIdSupported} = useBiometryInfo()
  if (isFaceIdSupported) return t('Settings.pinAndFaceId')
  return t(isSupported ? 'Settings.pinAndTouchId' : 'pinAndTouchId.pinCode')
}

/** Changes the account holder's password, also while a relative's card is shown. */
function useChangePassword() {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const navigation = useNavigation()
  // Taken from the chosen person at render, so the function below judges by whoever is shown when
  // the row is tapped.
  const owner = useChosenOwner().data

  return () => {
    // For anyone but the account holder the row stays in place and a tap explains why the password
    // can't be changed here, instead of opening the screen.
    if (isOwnerParent(owner?.number)) return navigation.navigate('ChangePassword')
    showFlashMessage({
      text: t('Settings.passwordChangeDisabledForSubAccount'),
      icon: 'status-warning',
      colors: {background: colors.redLight, text: colors.black, icon: colors.redBrick},
    })
  }
}

function DeleteAccountItem() {
  const {t} = useTranslation()
  // Asks for the default owner and not for the chosen one, so the row doesn't come and go as
  // relatives are chosen.
  const {userInfo} = useUserInfo(DEFAULT_CHOSEN_OWNER_MMK_ID)
  const {deleteUserAccount, isLoading} = useDeleteAccount()
  const [isAsking, setIsAsking] = useState(false)
  // Stays hidden until the info has arrived and permits deletion. The hooks above have to run
  // before this return.
  if (!userInfo?.canDeleteAccount) return null
  // The row only opens the question; the request starts from the dialog's confirmation. Its
  // progress shows on the row, and a failure is shown as an API error.
  return (
    <>
      <MenuItem
        title={t('Settings.deleteAccount')}
        isLoading={isLoading}
        onPress={() => setIsAsking(true)}
        leftIcon="trash-outline"
      />
      <DeleteAccountDialog
        isVisible={isAsking}
        onClose={() => setIsAsking(false)}
        onConfirm={() => deleteUserAccount().catch(showApiError)}
      />
    </>
  )
}

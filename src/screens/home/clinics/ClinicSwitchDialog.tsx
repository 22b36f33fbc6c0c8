/*
 * Switches the app to another clinic and covers it with a dialog meanwhile. `switchClinic` is a
 * plain function that may be called from anywhere; it reaches the mounted dialog through an
 * observable kept in this module. The dialog shows a loader while the relogin runs and a greeting
 * afterwards. It ends when the patient closes it, or by itself when the session is lost on the
 * way.
 */
import {useEffect, useSyncExternalStore} from 'react'
import {View} from 'react-native'
import {GradientButton, Image, Loader, ModalWindow, TouchableWithoutFeedback} from '@/components'
import {useTranslation} from '@/i18n'
import {navigationService} from '@/scenes'
import {
  applicationStore,
  devSettingsRegistry,
  selectIsAuthorized,
  selectReloginProcess,
  useAppSelector,
  useDevSettings,
} from '@/store'
import {AppText, borderRadius, createStylesHook, rem} from '@/theme'
import {makeObservable} from '@/utils/observable'
import {toOneLine} from './toOneLine'

interface ClinicSwitch {
  isGuest: boolean
}

const clinicSwitch = makeObservable<ClinicSwitch | undefined>(undefined)

/** Moves the app to another clinic of the brand, and shows a dialog about it until the patient goes on. */
export function switchClinic(code: string) {
  // Must be read before the clinic is selected. Afterwards a guest couldn't be told from a patient
  // whom the switch has signed out.
  clinicSwitch.set({isGuest: !selectIsAuthorized(applicationStore.getState())})
  devSettingsRegistry.selectDevSettingByCode(code)
}

/** Lies over the whole app, because the screens below begin anew with the clinic. */
export function ClinicSwitchDialog() {
  const current = useSyncExternalStore(clinicSwitch.subscribe, clinicSwitch.get)
  const isSignedIn = useAppSelector(state => !!selectIsAuthorized(state))

  // The new clinic has refused the session, and the sign-out has led the patient to the start.
  const hasFailed = !!current && !current.isGuest && !isSignedIn
  // The dialog is already hidden in the render that finds the failure. The value still has to be
  // cleared, or the dialog would come back as soon as the patient signs in again.
  useEffect(() => {
    if (hasFailed) clinicSwitch.set(undefined)
  }, [hasFailed])

  // Runs for the button, the back action and a tap on the backdrop, even while the relogin is in
  // progress. The reset leaves a single route, so there is no way back to screens opened before.
  const close = () => {
    navigationService.reset({routes: [{name: 'MainTabs'}]})
    clinicSwitch.set(undefined)
  }

  return (
    <ModalWindow isVisible={!!current && !hasFailed} onBack={close}>
      <Progress onClose={close} />
    </ModalWindow>
  )
}

function Progress({onClose}: {onClose: () => void}) {
  const {t} = useTranslation()
  const styles = useStyles()
  // The new clinic is selected by now, so the greeting bears its name and logo.
  const {appCode} = useDevSettings().selectedDevSetting ?? {}
  const isBusy = useAppSelector(state => selectReloginProcess(state).isInProcess)

  return (
    <TouchableWithoutFeedback accessibilityRole="none" onPress={onClose} style={styles.backdrop}>
      <View style={styles.box}>
        {isBusy ? (
          <>
            <Loader bare />
            <AppText align="center">{t('AppCodesPicker.dialog.process')}</AppText>
          </>
        ) : (
          <>
            <Image source={appCode?.image} contentFit="cover" style={styles.logo} />
            <AppText align="center" type="h4">
              {t('AppCodesPicker.dialog.greeting', {clinic: toOneLine(appCode?.name ?? '')})}
            </AppText>
            <GradientButton onPress={onClose}>{t('common.proceed')}</GradientButton>
          </>
        )}
      </View>
    </TouchableWithoutFeedback>
  )
}

const useStyles = createStylesHook(colors => ({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  box: {
    width: rem(250),
    height: rem(250),
    alignItems: 'center',
    justifyContent: 'space-evenly',
    padding: rem(16),
    borderRadius: rem(16),
    backgroundColor: colors.white,
  },
  logo: {width: rem(64), height: rem(64), borderRadius: borderRadius.card},
}))

/*
 * Turns a press into an active call, in a fixed order: video service, permissions, conference,
 * then the brand's setting. Each check that fails ends the attempt, and the store is changed only
 * at the very end.
 */
import {useRef} from 'react'
import {Keyboard} from 'react-native'
import brandConfig from '@/config/brandConfig'
import {useTranslation} from '@/i18n'
import {openAppSettings} from '@/platform/links'
import {tryRequestPermissions} from '@/platform/permissions'
import {VideoCallView} from '@/platform/videoCall'
import {selectActiveConference, setIsCallActive, useAppStore} from '@/store'
import {showAlert} from '@/utils/showAlert'

/** Asks for camera and microphone, and tells what is missing. */
function useCallPermissions() {
  const {t} = useTranslation()
  const isGranted = async (kind: 'CAMERA' | 'MICROPHONE') =>
    ['granted', 'limited'].includes(await tryRequestPermissions(kind))

  const requestCallPermissions = async () => {
    // Asked one after the other, and the microphone even after a refused camera, so that one alert
    // can name both. Both are needed for a voice call too.
    const camera = await isGranted('CAMERA')
    const microphone = await isGranted('MICROPHONE')
    const allGranted = camera && microphone
    if (!allGranted) {
      // Reached only if something is missing: with the camera granted it must be the microphone,
      // and with neither it is both.
      const missing = camera ? 'microphone' : microphone ? 'camera' : 'cameraAndMicrophone'
      showAlert(
        t(`Telemed.permissionsNotAvailable.${missing}`),
        t('Telemed.permissionsNotAvailable.enablePermissionsInSettings'),
        [
          {text: t('common.cancel'), style: 'cancel'},
          {
            text: t('Telemed.permissionsNotAvailable.openSettings'),
            onPress: () => openAppSettings(),
          },
        ],
      )
    }
    return {camera, microphone, allGranted}
  }
  return {requestCallPermissions}
}

/** Joins the consultation that the doctor has begun. */
export function useStartCall() {
  const {t} = useTranslation()
  const store = useAppStore()
  const {requestCallPermissions} = useCallPermissions()
  // A ref changes at once and without a render, so a second press while the permission dialogs are
  // open is ignored.
  const isAsking = useRef(false)

  return async ({isCameraEnabled}: {isCameraEnabled?: boolean} = {}) => {
    Keyboard.dismiss()
    if (!VideoCallView) return showAlert(t('TelemedNotAvailable.text'))
    if (isAsking.current) return
    isAsking.current = true
    const {allGranted} = await requestCallPermissions()
    isAsking.current = false
    // Meanwhile the doctor may have ended it, or the patient has signed out.
    if (!allGranted || !selectActiveConference(store.getState())?.conference.data) return
    // Checked last, so a patient whose brand lacks the ability is asked for the permissions before
    // this alert.
    if (brandConfig.abilities.is_telemed_available) {
      store.dispatch(setIsCallActive(true, isCameraEnabled))
    } else {
      showAlert('', t('Telemed.telemedNotAvailableUpdateTheApp'))
    }
  }
}

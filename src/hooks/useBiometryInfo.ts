import {useEffect, useState} from 'react'
import {useTranslation} from '@/i18n'
import {BiometryMethod, biometrics} from '@/platform/biometrics'
import {
  getUseTouchId,
  getUseTouchIdAsked,
  removeUseTouchId,
  setUseTouchId,
  setUseTouchIdAsked,
} from '@/storage/deviceFlags'
import nextFrame from '@/utils/nextFrame'
import {showAlert} from '@/utils/showAlert'

/** Unlocking with a finger or the face: what the phone can, what the patient chose, and the check. */
export function useBiometryInfo() {
  const {t} = useTranslation()
  const [isUsed, setIsUsed] = useState(() => getUseTouchId() ?? false)
  const [isAsked, setIsAsked] = useState(() => getUseTouchIdAsked() ?? false)
  const [isEnrolled, setIsEnrolled] = useState(false)
  const [method, setMethod] = useState<BiometryMethod>()
  const [isAuthorizing, setIsAuthorizing] = useState(false)
  const [isAuthorized, setIsAuthorized] = useState(false)
  const [isAuthFailed, setIsAuthFailed] = useState(false)
  const isFaceIdSupported = method === BiometryMethod.FACE_ID

  useEffect(() => {
    const askPhone = async () => {
      if (!(await biometrics.isEnrolled())) return
      setIsEnrolled(true)
      setMethod(await biometrics.getMethod())
    }
    // A phone that doesn't answer counts as one without biometrics.
    askPhone().catch(() => {})
  }, [])

  const setNewUseTouchId = (isWanted: boolean) => {
    setIsUsed(isWanted)
    if (isWanted) setUseTouchId(true)
    else removeUseTouchId()
  }

  /** Shows the phone's prompt when unlocking this way is on; `true` shows it in any case. */
  const authWithBiometry = async (isWanted = isUsed) => {
    if (!isWanted) return
    const prompt = t(isFaceIdSupported ? 'pinAndTouchId.askFace' : 'pinAndTouchId.askTouch')
    const type = t(isFaceIdSupported ? 'faceId' : 'touchId')
    setIsAuthorizing(true)
    setIsAuthFailed(false)
    await nextFrame()
    try {
      if (await biometrics.authenticate(prompt, t('common.cancel'))) {
        setIsAuthorized(true)
      } else {
        setIsAuthFailed(true)
        if (await biometrics.hasOnlyDeviceSecret().catch(() => false)) setIsEnrolled(false)
      }
    } catch {
      showAlert(t('errors.error'), t('pinAndTouchId.touchIdError', {type}))
      setNewUseTouchId(false)
      setIsAuthFailed(true)
    }
    await nextFrame()
    setIsAuthorizing(false)
  }

  /** The patient's answer to the offer to unlock this way. */
  const handleUseBiometry = async (isWanted: boolean) => {
    setIsAsked(true)
    setUseTouchIdAsked(true)
    if (!isWanted) {
      removeUseTouchId()
      return false
    }
    setNewUseTouchId(true)
    await authWithBiometry(true)
    return true
  }

  return {
    useTouchId: isUsed,
    useTouchIdAsked: isAsked,
    method,
    isEnrolled,
    isSupported: method !== undefined,
    isFaceIdSupported,
    setNewUseTouchId,
    handleUseBiometry,
    authWithBiometry,
    isAuthorizing,
    isAuthorized,
    isAuthFailed,
  }
}

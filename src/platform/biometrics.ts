/*
 * Puts the phone's biometric check behind the shared Biometrics interface, reducing the library's
 * answers to a method, a yes or a no.
 */
import {
  AuthenticationType,
  authenticateAsync,
  getEnrolledLevelAsync,
  isEnrolledAsync,
  SecurityLevel,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication'
import {type Biometrics, BiometryMethod} from './biometrics.types'

export {BiometryMethod}

export const biometrics: Biometrics = {
  isEnrolled: isEnrolledAsync,

  async getMethod() {
    const types = await supportedAuthenticationTypesAsync()
    // The order decides: a phone with both gives TOUCH_ID, and one with neither gives undefined.
    if (types.includes(AuthenticationType.FINGERPRINT)) return BiometryMethod.TOUCH_ID
    return types.includes(AuthenticationType.FACIAL_RECOGNITION)
      ? BiometryMethod.FACE_ID
      : undefined
  },

  hasOnlyDeviceSecret: async () => (await getEnrolledLevelAsync()) === SecurityLevel.SECRET,

  async authenticate(promptMessage, cancelLabel) {
    const {success} = await authenticateAsync({
      promptMessage,
      cancelLabel,
      fallbackLabel: '',
      disableDeviceFallback: true,
    })
    // The reason for a failure is dropped, so callers can't tell a cancelled check from a failed
    // one.
    return success
  },
}

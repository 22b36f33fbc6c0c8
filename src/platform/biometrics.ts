import {
  AuthenticationType,
  authenticateAsync,
  getEnrolledLevelAsync,
  isEnrolledAsync,
  SecurityLevel,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication'

export const BiometryMethod = {TOUCH_ID: 'TouchID', FACE_ID: 'FaceID'} as const
export type BiometryMethod = (typeof BiometryMethod)[keyof typeof BiometryMethod]

/** The phone's check of finger or face. In a browser none is ever enrolled. */
export const biometrics = {
  isEnrolled: isEnrolledAsync,

  /** The finger, when the phone knows both. */
  async getMethod(): Promise<BiometryMethod | undefined> {
    const types = await supportedAuthenticationTypesAsync()
    if (types.includes(AuthenticationType.FINGERPRINT)) return BiometryMethod.TOUCH_ID
    return types.includes(AuthenticationType.FACIAL_RECOGNITION)
      ? BiometryMethod.FACE_ID
      : undefined
  },

  /** Whether the phone is locked by a code or a pattern alone. */
  hasOnlyDeviceSecret: async () => (await getEnrolledLevelAsync()) === SecurityLevel.SECRET,

  /** False when the check failed or was cancelled. The phone's own code doesn't count. */
  async authenticate(promptMessage: string, cancelLabel: string): Promise<boolean> {
    const {success} = await authenticateAsync({
      promptMessage,
      cancelLabel,
      fallbackLabel: '',
      disableDeviceFallback: true,
    })
    return success
  },
}

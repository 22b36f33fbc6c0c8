export const BiometryMethod = {TOUCH_ID: 'TouchID', FACE_ID: 'FaceID'} as const
export type BiometryMethod = (typeof BiometryMethod)[keyof typeof BiometryMethod]

/** The phone's check of finger or face. */
export interface Biometrics {
  isEnrolled: () => Promise<boolean>
  /** The finger, when the phone knows both. */
  getMethod: () => Promise<BiometryMethod | undefined>
  /** Whether the phone is locked by a code or a pattern alone. */
  hasOnlyDeviceSecret: () => Promise<boolean>
  /** False when the check failed or was cancelled. The phone's own code doesn't count. */
  authenticate: (promptMessage: string, cancelLabel: string) => Promise<boolean>
}

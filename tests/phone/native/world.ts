export type Permission = 'granted' | 'denied' | 'blocked' | 'undetermined'

/** What a test turns, to see how the app bears it. */
export const world = {
  permissions: {} as Partial<
    Record<'camera' | 'microphone' | 'media' | 'calendar' | 'notifications', Permission>
  >,
  isOnline: true,
  /** the device's storage */
  isFull: false,
  /** what becomes of the next fingerprint: "success" or the system's word for the failure */
  biometrics: 'success',
  hasBiometrics: true,
  /** what the patient does in the system's picker */
  picker: 'picks' as 'picks' | 'cancels',
  /** the moment that is chosen in the system's date picker, null where it is put away */
  date: undefined as number | undefined | null,
  calendars: 2,
  colorScheme: 'light' as 'light' | 'dark',
  /** whether another app takes a link that isn't for a browser */
  hasAppFor: (_link: string): boolean => false,
}

export type World = typeof world

/** As Expo's modules answer both when they ask for a permission and when they look it up. */
export function permission(name: keyof World['permissions']) {
  return async () => {
    const state = world.permissions[name] ?? 'granted'
    return {
      status: state === 'blocked' ? 'denied' : state,
      granted: state === 'granted',
      canAskAgain: state !== 'blocked',
      expires: 'never',
    }
  }
}

/** An error as native code throws it. */
export const refusal = (code: string, message: string) => Object.assign(new Error(message), {code})

export function needRoom() {
  if (world.isFull) throw refusal('ERR_FILE', 'write failed: ENOSPC (No space left on device)')
}

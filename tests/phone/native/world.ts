import {host} from './host'

export type Permission = 'granted' | 'denied' | 'blocked' | 'undetermined'

/** What a test changes about the phone, to see how the app copes with it. */
export const world = {
  permissions: {} as Partial<
    Record<'camera' | 'microphone' | 'media' | 'calendar' | 'notifications', Permission>
  >,
  isOnline: true,
  /** With some VPNs the phone says that the internet can't be reached, though the clinic can. */
  connection: 'wifi' as 'wifi' | 'vpn',
  /** Some networks let plain requests through, and no sockets. */
  hasSockets: true,
  /** the height of the phone's signs above the app, which is more beside a camera in the screen */
  statusBar: 44,
  /** the height of the phone's three buttons below the app; with gestures in their place it is 24 or less */
  buttons: 48,
  /** "Remove animations" in the phone's settings does without them. */
  hasAnimations: true,
  /** Some press by voice or with a switch. */
  hasFinger: true,
  /** What the phone calls itself. Some makers use other letters than English ones. */
  userAgent: 'Mozilla/5.0 (Linux; Android 15; Phone) Mobile',
  /** has so much to do that the app answers late */
  isBusy: false,
  /** renders slowly: frames come late, and the app hears of a press first, then of its touch */
  isRendering: false,
  /** the device's storage */
  isFull: false,
  /** what becomes of the next fingerprint: "success" or the system's word for the failure */
  biometrics: 'success',
  hasBiometrics: true,
  /** what the patient does in the system's picker */
  picker: 'picks' as 'picks' | 'cancels',
  /** how many bytes the picked photo or document has */
  pickedSize: 5,
  /** the moment that is chosen in the system's date picker, null where it is put away */
  date: undefined as number | undefined | null,
  calendars: 2,
  /** The app's own engine goes on with the zone that it was started in. */
  timeZone: 'Europe/Moscow',
  colorScheme: 'light' as 'light' | 'dark',
  /** whether another app takes a link that isn't for a browser */
  hasAppFor: (_link: string): boolean => false,
}

export type World = typeof world
Object.assign(world, host.world)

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

export function needSpace() {
  if (world.isFull) throw refusal('ERR_FILE', 'write failed: ENOSPC (No space left on device)')
}

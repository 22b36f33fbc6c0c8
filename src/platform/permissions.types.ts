/** "unavailable": the phone has no such thing. "blocked": only its settings can change the answer. */
export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable'

export type PermissionKind = 'CAMERA' | 'MICROPHONE'

/** Asks the patient unless the answer is known. It never fails. */
export type TryRequestPermissions = (kind: PermissionKind) => Promise<PermissionStatus>

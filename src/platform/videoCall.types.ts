import type {ComponentType, Ref} from 'react'

/** What can be asked of the video service while its view is there. */
export interface VideoCallOperations {
  initSdk: () => void
  login: (credentials: {
    userId: string
    password: string
    encryptPassword: boolean
    enableAutoLogin: boolean
  }) => void
  joinConf: (conferenceId: string) => void
  /** Brings the picture of the call to the front of the view. */
  showCallWindow: () => void
  hangup: (isForAll: boolean) => void
  stopSdk: () => void
}

/** The service has buttons of its own over the picture. A switch that comes without a state is on. */
export interface VideoCallButton {
  kind: 'audio' | 'microphone' | 'camera' | 'chat' | 'hangup' | (string & {})
  isEnabled?: boolean
}

export interface VideoCallEvents {
  /** Without a name the service has lost its server for good. */
  onServerStatus: (status: {isConnected: boolean; serverName?: string}) => void
  onStateChanged: (state: {isConnectedToServer: boolean}) => void
  onLogin: (answer: {isLoggedIn: boolean}) => void
  onLogout: () => void
  onConferenceStart: () => void
  onConferenceEnd: () => void
  onPressButton: (button: VideoCallButton) => void
  // The app ignores these, since calls come through the chat, but the service needs a handler for each.
  onInvite: () => void
  onAccept: () => void
  onReject: () => void
  onRejectTimeout: () => void
  onUserStatusUpdate: () => void
}

export interface VideoCallViewProps extends VideoCallEvents {
  /** The operations may come late, with the code of the service. A call begins with them. */
  ref: Ref<VideoCallOperations>
  /** the video server's host; none while there is nothing to connect to */
  server?: string
  isAudioEnabled: boolean
  isMicrophoneEnabled: boolean
  isCameraEnabled: boolean
  /** The service's own bar fades in and out, and tells how long the consultation still lasts. */
  isFadeTransitionEnabled: boolean
  timeLeftTitleText: string
  /** ISO 8601, UTC */
  conferenceEndsAt?: string
}

/** Absent where no video service is built into the app: then no call may begin. */
export type VideoCallView = ComponentType<VideoCallViewProps> | undefined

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
  showCallWindow: () => void
  hangup: (isForAll: boolean) => void
  stopSdk: () => void
}

export interface VideoCallViewProps {
  ref: Ref<VideoCallOperations>
  /** the video server's host; none while there is nothing to connect to */
  server?: string
  isAudioEnabled: boolean
  isMicrophoneEnabled: boolean
  isCameraEnabled: boolean
  onServerStatus: (status: {isConnected: boolean; serverName?: string}) => void
  onStateChanged: (state: {isConnectedToServer: boolean}) => void
  onLogin: (answer: {isLoggedIn: boolean}) => void
  onLogout: () => void
  onConferenceStart: () => void
  onConferenceEnd: () => void
}

/** Absent where no video service is built into the app: then no call may begin. */
export type VideoCallView = ComponentType<VideoCallViewProps> | undefined

import type {telemed as ru} from '../ru/telemed'

export const telemed: typeof ru = {
  hardwarePermissions: {
    camera: {
      avatar: 'Avatar',
      avatarAndChat: 'Avatar and chat',
    },
  },
  conferenceStateChanged: {
    active: 'Active',
    inactive: 'Inactive',
    paused: 'Paused',
    resumed: 'Resumed',
  },
  SelectMedia: {
    accessToPhotosDenied: 'Access to photos denied',
    manageAccess: 'Manage access',
  },
  TakePhotoOrVideo: {
    accessToCameraDenied: 'Access to camera denied',
    retake: 'Retake',
    routeName: 'Route name',
    use: 'Use',
  },
  Telemed: {
    activeConsultation: 'Active consultation',
    myConsultations: 'My consultations',
    permissionsNotAvailable: {
      camera: 'Online consultations are not available, as camera permission is not granted',
      cameraAndMicrophone:
        'Online consultations are not available, as camera and microphone permissions are not granted',
      enablePermissionsInSettings:
        'To access online consultations, you need to grant camera and microphone permissions',
      microphone: 'Online consultations are not available, as microphone permission is not granted',
      openSettings: 'Open settings',
    },
    routeName: 'Route name',
    searchInputPlaceholder: 'Search input placeholder',
    telemedNotAvailableUpdateTheApp:
      'Online consultations are not available in this version of the app. Please install the latest version',
  },
  TelemedNotAvailable: {
    text: 'The online consultation service is not yet available, stay tuned.',
  },
  TelemedCallStatus: {
    consultationInProgess: 'Consultation in progess',
    timeLeft: 'Time left',
  },
  Video: {
    audioDisabled: 'Audio disabled',
    cameraDisabled: 'Camera disabled',
    connectionStatus: {
      authorizing: 'Authorizing',
      connecting: 'Connecting',
      connectingToConference: 'Connecting to conference',
    },
    microphoneDisabled: 'Microphone disabled',
    timeLeft: 'Time left',
  },
  ChatLastMessage: {
    attachment: 'Attachment',
    empty: 'Empty',
    image: 'Image',
  },
}

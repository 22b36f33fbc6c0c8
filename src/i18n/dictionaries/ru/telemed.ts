export const telemed = {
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
      camera:
        'Онлайн-консультации недоступны, так как не предоставлено разрешение на использование камеры',
      cameraAndMicrophone:
        'Онлайн-консультации недоступны, так как не предоставлены разрешения на использование камеры и микрофона',
      enablePermissionsInSettings:
        'Для доступа к онлайн-консультациям необходимо предоставить разрешение на использование камеры и микрофона',
      microphone:
        'Онлайн-консультации недоступны, так как не предоставлено разрешение на использование микрофона',
      openSettings: 'Open settings',
    },
    routeName: 'Route name',
    searchInputPlaceholder: 'Search input placeholder',
    telemedNotAvailableUpdateTheApp:
      'Онлайн-консультации недоступны в этой версии приложения. Пожалуйста, установите последнюю версию',
  },
  TelemedNotAvailable: {
    text: 'Сервис онлайн консультаций\nпока недоступен, следите за\nобновлениями.',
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

/**
 * Russian texts for online consultations: permissions, taking photos, the list of consultations,
 * the video call and the chat preview. Each leaf is a plain string without placeholders, plural
 * forms or variants, so a caller showing the time left has to add the time itself. "timeLeft"
 * exists twice, in lower case for the call status and capitalised for the video, and the two can't
 * be swapped. Refused permissions have separate sentences for camera, microphone and both, because
 * the Russian wording changes from singular to plural. The line breaks in the text of
 * "TelemedNotAvailable" are fixed and set its layout.
 */
export const telemed = {
  hardwarePermissions: {
    camera: {
      avatar: 'Разрешите доступ к камере, чтобы сделать фото профиля',
      avatarAndChat:
        'Разрешите доступ к камере, чтобы сделать фото профиля и отправлять снимки врачу в чате',
    },
  },
  conferenceStateChanged: {
    active: 'Видеозвонок начался, можете подключиться',
    inactive: 'Видеозвонок завершен',
    paused: 'Видеозвонок приостановлен',
    resumed: 'Видеозвонок возобновлен, можете подключиться',
  },
  SelectMedia: {
    accessToPhotosDenied: 'Доступ к фото запрещен. Откройте доступ в настройках устройства',
  },
  TakePhotoOrVideo: {
    failed: {picture: 'Не удалось сделать фото', video: 'Не удалось записать видео'},
    flash: 'Вспышка',
    turn: 'Сменить камеру',
    routeName: 'Снимите фото/видео',
    accessToCameraDenied: 'Доступ к камере запрещен. Откройте доступ в настройках устройства',
    retake: 'Переснять',
    use: 'Использовать',
  },
  Telemed: {
    chatNotAvailable: 'Чат сейчас недоступен',
    openChat: 'Открыть чат',
    routeName: 'Онлайн-консультации',
    searchInputPlaceholder: 'Поиск по специализации',
    activeConsultation: 'Активная консультация',
    myConsultations: 'Мои консультации',
    permissionsNotAvailable: {
      camera:
        'Онлайн-консультации недоступны, так как не предоставлено разрешение на использование камеры',
      microphone:
        'Онлайн-консультации недоступны, так как не предоставлено разрешение на использование микрофона',
      cameraAndMicrophone:
        'Онлайн-консультации недоступны, так как не предоставлены разрешения на использование камеры и микрофона',
      enablePermissionsInSettings:
        'Для доступа к онлайн-консультациям необходимо предоставить разрешение на использование камеры и микрофона',
      openSettings: 'Открыть настройки',
    },
    telemedNotAvailableUpdateTheApp:
      'Онлайн-консультации недоступны в этой версии приложения. Пожалуйста, установите последнюю версию',
  },
  TelemedNotAvailable: {
    text: 'Сервис онлайн консультаций\nпока недоступен, следите за\nобновлениями.',
  },
  TelemedCallStatus: {
    consultationInProgess: 'Идет консультация',
    timeLeft: 'осталось',
  },
  Video: {
    audio: 'Звук',
    microphone: 'Микрофон',
    camera: 'Камера',
    hangup: 'Завершить звонок',
    connectionStatus: {
      connecting: 'Подключаемся к серверу...',
      authorizing: 'Авторизуемся...',
      connectingToConference: 'Подключаемся к звонку...',
    },
    audioDisabled: 'Звук выключен',
    cameraDisabled: 'Камера выключена',
    microphoneDisabled: 'Микрофон выключен',
    timeLeft: 'Осталось',
  },
  ChatLastMessage: {
    attachment: 'Вложение',
    image: 'Изображение',
    empty: 'Сообщений пока нет',
  },
}

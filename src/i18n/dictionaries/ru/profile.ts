/**
 * Holds the Russian texts for the profile, its editing, settings, themes, linked devices and app
 * information. `gender` and `genderOptions` repeat the same words under `F` and `M`, each with a
 * `pet` variant, so a correction belongs in both. Account deletion is worded separately in
 * `EditProfile` and in `Settings`; both warn that the data is lost for good, and that warning
 * should stay in step. The keys under `recordTypes` and `notificationType` are capitalised, unlike
 * most neighbours, and lookups are case-sensitive. Each theme option pairs a label with a text
 * under the same name plus `Description`, for example `dark` and `darkDescription`.
 */
export const profile = {
  Profile: {
    title: 'Профиль',
    patient: 'Пациент',
    card: 'Карта',
    phone: 'Телефон',
    logoutConfirmDialog: {
      title: 'Выйти из учетной записи?',
      cancel: 'Отмена',
      logout: 'Выйти',
    },
  },
  ProfileReferral: {
    reminderTitle: 'Запишитесь на прием по направлению',
  },
  EditProfile: {
    avatarOptions: {
      photo: 'Выбрать из галереи',
      camera: 'Сделать снимок',
      delete: 'Удалить фото',
      cancel: 'Отмена',
    },
    birthDate: {
      placeholder: 'Не указано',
    },
    cameraAccessDeniedModal: {
      title: 'Нет доступа к камере',
      description: 'Чтобы сделать фото профиля, разрешите доступ к камере в настройках.',
      settings: 'Открыть настройки',
      cancel: 'Отмена',
    },
    deleteAccount: {
      button: 'Удалить профиль',
      confirmationModal: {
        title: 'Удалить профиль?',
        message: 'Все данные будут безвозвратно удалены.',
      },
    },
    demoUserNotice: 'На демо аккаунте нельзя редактировать контакты',
    siblingNotice:
      'Данные профиля загружены клиникой. Если Вы нашли ошибку, обратитесь в регистратуру клиники',
    gender: {
      F: {
        default: 'Женский',
        pet: 'Самка',
      },
      M: {
        default: 'Мужской',
        pet: 'Самец',
      },
    },
    genderOptions: {
      F: {
        default: 'Женский',
        pet: 'Самка',
      },
      M: {
        default: 'Мужской',
        pet: 'Самец',
      },
    },
    insuranceDms: {
      company: 'Страховая компания',
      policy: 'Номер полиса',
      dateEnd: 'Действует до',
      policyExpired: 'Срок действия полиса истек',
    },
    saveInfoSuccess: 'Данные сохранены',
  },
  AvatarPreview: {
    routeName: 'Фото профиля',
  },
  Settings: {
    title: 'Настройки',
    pinAndTouchId: 'PIN-код и Touch ID',
    pinAndFaceId: 'PIN-код и Face ID',
    password: 'Сменить пароль',
    passwordChangeDisabledForSubAccount:
      'Вы не можете изменить пароль дополнительной учетной записи, если Вы хотите поменять свой пароль, смените пользователя',
    appLanguage: 'Язык приложения',
    aboutApp: 'О приложении',
    deleteAccount: 'Удалить профиль',
    deleteAccountConfirmDialog: {
      title: 'Вы уверены, что хотите удалить свой профиль?',
      text: 'Все данные будут безвозвратно удалены.',
      cancel: 'Отмена',
      deleteAccount: 'Удалить',
    },
  },
  ThemeSettings: {
    routeName: 'Тема оформления',
    description: 'Выберите тему оформления приложения',
    system: 'Системная',
    systemDescription: 'Использовать тему системы',
    light: 'Светлая',
    lightDescription: 'Светлое оформление',
    dark: 'Тёмная',
    darkDescription: 'Тёмное оформление',
  },
  SignedInDevices: {
    routeName: 'Привязанные устройства',
    currentDevice: 'Текущее устройство',
    unknownDevice: 'Неизвестное устройство',
    signOut: 'Отвязать',
  },
  NotificationSettings: {
    routeName: 'Настройки уведомлений',
    recordTypes: {
      Visit: 'Запись на приём',
      OnlineConsultation: 'Онлайн-консультация',
      Mmk: 'Электронная медицинская карта',
      Invoice: 'Счета',
      External: 'Информационное сообщение',
    },
    notificationType: {
      Email: 'Электронная почта',
      FirebasePush: 'Пуш-уведомления',
      Sms: 'СМС',
    },
  },
  AboutApp: {
    routeName: 'О приложении',
    appVersion: 'Версия приложения',
    appBuild: 'Номер сборки',
    branch: 'Ветка сборки',
    yandexMaps: 'В приложении используются Яндекс Карты',
    yandexMapsLink: 'Условия использования',
    appCode: 'Код приложения',
    bundleId: 'Идентификатор приложения',
    apiUrl: 'Адрес сервера',
    apiLangCode: 'Язык сервера',
  },
  DevSettings: {
    routeName: 'Настройки разработчика',
  },
  Faq: {
    title: 'Вопрос-ответ',
  },
}

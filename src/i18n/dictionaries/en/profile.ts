import type {profile as ru} from '../ru/profile'

export const profile: typeof ru = {
  Profile: {
    card: 'Card',
    logoutConfirmDialog: {
      cancel: 'Cancel',
      logout: 'Logout',
      title: 'Title',
    },
    patient: 'Patient',
    phone: 'Phone',
    title: 'Title',
  },
  ProfileReferral: {
    reminderTitle: 'Reminder title',
  },
  EditProfile: {
    avatarOptions: {
      camera: 'Camera',
      cancel: 'Cancel',
      delete: 'Delete',
      photo: 'Photo',
    },
    birthDate: {
      placeholder: 'Placeholder',
    },
    cameraAccessDeniedModal: {
      cancel: 'Cancel',
      description: 'Description',
      settings: 'Settings',
      title: 'Title',
    },
    deleteAccount: {
      button: 'Button',
      confirmationModal: {
        message: 'Message',
        title: 'Title',
      },
    },
    demoUserNotice: "You can't edit contacts on a demo account.",
    gender: {
      F: {
        default: 'Female',
        pet: 'Female',
      },
      M: {
        default: 'Male',
        pet: 'Male',
      },
    },
    genderOptions: {
      F: {
        default: 'Female',
        pet: 'Female',
      },
      M: {
        default: 'Male',
        pet: 'Male',
      },
    },
    insuranceDms: {
      company: 'Company',
      dateEnd: 'Date end',
      policy: 'Policy',
      policyExpired: 'Policy expired',
    },
    saveInfoSuccess: 'Save info success',
    siblingNotice:
      'Profile data has been uploaded by the clinic. If you find an error, please contact the clinic reception',
  },
  AvatarPreview: {
    routeName: 'Route name',
  },
  Settings: {
    aboutApp: 'About app',
    appLanguage: 'App language',
    deleteAccount: 'Delete account',
    deleteAccountConfirmDialog: {
      cancel: 'Cancel',
      deleteAccount: 'Delete account',
      text: 'Text',
      title: 'Title',
    },
    password: 'Password',
    passwordChangeDisabledForSubAccount:
      'You can not change the password of the additional account, if you want to change your password, change the user',
    pinAndFaceId: 'Pin and face id',
    pinAndTouchId: 'Pin and touch id',
    title: 'Title',
  },
  ThemeSettings: {
    dark: 'Dark',
    darkDescription: 'Dark description',
    description: 'Description',
    light: 'Light',
    lightDescription: 'Light description',
    routeName: 'Route name',
    system: 'System',
    systemDescription: 'System description',
  },
  SignedInDevices: {
    currentDevice: 'Current device',
    routeName: 'Route name',
    signOut: 'Sign out',
    unknownDevice: 'Unknown device',
  },
  NotificationSettings: {
    notificationType: {
      Email: 'E-mail',
      FirebasePush: 'Push',
      Sms: 'SMS',
    },
    recordTypes: {
      External: 'Information message',
      Invoice: 'Invoices',
      Mmk: 'Electronic medical record',
      OnlineConsultation: 'Online consultation',
      Visit: 'Appointment with a doctor',
    },
    routeName: 'Route name',
  },
  AboutApp: {
    apiLangCode: 'Api lang code',
    apiUrl: 'Api url',
    appBuild: 'App build',
    appCode: 'App code',
    appVersion: 'App version',
    branch: 'Branch',
    bundleId: 'Bundle id',
    routeName: 'Route name',
    yandexMaps: 'Yandex maps',
    yandexMapsLink: 'Yandex maps link',
  },
  DevSettings: {
    routeName: 'Route name',
  },
  Faq: {
    title: 'Title',
  },
}

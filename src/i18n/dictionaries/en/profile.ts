/*
 * Supplies the English texts for the patient's profile and for the settings: theme, sessions,
 * notifications, details about the app and deleting the account. Its shape comes from the Russian
 * dictionary, even where English has no use for a distinction. No text here takes a value, so a
 * number or name shown beside one has to be put there by the screen.
 */
import type {profile as ru} from '../ru/profile'

/**
 * In gender and genderOptions the `pet` texts equal the `default` ones in English, but the type
 * requires both branches, so neither can be dropped as a duplicate. Deleting a profile is worded
 * twice, under EditProfile.deleteAccount and under Settings, where the dialog is a separate key
 * beside the button. Both warn that the data will be permanently deleted, so a change to that
 * promise belongs in both. Settings likewise has two labels for the PIN code entry, one for Touch
 * ID and one for Face ID. Under NotificationSettings the keys begin with a capital, unlike most
 * here, and a lookup has to match them exactly: `Sms` is found, `sms` isn't.
 */
export const profile: typeof ru = {
  Profile: {
    title: 'Profile',
    patient: 'Patient',
    card: 'Card',
    phone: 'Phone',
    logoutConfirmDialog: {
      title: 'Are you sure to exit the application?',
      cancel: 'Cancel',
      logout: 'Log out',
    },
  },
  ProfileReferral: {
    reminderTitle: 'Book the visit you were referred for',
  },
  EditProfile: {
    avatarOptions: {
      photo: 'Choose from gallery',
      camera: 'Take a photo',
      delete: 'Delete photo',
      cancel: 'Cancel',
    },
    birthDate: {
      placeholder: 'Not specified',
    },
    cameraAccessDeniedModal: {
      title: 'No access to the camera',
      description: 'To take a profile photo, allow access to the camera in the settings.',
      settings: 'Open settings',
      cancel: 'Cancel',
    },
    deleteAccount: {
      button: 'Delete profile',
      confirmationModal: {
        title: 'Delete the profile?',
        message: 'All data will be permanently deleted.',
      },
    },
    demoUserNotice: "You can't edit contacts on a demo account.",
    siblingNotice:
      'Profile data has been uploaded by the clinic. If you find an error, please contact the clinic reception',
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
      company: 'Insurance company',
      policy: 'Policy number',
      dateEnd: 'Valid until',
      policyExpired: 'The policy has expired',
    },
    saveInfoSuccess: 'The data has been saved',
  },
  AvatarPreview: {
    routeName: 'Profile photo',
  },
  Settings: {
    title: 'Settings',
    pinAndTouchId: 'PIN code and Touch ID',
    pinAndFaceId: 'PIN code and Face ID',
    password: 'Change password',
    passwordChangeDisabledForSubAccount:
      'You can not change the password of the additional account, if you want to change your password, change the user',
    appLanguage: 'App language',
    aboutApp: 'About the app',
    deleteAccount: 'Delete profile',
    deleteAccountConfirmDialog: {
      title: 'Are you sure you want to delete your profile?',
      text: 'All data will be permanently deleted.',
      cancel: 'Cancel',
      deleteAccount: 'Delete',
    },
  },
  ThemeSettings: {
    routeName: 'Theme',
    description: 'Choose your app theme',
    system: 'System',
    systemDescription: 'Use system theme',
    light: 'Light',
    lightDescription: 'Light theme',
    dark: 'Dark',
    darkDescription: 'Dark theme',
  },
  SignedInDevices: {
    routeName: 'Show all sessions',
    currentDevice: 'Current device',
    unknownDevice: 'Unknown device',
    signOut: 'Sign out',
  },
  NotificationSettings: {
    routeName: 'Notification settings',
    recordTypes: {
      Visit: 'Appointment with a doctor',
      OnlineConsultation: 'Online consultation',
      Mmk: 'Electronic medical record',
      Invoice: 'Invoices',
      External: 'Information message',
    },
    notificationType: {
      Email: 'E-mail',
      FirebasePush: 'Push',
      Sms: 'SMS',
    },
  },
  AboutApp: {
    routeName: 'About the app',
    appVersion: 'App version',
    appBuild: 'Build number',
    branch: 'Build branch',
    yandexMaps: 'This app uses Yandex Maps',
    yandexMapsLink: 'Terms of use',
    appCode: 'App code',
    bundleId: 'App identifier',
    apiUrl: 'Server address',
    apiLangCode: 'Server language',
  },
  DevSettings: {
    routeName: 'Developer settings',
  },
  Faq: {
    title: 'Question-Answer',
  },
}

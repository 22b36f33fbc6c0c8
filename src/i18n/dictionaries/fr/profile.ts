/*
 * Contains the French wording for the user's profile and the app's settings: editing personal
 * data, deleting the account, themes, signed-in devices, notification preferences and app
 * information. Related texts are repeated where they serve separate screens, for instance the
 * account deletion warnings under EditProfile and Settings. The object carries no behaviour, and
 * its structure is held to that of the Russian dictionary by the type import.
 */
import type {profile as ru} from '../ru/profile'

/**
 * Gender labels are chosen by F or M and then by default or pet, so F with pet gives "Femelle" and
 * F with default gives "Féminin". gender and genderOptions hold equal French texts but are
 * separate paths, and both are required by the type. The warning that deletion is permanent stands
 * in EditProfile and in Settings, so a change in what is deleted affects both. Capitalised keys in
 * recordTypes and notificationType, such as Visit or FirebasePush, are case-sensitive: a lookup
 * with "visit" finds no text. dateEnd reads "Valable jusqu'au" and needs a date after it to make
 * sense. pinAndTouchId and pinAndFaceId name different biometric methods, so the label has to
 * match the device.
 */
export const profile: typeof ru = {
  Profile: {
    title: 'Profil',
    patient: 'Patient',
    card: 'Dossier',
    phone: 'Téléphone',
    logoutConfirmDialog: {
      title: 'Voulez-vous vraiment vous déconnecter ?',
      cancel: 'Annuler',
      logout: 'Se déconnecter',
    },
  },
  ProfileReferral: {
    reminderTitle: 'Prenez le rendez-vous prescrit par votre médecin',
  },
  EditProfile: {
    avatarOptions: {
      photo: 'Choisir dans la galerie',
      camera: 'Prendre une photo',
      delete: 'Supprimer la photo',
      cancel: 'Annuler',
    },
    birthDate: {
      placeholder: 'Non renseigné',
    },
    cameraAccessDeniedModal: {
      title: "Pas d'accès à l'appareil photo",
      description:
        "Pour prendre votre photo de profil, autorisez l'accès à l'appareil photo dans les paramètres.",
      settings: 'Ouvrir les paramètres',
      cancel: 'Annuler',
    },
    deleteAccount: {
      button: 'Supprimer le profil',
      confirmationModal: {
        title: 'Supprimer le profil ?',
        message: 'Toutes les données seront définitivement supprimées.',
      },
    },
    demoUserNotice: "Les coordonnées d'un compte de démonstration ne sont pas modifiables.",
    siblingNotice:
      "Les données du profil ont été saisies par la clinique. Si vous trouvez une erreur, adressez-vous à l'accueil",
    gender: {
      F: {
        default: 'Féminin',
        pet: 'Femelle',
      },
      M: {
        default: 'Masculin',
        pet: 'Mâle',
      },
    },
    genderOptions: {
      F: {
        default: 'Féminin',
        pet: 'Femelle',
      },
      M: {
        default: 'Masculin',
        pet: 'Mâle',
      },
    },
    insuranceDms: {
      company: "Compagnie d'assurance",
      policy: 'Numéro de police',
      dateEnd: "Valable jusqu'au",
      policyExpired: "La police d'assurance a expiré",
    },
    saveInfoSuccess: 'Les données ont été enregistrées',
  },
  AvatarPreview: {
    routeName: 'Photo de profil',
  },
  Settings: {
    title: 'Paramètres',
    pinAndTouchId: 'Code PIN et Touch ID',
    pinAndFaceId: 'Code PIN et Face ID',
    password: 'Changer le mot de passe',
    passwordChangeDisabledForSubAccount:
      "Vous ne pouvez pas changer le mot de passe d'un compte supplémentaire. Pour changer votre mot de passe, changez d'utilisateur",
    appLanguage: "Langue de l'application",
    aboutApp: "À propos de l'application",
    deleteAccount: 'Supprimer le profil',
    deleteAccountConfirmDialog: {
      title: 'Voulez-vous vraiment supprimer votre profil ?',
      text: 'Toutes les données seront définitivement supprimées.',
      cancel: 'Annuler',
      deleteAccount: 'Supprimer',
    },
  },
  ThemeSettings: {
    routeName: 'Thème',
    description: "Choisissez le thème de l'application",
    system: 'Système',
    systemDescription: 'Utiliser le thème du système',
    light: 'Clair',
    lightDescription: 'Thème clair',
    dark: 'Sombre',
    darkDescription: 'Thème sombre',
  },
  SignedInDevices: {
    routeName: 'Afficher toutes les sessions',
    currentDevice: 'Appareil actuel',
    unknownDevice: 'Appareil inconnu',
    signOut: 'Se déconnecter',
  },
  NotificationSettings: {
    routeName: 'Paramètres de notification',
    recordTypes: {
      Visit: 'Prendre rendez-vous avec un médecin',
      OnlineConsultation: 'Consultation en ligne',
      Mmk: 'Dossier médical électronique',
      Invoice: 'Factures',
      External: "Message d'information",
    },
    notificationType: {
      Email: 'E‑mail',
      FirebasePush: 'Push',
      Sms: 'SMS',
    },
  },
  AboutApp: {
    routeName: "À propos de l'application",
    appVersion: "Version de l'application",
    appBuild: 'Numéro de build',
    branch: 'Branche du build',
    yandexMaps: 'Cette application utilise Yandex Maps',
    yandexMapsLink: "Conditions d'utilisation",
    appCode: "Code de l'application",
    bundleId: "Identifiant de l'application",
    apiUrl: 'Adresse du serveur',
    apiLangCode: 'Langue du serveur',
  },
  DevSettings: {
    routeName: 'Paramètres du développeur',
  },
  Faq: {
    title: 'Question Réponse',
  },
}

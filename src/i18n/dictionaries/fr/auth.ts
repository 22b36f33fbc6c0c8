/*
 * Provides the French texts for getting into an account and looking after its credentials:
 * sign-in, registration, confirmation codes, password and contact changes, PIN and biometric
 * access. It is static data whose nesting must match the Russian dictionary, which is imported as
 * a type and erased on compilation. Several flows have their own success and error texts, so
 * similar sentences appear in more than one group and are edited separately. Tokens such as
 * {{phone}} and {{type}} are left in the strings for the caller's values.
 */
import type {auth as ru} from '../ru/auth'

/**
 * The tokens must survive translation unchanged, since the type sees any string as valid.
 * ResetPassword.emailForm.text already contains "votre", so emailOrPhone repeats the word just
 * before its second noun: the result is "Saisissez votre e‑mail ou votre téléphone pour
 * recevoir…". The reset texts begin with "S'il existe un compte", which avoids telling the reader
 * whether the account exists. Plural entries keep few and many because the shared shape asks for
 * them; 1 reads "1 seconde" and 5 reads "5 secondes". '18years' needs quotes because it starts
 * with a digit. "e‑mail" uses a non-breaking hyphen, so a search with an ordinary hyphen misses
 * it.
 */
export const auth: typeof ru = {
  captchaModal: {
    title: 'Contrôle de sécurité',
  },
  LoginReg: {
    appVersion: 'version',
    demoLogin: 'Accès de démonstration',
    quickAccess: 'Un accès rapide\naux services médicaux',
    signInButton: 'Se connecter',
    signUpButton: "S'inscrire",
  },
  SignInWithEmail: {
    routeName: 'Connexion',
    headTitle: 'Vous êtes déjà patient chez nous ?',
    useEmail: 'Se connecter par e‑mail',
    usePhone: 'Se connecter par téléphone',
    forgotPassword: 'Mot de passe oublié ?',
    signup: {
      part1: "S'il s'agit de votre première consultation, vous devez",
      part2: 'vous inscrire.',
    },
    sendRequestWithoutAuth: 'Envoyer une demande sans inscription',
    esiaButton: 'Se connecter avec Gosuslugi',
  },
  SignInEsia: {
    title: 'Connexion avec Gosuslugi',
    success: 'Vous êtes connecté.',
    error:
      "Une erreur est survenue lors de l'authentification.\n\nVous pouvez réessayer ou choisir un autre mode de connexion.",
    again: 'Réessayer',
  },
  AuthWithQrCode: {
    routeName: 'Connexion sur le site',
    title: 'Scannez le code QR',
    fetchingAuthInfo: 'Lecture du code QR...',
    confirmText: 'Confirmez la connexion au site depuis cet appareil :',
    confirmButton: 'Confirmer',
    confirmError: 'Erreur de connexion',
    invalidQrCode: "Le code QR n'est pas valide. Actualisez-le et réessayez.",
    cameraUnavailable: "L'appareil photo n'est pas disponible.",
    tryAgain: 'Réessayer',
  },
  ConfirmLogin: {
    routeName: 'Code de confirmation',
  },
  ConfirmationCode: {
    title: {
      email: "Confirmation de l'e‑mail",
    },
    text: {
      phone:
        'Nous avons envoyé un message avec un code au {{phone}}.\nSaisissez ce code ci-dessous.',
      email:
        "Nous avons envoyé un message avec un code à l'adresse {{email}}.\nSaisissez ce code ci-dessous.",
      call: 'Un robot va appeler le {{phone}}.\nSaisissez ci-dessous le code dicté.',
      telegram:
        'Nous avons envoyé un message avec un code sur Telegram.\nSaisissez ce code ci-dessous.',
      default: 'Nous avons envoyé un message avec un code.\nSaisissez ce code ci-dessous.',
    },
    codeCanBeSendOnlyAfterXSecs: {
      one: 'Vous pourrez demander un nouveau code dans {{count}} seconde',
      few: 'Vous pourrez demander un nouveau code dans {{count}} secondes',
      many: 'Vous pourrez demander un nouveau code dans {{count}} secondes',
      other: 'Vous pourrez demander un nouveau code dans {{count}} secondes',
    },
    resend: 'Renvoyer',
    sendCodeAgain: 'Renvoyer le code',
    changePhone: 'Autre numéro de téléphone',
    changeEmail: 'Autre e‑mail',
  },
  SignUp: {
    errors: {
      blankEmail: "L'e‑mail ne peut pas être vide",
    },
  },
  SignUpWithEmail: {
    routeName: 'Inscription',
    fullNameText: 'Indiquez votre nom complet et votre date de naissance',
    phoneOrEmailLabel: 'Téléphone ou e‑mail',
    phoneOrEmailText: 'Indiquez votre téléphone ou votre e‑mail',
    phoneLabel: 'Téléphone',
    phoneText: 'Indiquez un téléphone de contact',
    passwordText: 'Créez un mot de passe',
    passwordLabel: 'Mot de passe',
    passwordRepeatLabel: 'Confirmez le mot de passe',
    agreements: {
      '18years': "J'ai 18 ans révolus",
    },
    errors: {
      consentMissing: 'Pour vous inscrire, acceptez les conditions de la clinique',
      INVALID_PHONE_NUMBER_FORMAT: 'Numéro de téléphone incorrect',
    },
  },
  SignUpWithEmailStep1Fio: {
    lastEqualsFirstNameError: 'Le prénom ne doit pas être identique au nom.',
  },
  SignUpWithEmailStep3Email: {
    email: 'E‑mail',
  },
  ResetPassword: {
    routeName: 'Réinitialisation du mot de passe',
    emailForm: {
      text: 'Saisissez votre {{value}} pour recevoir un code de réinitialisation du mot de passe.',
      email: 'e‑mail',
      phone: 'téléphone',
      emailOrPhone: 'e‑mail ou votre téléphone',
    },
    confirmationCodeForm: {
      text: {
        email:
          "S'il existe un compte avec l'e‑mail {{email}}, nous allons envoyer un message avec un code.\nSaisissez ce code ci-dessous.",
        phone:
          "S'il existe un compte avec le téléphone {{phone}}, nous allons envoyer un message avec un code.\nSaisissez ce code ci-dessous.",
      },
    },
    newPasswordForm: {
      text: 'Définissez un nouveau mot de passe',
    },
    success: 'Merci, votre mot de passe a été modifié.',
    errors: {
      EMPTY_EMAIL: 'E‑mail non renseigné',
      default: 'Impossible de réinitialiser le mot de passe',
    },
  },
  ChangePassword: {
    routeName: 'Changement de mot de passe',
    chooseLogin: 'Où envoyer le code de confirmation ?',
    newPasswordForm: {
      text: 'Créez un nouveau mot de passe',
    },
    success: 'Merci, votre mot de passe a été modifié.',
    successSecondary: 'Reconnectez-vous après le changement de mot de passe.',
    errors: {
      default: 'Impossible de modifier le mot de passe',
    },
  },
  ChangeEmail: {
    routeNameEmail: "Changement d'e‑mail",
    routeNamePhone: 'Changement de téléphone',
    passwordForm: {
      text: 'Saisissez votre mot de passe pour confirmer la modification',
    },
    successEmail: 'Votre e‑mail a été modifié',
    successPhone: 'Votre numéro de téléphone a été modifié',
    errors: {
      default: 'Impossible de modifier les données',
    },
  },
  Pin: {
    createPin: 'Définissez un code PIN',
    enterCurrentPin: 'Saisissez le code PIN actuel',
    repeatPin: 'Répétez le code PIN',
  },
  pinAndTouchId: {
    pinCode: 'Code PIN',
    changePin: 'Modifier le code PIN',
    pinChanged: 'Le code PIN a été modifié',
    enterPass: 'Saisissez le mot de passe',
    loginBy: 'Accès avec {{type}}',
    enableLoginBy: "Autoriser l'accès avec {{type}}",
    usingTouchId: "Voulez-vous utiliser {{type}} pour accéder à l'application ?",
    askTouch: "Posez votre doigt pour accéder à l'application",
    askFace: "Montrez votre visage pour accéder à l'application",
    touchIdError: "Impossible d'utiliser {{type}} pour accéder à l'application",
  },
}

/*
 * Supplies the English texts for signing in, registering, confirming a code, changing a password
 * or contact, and the PIN code. The Russian dictionary sets the shape: the import is for its type
 * alone, so it is gone at run time, and a key that is missing or misspelled here fails to compile.
 * Names in double braces mark where a value goes; the compiler can't check those, but the
 * dictionaries test compares them with the Russian ones.
 */
import type {auth as ru} from '../ru/auth'

/**
 * Some texts only work together. signup.part1 stops at "you need" and part2 goes on with "to get
 * registered.", so reword them as a pair. The lower-case words beside ResetPassword.emailForm.text
 * fit its {{value}}: emailOrPhone gives "Enter your email or phone number to receive a password
 * reset code." The texts of confirmationCodeForm begin with "If a user", so they hold true whether
 * or not the account exists. codeCanBeSendOnlyAfterXSecs has four plural forms because the type
 * asks for them; English needs `one` and `other`, and `few` and `many` repeat `other`.
 */
export const auth: typeof ru = {
  captchaModal: {
    title: 'Security check',
  },
  LoginReg: {
    appVersion: 'version',
    demoLogin: 'Demo Login',
    quickAccess: 'Quick access\nto medical services',
    signInButton: 'Sign In',
    signUpButton: 'Sign Up',
  },
  SignInWithEmail: {
    routeName: 'Sign In',
    headTitle: 'Are you already our patient?',
    useEmail: 'Login with email',
    usePhone: 'Login with phone',
    forgotPassword: 'Forgot your password?',
    signup: {
      part1: "In case it's your first consultation, you need",
      part2: 'to get registered.',
    },
    sendRequestWithoutAuth: 'Leave request without registration',
    esiaButton: 'Sign in with Gosuslugi',
  },
  SignInEsia: {
    title: 'Login via Gosuslugi',
    success: 'You have successfully logged in.',
    error:
      'An error occurred during authorization.\n\nYou can try again or choose a different login method.',
    again: 'Try again',
  },
  AuthWithQrCode: {
    routeName: 'Login on web',
    title: 'Scan QR code',
    fetchingAuthInfo: 'Processing QR code info...',
    confirmText: 'Confirm sign-in from device',
    confirmButton: 'Confirm',
    confirmError: 'Login error',
    invalidQrCode: 'QR code is invalid. Please refresh QR code and try again.',
    cameraUnavailable: 'Camera is unavailable.',
    tryAgain: 'Try again',
  },
  ConfirmLogin: {
    routeName: 'Confirmation code',
  },
  ConfirmationCode: {
    title: {
      email: 'Email confirmation',
    },
    text: {
      phone:
        'We sent a message with a code to phone {{phone}}.\nEnter the code from the message below.',
      email:
        'We sent a message with a code to email {{email}}.\nEnter the code from the message below.',
      call: 'A robot will call the phone {{phone}}.\nEnter the dictated code below.',
      telegram:
        'We sent a message with a code to Telegram.\nEnter the code from the message below.',
      default: 'We sent a message with a code.\nEnter the code from the message below.',
    },
    codeCanBeSendOnlyAfterXSecs: {
      one: 'A new code can only be sent in {{count}} second',
      few: 'A new code can only be sent in {{count}} seconds',
      many: 'A new code can only be sent in {{count}} seconds',
      other: 'A new code can only be sent in {{count}} seconds',
    },
    resend: 'Resend',
    sendCodeAgain: 'Send the code again',
    changePhone: 'Another phone number',
    changeEmail: 'Another email',
  },
  SignUp: {
    errors: {
      blankEmail: 'The email cannot be empty',
    },
  },
  SignUpWithEmail: {
    routeName: 'Registration',
    fullNameText: 'Enter your full name and birth date',
    phoneOrEmailLabel: 'Phone or email',
    phoneOrEmailText: 'Specify phone or email',
    phoneLabel: 'Phone',
    phoneText: 'Specify contact phone',
    passwordText: 'Create a password',
    passwordLabel: 'Password',
    passwordRepeatLabel: 'Confirm password',
    agreements: {
      '18years': 'I am at least 18 years old',
    },
    errors: {
      consentMissing: "To register, accept the clinic's terms",
      INVALID_PHONE_NUMBER_FORMAT: 'Invalid phone number',
    },
  },
  SignUpWithEmailStep1Fio: {
    lastEqualsFirstNameError: 'The first name must not be the same as the last name.',
  },
  SignUpWithEmailStep3Email: {
    email: 'Email',
  },
  ResetPassword: {
    routeName: 'Password reset',
    emailForm: {
      text: 'Enter your {{value}} to receive a password reset code.',
      email: 'email',
      phone: 'phone',
      emailOrPhone: 'email or phone number',
    },
    confirmationCodeForm: {
      text: {
        email:
          'If a user with email {{email}} exists, we will send a message with a code soon.\nEnter the code from the message below.',
        phone:
          'If a user with phone {{phone}} exists, we will send a message with a code soon.\nEnter the code from the message below.',
      },
    },
    newPasswordForm: {
      text: 'Set a new password',
    },
    success: 'Thank you, your password has been changed.',
    errors: {
      EMPTY_EMAIL: 'Email not specified',
      default: 'Failed to reset the password',
    },
  },
  ChangePassword: {
    routeName: 'Password change',
    chooseLogin: 'Where to send the confirmation code?',
    newPasswordForm: {
      text: 'Create a new password',
    },
    success: 'Thank you, your password has been changed.',
    successSecondary: 'Please login after you change your password.',
    errors: {
      default: 'Failed to change the password',
    },
  },
  ChangeEmail: {
    routeNameEmail: 'Email change',
    routeNamePhone: 'Phone change',
    passwordForm: {
      text: 'Enter your password to confirm the change',
    },
    successEmail: 'Your email has been changed',
    successPhone: 'Your phone number has been changed',
    errors: {
      default: 'Failed to change the data',
    },
  },
  Pin: {
    createPin: 'Set a PIN code',
    enterCurrentPin: 'Enter the current PIN code',
    repeatPin: 'Repeat the PIN code',
  },
  pinAndTouchId: {
    pinCode: 'PIN code',
    changePin: 'Edit PIN code',
    pinChanged: 'The PIN code was successfully changed',
    enterPass: 'Enter password',
    loginBy: 'Enter by {{type}}',
    enableLoginBy: 'Allow access with {{type}}',
    usingTouchId: 'Would you like to use {{type}} to login to application?',
    askTouch: 'Press your finger to enter the app',
    askFace: 'Show your face to enter the application',
    touchIdError: 'Failed to use {{type}} to login to the application',
  },
}

import type {auth as ru} from '../ru/auth'

export const auth: typeof ru = {
  captchaModal: {
    title: 'Security check',
  },
  LoginReg: {
    appVersion: 'App version',
    demoLogin: 'Demo login',
    quickAccess: 'Quick access',
    signInButton: 'Sign in button',
    signUpButton: 'Sign up button',
  },
  SignInWithEmail: {
    esiaButton: 'Esia button',
    forgotPassword: 'Forgot password',
    headTitle: 'Head title',
    routeName: 'Route name',
    sendRequestWithoutAuth: 'Send request without auth',
    signup: {
      part1: 'Part1',
      part2: 'Part2',
    },
    useEmail: 'Use email',
    usePhone: 'Use phone',
  },
  SignInEsia: {
    again: 'Again',
    error:
      'An error occurred during authorization.\n\nYou can try again or choose a different login method.',
    success: 'You have successfully logged in.',
    title: 'Title',
  },
  AuthWithQrCode: {
    cameraUnavailable: 'Camera is unavailable.',
    confirmButton: 'Confirm button',
    confirmError: 'Login error',
    confirmText: 'Confirm text',
    fetchingAuthInfo: 'Fetching auth info',
    invalidQrCode: 'QR code is invalid. Please refresh QR code and try again.',
    routeName: 'Route name',
    title: 'Title',
    tryAgain: 'Try again',
  },
  ConfirmLogin: {
    routeName: 'Route name',
  },
  ConfirmationCode: {
    changeEmail: 'Change email',
    changePhone: 'Change phone',
    codeCanBeSendOnlyAfterXSecs: {
      few: 'A new code can only be sent in {{count}} seconds',
      many: 'A new code can only be sent in {{count}} seconds',
      one: 'A new code can only be sent in {{count}} second',
      other: 'A new code can only be sent in {{count}} seconds',
    },
    resend: 'Resend',
    sendCodeAgain: 'Send code again',
    text: {
      call: 'A robot will call the phone {{phone}}.\nEnter the dictated code below.',
      default: 'Text',
      email:
        'We sent a message with a code to email {{email}}.\nEnter the code from the message below.',
      phone:
        'We sent a message with a code to phone {{phone}}.\nEnter the code from the message below.',
      telegram:
        'We sent a message with a code to Telegram.\nEnter the code from the message below.',
    },
    title: {
      email: 'Email',
    },
  },
  SignUp: {
    errors: {
      blankEmail: 'The email cannot be empty',
    },
  },
  SignUpWithEmail: {
    agreements: {
      '18years': '18years',
    },
    errors: {
      INVALID_PHONE_NUMBER_FORMAT: 'Invalid phone number',
    },
    fullNameText: 'Full name text',
    passwordLabel: 'Password label',
    passwordRepeatLabel: 'Password repeat label',
    passwordText: 'Password text',
    phoneLabel: 'Phone label',
    phoneOrEmailLabel: 'Phone or email label',
    phoneOrEmailText: 'Phone or email text',
    phoneText: 'Phone text',
    routeName: 'Route name',
  },
  SignUpWithEmailStep1Fio: {
    lastEqualsFirstNameError: 'The first name must not be the same as the last name.',
  },
  SignUpWithEmailStep3Email: {
    email: 'Email',
  },
  ResetPassword: {
    confirmationCodeForm: {
      text: {
        email:
          'If a user with email {{email}} exists, we will send a message with a code soon.\nEnter the code from the message below.',
        phone:
          'If a user with phone {{phone}} exists, we will send a message with a code soon.\nEnter the code from the message below.',
      },
    },
    emailForm: {
      email: 'Email',
      emailOrPhone: 'Email or phone',
      phone: 'Phone',
      text: 'Enter your {{value}} to receive a password reset code.',
    },
    errors: {
      default: 'Errors',
      EMPTY_EMAIL: 'Email not specified',
    },
    newPasswordForm: {
      text: 'Text',
    },
    routeName: 'Route name',
    success: 'Thank you, your password has been changed.',
  },
  ChangePassword: {
    chooseLogin: 'Choose login',
    errors: {
      default: 'Errors',
    },
    newPasswordForm: {
      text: 'Text',
    },
    routeName: 'Route name',
    success: 'Thank you, your password has been changed.',
    successSecondary: 'Please login after you change your password.',
  },
  ChangeEmail: {
    errors: {
      default: 'Errors',
    },
    passwordForm: {
      text: 'Text',
    },
    routeNameEmail: 'Route name email',
    routeNamePhone: 'Route name phone',
    successEmail: 'Your email has been changed',
    successPhone: 'Your phone number has been changed',
  },
  Pin: {
    createPin: 'Create pin',
    enterCurrentPin: 'Enter current pin',
    repeatPin: 'Repeat pin',
  },
  pinAndTouchId: {
    askFace: 'Ask face',
    askTouch: 'Ask touch',
    changePin: 'Change pin',
    disablePin: 'Disable pin',
    enableLoginBy: 'Allow access with {{type}}',
    enterPass: 'Enter pass',
    loginBy: 'Enter by {{type}}',
    loginByPin: 'Login by pin',
    pinChanged: 'Pin changed',
    pinCode: 'Pin code',
    pinDisabled: 'Pin disabled',
    setPin: 'Set pin',
    touchIdError: 'Failed to use {{type}} to login to the application',
    usingTouchId: 'Would you like to use {{type}} to login to application?',
  },
}

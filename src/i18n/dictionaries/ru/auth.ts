export const auth = {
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
      'Во время авторизации произошла ошибка.\n\nВы можете попробовать ещё раз или выбрать другой способ входа.',
    success: 'Вы успешно авторизовались через Госуслуги.',
    title: 'Title',
  },
  AuthWithQrCode: {
    cameraUnavailable: 'Камера не найдена или не предоставлены разрешения.',
    confirmButton: 'Confirm button',
    confirmError: 'Ошибка авторизации',
    confirmText: 'Confirm text',
    fetchingAuthInfo: 'Fetching auth info',
    invalidQrCode: 'Некорректный QR код.\n\nПожалуйста, обновите QR код и попробуйте снова.',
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
      few: 'Новый код может быть выслан только через {{count}} секунды',
      many: 'Новый код может быть выслан только через {{count}} секунд',
      one: 'Новый код может быть выслан только через {{count}} секунду',
      other: 'Новый код может быть выслан только через {{count}} секунд',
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
      blankEmail: 'Email не может быть пустым',
    },
  },
  SignUpWithEmail: {
    agreements: {
      '18years': '18years',
    },
    errors: {
      INVALID_PHONE_NUMBER_FORMAT: 'Неверно указан номер телефона',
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
    lastEqualsFirstNameError: 'Имя не должно совпадать с фамилией',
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
      EMPTY_EMAIL: 'Не указан email',
    },
    newPasswordForm: {
      text: 'Text',
    },
    routeName: 'Route name',
    success: 'Спасибо, Ваш пароль изменен',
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
    success: 'Спасибо, Ваш пароль изменен',
    successSecondary: 'После смены пароля авторизуйтесь в приложении заново.',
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
    successEmail: 'Спасибо, Ваш email изменен',
    successPhone: 'Спасибо, Ваш номер телефона изменен',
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

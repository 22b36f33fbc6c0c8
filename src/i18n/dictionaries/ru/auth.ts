/**
 * Holds the Russian texts for signing in, registering, confirming codes, changing credentials and
 * unlocking by PIN or biometrics. Callers pick a variant by key and fill the `{{...}}`
 * placeholders, whose names must match the values passed. `ConfirmationCode.text` varies by
 * delivery channel: `phone` and `call` need `{{phone}}`, `email` needs `{{email}}`, while
 * `telegram` and `default` need nothing. The resend countdown follows Russian plural categories:
 * 21 takes `one` (секунду), 3 takes `few` (секунды), 5 and 11 take `many` (секунд), and fractions
 * take `other`. The reset texts say "if the user exists", so they do not reveal whether an account
 * was found.
 */
export const auth = {
  captchaModal: {
    title: 'Проверка безопасности',
  },
  LoginReg: {
    appVersion: 'версия',
    demoLogin: 'Демо-вход',
    quickAccess: 'Быстрый доступ\nк медицинским услугам',
    signInButton: 'Войти',
    signUpButton: 'Зарегистрироваться',
  },
  SignInWithEmail: {
    routeName: 'Вход',
    headTitle: 'Вы уже наш пациент?',
    useEmail: 'Войти по email',
    usePhone: 'Войти по телефону',
    forgotPassword: 'Забыли пароль?',
    signup: {
      part1: 'Если это Ваша первая консультация, необходимо',
      part2: 'зарегистрироваться.',
    },
    sendRequestWithoutAuth: 'Оставить заявку без регистрации',
    esiaButton: 'Войти через Госуслуги',
  },
  SignInEsia: {
    title: 'Вход через Госуслуги',
    success: 'Вы успешно авторизовались через Госуслуги.',
    error:
      'Во время авторизации произошла ошибка.\n\nВы можете попробовать ещё раз или выбрать другой способ входа.',
    again: 'Попробовать снова',
  },
  AuthWithQrCode: {
    routeName: 'Вход на сайт',
    title: 'Отсканируйте QR-код',
    fetchingAuthInfo: 'Обрабатываем данные QR-кода...',
    confirmText: 'Подтвердите вход на сайт с этого устройства:',
    confirmButton: 'Подтвердить',
    confirmError: 'Ошибка авторизации',
    invalidQrCode: 'Некорректный QR код.\n\nПожалуйста, обновите QR код и попробуйте снова.',
    cameraUnavailable: 'Камера не найдена или не предоставлены разрешения.',
    tryAgain: 'Попробовать снова',
  },
  ConfirmLogin: {
    routeName: 'Код подтверждения',
  },
  ConfirmationCode: {
    title: {
      email: 'Подтверждение email',
    },
    text: {
      phone: 'Мы отправили сообщение с кодом на номер {{phone}}.\nВведите код из сообщения ниже.',
      email: 'Мы отправили письмо с кодом на почту {{email}}.\nВведите код из письма ниже.',
      call: 'На номер {{phone}} позвонит робот.\nВведите продиктованный код ниже.',
      telegram: 'Мы отправили сообщение с кодом в Telegram.\nВведите код из сообщения ниже.',
      default: 'Мы отправили сообщение с кодом.\nВведите код из сообщения ниже.',
    },
    codeCanBeSendOnlyAfterXSecs: {
      one: 'Новый код может быть выслан только через {{count}} секунду',
      few: 'Новый код может быть выслан только через {{count}} секунды',
      many: 'Новый код может быть выслан только через {{count}} секунд',
      other: 'Новый код может быть выслан только через {{count}} секунд',
    },
    resend: 'Отправить повторно',
    sendCodeAgain: 'Отправить код ещё раз',
    changePhone: 'Другой номер телефона',
    changeEmail: 'Другой email',
  },
  SignUp: {
    errors: {
      blankEmail: 'Email не может быть пустым',
    },
  },
  SignUpWithEmail: {
    routeName: 'Регистрация',
    fullNameText: 'Укажите ФИО и дату рождения',
    phoneOrEmailLabel: 'Телефон или email',
    phoneOrEmailText: 'Укажите телефон или email',
    phoneLabel: 'Телефон',
    phoneText: 'Укажите контактный телефон',
    passwordText: 'Придумайте пароль',
    passwordLabel: 'Пароль',
    passwordRepeatLabel: 'Повторите пароль',
    agreements: {
      '18years': 'Мне исполнилось 18 лет',
    },
    errors: {
      consentMissing: 'Чтобы зарегистрироваться, примите условия клиники',
      INVALID_PHONE_NUMBER_FORMAT: 'Неверно указан номер телефона',
    },
  },
  SignUpWithEmailStep1Fio: {
    lastEqualsFirstNameError: 'Имя не должно совпадать с фамилией',
  },
  SignUpWithEmailStep3Email: {
    email: 'Email',
  },
  ResetPassword: {
    routeName: 'Сброс пароля',
    emailForm: {
      text: 'Введите {{value}}, чтобы получить код для сброса пароля.',
      email: 'email',
      phone: 'телефон',
      emailOrPhone: 'email или телефон',
    },
    confirmationCodeForm: {
      text: {
        email:
          'Если пользователь с email {{email}} существует, мы скоро отправим письмо с кодом.\nВведите код из письма ниже.',
        phone:
          'Если пользователь с телефоном {{phone}} существует, мы скоро отправим сообщение с кодом.\nВведите код из сообщения ниже.',
      },
    },
    newPasswordForm: {
      text: 'Задайте новый пароль',
    },
    success: 'Спасибо, Ваш пароль изменен',
    errors: {
      EMPTY_EMAIL: 'Не указан email',
      default: 'Не удалось сбросить пароль',
    },
  },
  ChangePassword: {
    routeName: 'Смена пароля',
    chooseLogin: 'Куда отправить код подтверждения?',
    newPasswordForm: {
      text: 'Придумайте новый пароль',
    },
    success: 'Спасибо, Ваш пароль изменен',
    successSecondary: 'После смены пароля авторизуйтесь в приложении заново.',
    errors: {
      default: 'Не удалось изменить пароль',
    },
  },
  ChangeEmail: {
    routeNameEmail: 'Смена email',
    routeNamePhone: 'Смена телефона',
    passwordForm: {
      text: 'Введите пароль, чтобы подтвердить изменение',
    },
    successEmail: 'Спасибо, Ваш email изменен',
    successPhone: 'Спасибо, Ваш номер телефона изменен',
    errors: {
      default: 'Не удалось изменить данные',
    },
  },
  Pin: {
    createPin: 'Задайте PIN-код',
    enterCurrentPin: 'Введите текущий PIN-код',
    repeatPin: 'Повторите PIN-код',
  },
  pinAndTouchId: {
    pinCode: 'PIN-код',
    changePin: 'Изменить PIN-код',
    pinChanged: 'PIN-код успешно изменен',
    enterPass: 'Введите пароль',
    loginBy: 'Вход по {{type}}',
    enableLoginBy: 'Разрешить вход по {{type}}',
    usingTouchId: 'Использовать {{type}} для входа в приложение?',
    askTouch: 'Приложите палец, чтобы войти в приложение',
    askFace: 'Покажите лицо, чтобы войти в приложение',
    touchIdError: 'Не удалось использовать {{type}} для входа в приложение',
  },
}

export const forms = {
  validations: {
    errors: {
      doesntMeetRequirements: 'Does not meet the requirements',
      incorrectFormat: 'Incorrect format',
      maxLength: 'Maximum length {{count}}',
      passwordsMismatch: 'passwords must be the same',
    },
    letters: {
      few: 'символа',
      many: 'символов',
      one: 'символ',
      other: 'символ',
    },
    rules: {
      capitalized: 'минимум 1 заглавная латинская буква',
      lowercased: 'минимум 1 строчная латинская буква',
      minimumLength: 'минимум {{count}} символов',
      numbers: 'минимум 1 цифра',
      specialSymbols: 'минимум 1 спецсимвол',
    },
  },
  form: {
    address: 'Address',
    anonymously: 'Anonymously',
    birthDate: 'Birth date',
    confirmData: 'Confirm data',
    email: {
      label: 'Your email',
      placeholder: 'Enter email',
    },
    emailOrPhone: 'Email or phone',
    enterConfirmationCode: 'Enter confirmation code',
    enterEmailOrPhone: 'Enter email or phone',
    enterPassword: 'Enter password',
    firstName: {
      default: 'Имя',
      pet: 'Кличка',
    },
    gender: 'Gender',
    lastName: {
      default: 'Фамилия',
      pet: 'Прозвище',
    },
    maxLength: 'Characters {{value}}/{{max}}',
    middleName: 'Middle name',
    password: 'Password',
    phone: 'Phone',
  },
  DateInput: {
    errors: {
      incorrectDate: 'Incorrect date',
    },
    placeholder: 'DD.MM.YYYY',
  },
}

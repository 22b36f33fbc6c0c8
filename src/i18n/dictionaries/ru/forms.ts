/**
 * Holds the Russian texts for form labels, placeholders and validation messages. The password
 * `rules` only describe requirements; the checks run elsewhere, so a changed rule needs its text
 * changed as well. The two `maxLength` texts take different placeholders: the validation error
 * uses `{{count}}`, while the form counter uses `{{value}}` and `{{max}}`, giving "Символов
 * 12/200" for 12 of 200. `letters` holds the bare noun without a number, so the caller has to
 * supply the count. `firstName` and `lastName` have a `pet` variant with different words for
 * animals. The date placeholder shows day, month, year, separated by dots.
 */
export const forms = {
  validations: {
    errors: {
      doesntMeetRequirements: 'Не соответствует требованиям',
      incorrectFormat: 'Некорректный формат',
      maxLength: 'Максимальная длина {{count}}',
      passwordsMismatch: 'Пароли должны совпадать',
    },
    letters: {
      one: 'символ',
      few: 'символа',
      many: 'символов',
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
    address: 'Адрес',
    anonymously: 'Анонимно',
    birthDate: 'Дата рождения',
    confirmData: 'Подтвердите данные',
    email: {
      label: 'Ваш email',
      placeholder: 'Введите email',
    },
    emailOrPhone: 'Email или телефон',
    enterConfirmationCode: 'Введите код подтверждения',
    enterEmailOrPhone: 'Введите email или телефон',
    enterPassword: 'Введите пароль',
    firstName: {
      default: 'Имя',
      pet: 'Кличка',
    },
    gender: 'Пол',
    lastName: {
      default: 'Фамилия',
      pet: 'Прозвище',
    },
    maxLength: 'Символов {{value}}/{{max}}',
    middleName: 'Отчество',
    password: 'Пароль',
    phone: 'Телефон',
  },
  DateInput: {
    errors: {
      incorrectDate: 'Некорректная дата',
    },
    placeholder: 'ДД.ММ.ГГГГ',
  },
}

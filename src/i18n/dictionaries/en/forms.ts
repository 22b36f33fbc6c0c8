/*
 * Supplies the English labels, hints and error texts that the app's forms share, with some worded
 * differently for a pet clinic.
 */
import type {forms as ru} from '../ru/forms'

/**
 * firstName and lastName have a `pet` branch beside `default`: after setUiType('pet'),
 * `form.firstName` reads "Pet name" instead of "First name". The key stays the same, so a form
 * needn't know which clinic it serves. form.maxLength counts what is typed, so 12 of 200 reads
 * "Characters 12/200", while validations.errors.maxLength names just the limit. `letters` holds
 * the bare noun in its plural forms, without a number. The date placeholder tells the user to type
 * the day first, with dots between the parts.
 */
export const forms: typeof ru = {
  validations: {
    errors: {
      doesntMeetRequirements: 'Does not meet the requirements',
      incorrectFormat: 'Incorrect format',
      maxLength: 'Maximum length {{count}}',
      passwordsMismatch: 'passwords must be the same',
    },
    letters: {
      one: 'letter',
      few: 'letters',
      many: 'letters',
      other: 'letters',
    },
    rules: {
      capitalized: '1 capital letter',
      lowercased: '1 lowercase letter',
      minimumLength: 'minimal length {{count}}',
      numbers: '1 digit',
      specialSymbols: '1 special character',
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
      default: 'First name',
      pet: 'Pet name',
    },
    gender: 'Gender',
    lastName: {
      default: 'Last name',
      pet: 'Pet nickname',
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

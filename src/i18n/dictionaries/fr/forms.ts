/*
 * Holds the French labels, placeholders and validation messages shared by forms, including
 * password rules and date entry. Keys follow the Russian dictionary, and limits that vary are left
 * as tokens in the text.
 */
import type {forms as ru} from '../ru/forms'

/**
 * minimumLength takes its limit from {{count}}, but the other password rules have the digit 1
 * written into the text, so a stricter rule needs new wording. letters gives the noun without a
 * number, as "caractère" or "caractères". form.maxLength shows progress: value 12 and max 200 give
 * "Caractères 12/200". Names have a pet variant because the default labels are meant for people.
 * The date placeholder shows day, month, year with dots, so 5 March 2024 is typed 05.03.2024.
 */
export const forms: typeof ru = {
  validations: {
    errors: {
      doesntMeetRequirements: 'Ne respecte pas les exigences',
      incorrectFormat: 'Format incorrect',
      maxLength: 'Longueur maximale {{count}}',
      passwordsMismatch: 'Les mots de passe doivent être identiques',
    },
    letters: {
      one: 'caractère',
      few: 'caractères',
      many: 'caractères',
      other: 'caractères',
    },
    rules: {
      capitalized: '1 lettre majuscule',
      lowercased: '1 lettre minuscule',
      minimumLength: '{{count}} caractères minimum',
      numbers: '1 chiffre',
      specialSymbols: '1 caractère spécial',
    },
  },
  form: {
    address: 'Adresse',
    anonymously: 'Anonymement',
    birthDate: 'Date de naissance',
    confirmData: 'Confirmez les données',
    email: {
      label: 'Votre e‑mail',
      placeholder: 'Saisissez votre e‑mail',
    },
    emailOrPhone: 'E‑mail ou téléphone',
    enterConfirmationCode: 'Saisissez le code de confirmation',
    enterEmailOrPhone: 'Saisissez votre e‑mail ou votre téléphone',
    enterPassword: 'Saisissez le mot de passe',
    firstName: {
      default: 'Prénom',
      pet: "Nom de l'animal",
    },
    gender: 'Sexe',
    lastName: {
      default: 'Nom',
      pet: "Surnom de l'animal",
    },
    maxLength: 'Caractères {{value}}/{{max}}',
    middleName: 'Deuxième prénom',
    password: 'Mot de passe',
    phone: 'Téléphone',
  },
  DateInput: {
    errors: {
      incorrectDate: 'Date incorrecte',
    },
    placeholder: 'JJ.MM.AAAA',
  },
}

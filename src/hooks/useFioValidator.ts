import {useTranslation} from '@/i18n'

const LETTER = 'a-zßàâäçèéêëîïôöùûüÿа-яё'
const PERSON_NAME = new RegExp(`^[${LETTER}][${LETTER}'\\-_\\s]*$`, 'i')

/** An empty name is fine here; whether one is required is the form's matter. */
export const isFioValid = (name: unknown): boolean => !name || PERSON_NAME.test(String(name))

export function useFioValidator() {
  const {t} = useTranslation()
  const fioValidator = (name: unknown) =>
    isFioValid(name) ? undefined : t('validations.errors.incorrectFormat')
  return {fioValidator, isFioValid}
}

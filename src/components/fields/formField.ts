import {
  type Control,
  type FieldPath,
  type FieldPathValue,
  type FieldValues,
  type RegisterOptions,
  useController,
} from 'react-hook-form'
import type {StyleProp, ViewStyle} from 'react-native'
import {useTranslation} from '@/i18n'

/** What binds an input to one named field of a form. */
export interface FormFieldProps<Values extends FieldValues, Name extends FieldPath<Values>> {
  control: Control<Values>
  name: Name
  label?: string
  defaultValue?: FieldPathValue<Values, Name>
  rules?: Omit<
    RegisterOptions<Values, Name>,
    'valueAsNumber' | 'valueAsDate' | 'setValueAs' | 'disabled'
  >
  isRequired?: boolean
  style?: StyleProp<ViewStyle>
}

/** The field's value and its error. A required one must not be empty. */
export function useFormField<Values extends FieldValues, Name extends FieldPath<Values>>({
  control,
  name,
  defaultValue,
  rules,
  isRequired = false,
}: FormFieldProps<Values, Name>) {
  const {t} = useTranslation()
  return useController({
    control,
    name,
    defaultValue,
    rules: {...(isRequired && {required: t('common.required')}), ...rules},
  })
}

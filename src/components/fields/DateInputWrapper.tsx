/*
 * Binds a DateInput to one field of a form and adds the date check to the field's rules. The same
 * limits go to the rule and to the input, so both judge a text alike. The form's error comes
 * before the warning, which is worked out at render and never enters the validation.
 */
import type {FieldPath, FieldValues} from 'react-hook-form'
import {useTranslation} from '@/i18n'
import {DateInput, type DateInputProps, isDateTextValid} from './DateInput'
import {type FormFieldProps, useFormField} from './formField'

export type DateInputWrapperProps<
  Values extends FieldValues,
  Name extends FieldPath<Values>,
> = FormFieldProps<Values, Name> &
  Omit<DateInputProps, keyof FormFieldProps<Values, Name>> & {
    /** Its message is shown like an error, but the form can be sent. */
    warningRule?: (text: string) => string | undefined
  }

/** A date field of a form. */
export function DateInputWrapper<Values extends FieldValues, Name extends FieldPath<Values>>({
  control,
  name,
  defaultValue,
  rules,
  isRequired = false,
  warningRule,
  minimumDate,
  maximumDate,
  ...inputProps
}: DateInputWrapperProps<Values, Name>) {
  const {t} = useTranslation()
  const {
    field: {ref, value, onChange, onBlur},
    fieldState,
  } = useFormField({
    control,
    name,
    defaultValue,
    isRequired,
    rules: {
      ...rules,
      // Standing after the spread, this replaces any validate among the caller's rules. Empty text
      // passes, so an optional date can stay empty.
      validate: text =>
        !text ||
        isDateTextValid(text, {minimumDate, maximumDate}) ||
        t('DateInput.errors.incorrectDate'),
    },
  })
  const text = value ?? ''

  return (
    <DateInput
      ref={ref}
      testID={name}
      isRequired={isRequired}
      value={text}
      error={fieldState.error?.message ?? warningRule?.(text)}
      minimumDate={minimumDate}
      maximumDate={maximumDate}
      onChange={onChange}
      onBlur={onBlur}
      {...inputProps}
    />
  )
}

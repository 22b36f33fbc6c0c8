/*
 * Ties an `InputField` to a react-hook-form form. The form holds the value and the error, which
 * `useController` hands to the field, and the typed text goes back to the form. The caller can
 * still listen to changes and hold a ref of its own.
 */
import type {Ref} from 'react'
import {type FieldPath, type FieldValues, useController} from 'react-hook-form'
import {useTranslation} from '@/i18n'
import type {FormFieldProps} from './formField.types'
import {InputField, type InputFieldHandle, type InputFieldProps} from './InputField'

export type ControlledTextInputProps<
  Values extends FieldValues,
  Name extends FieldPath<Values>,
> = FormFieldProps<Values, Name> &
  Omit<InputFieldProps, keyof FormFieldProps<Values, Name> | 'onChange'> & {
    multiLine?: boolean
    /**
     * Gets the text itself, after the form has been told.
     */
    onChange?: (text: string) => void
  }

/** A text field of a form. */
export function ControlledTextInput<Values extends FieldValues, Name extends FieldPath<Values>>({
  ref,
  control,
  name,
  defaultValue,
  rules,
  isRequired = false,
  multiLine = false,
  numberOfLines = 1,
  onChange,
  ...inputProps
}: ControlledTextInputProps<Values, Name>) {
  const {t} = useTranslation()
  // The caller's `rules` come last, so a `required` among them replaces the translated one that
  // `isRequired` brings.
  const {field, fieldState} = useController({
    control,
    name,
    defaultValue,
    rules: {...(isRequired && {required: t('common.required')}), ...rules},
  })

  // A value that is null or undefined is shown as empty text. More than one line in
  // `numberOfLines` makes the field multiline even without `multiLine`. `inputProps` come last, so
  // they win over props of the same name set before them.
  return (
    <InputField
      ref={joinRefs(field.ref, ref)}
      testID={name}
      value={field.value ?? ''}
      error={fieldState.error?.message}
      isRequired={isRequired}
      multiline={multiLine || numberOfLines > 1}
      numberOfLines={numberOfLines}
      onBlur={field.onBlur}
      onChangeText={text => {
        field.onChange(text)
        onChange?.(text)
      }}
      {...inputProps}
    />
  )
}

/**
 * The form and the caller both need the one handle. Each ref may be a function, an object or
 * absent, and null is passed on as well, so both are cleared when the field goes away.
 */
const joinRefs =
  (...refs: (Ref<InputFieldHandle> | undefined)[]) =>
  (handle: InputFieldHandle | null) => {
    for (const ref of refs) {
      if (typeof ref === 'function') ref(handle)
      else if (ref) ref.current = handle
    }
  }

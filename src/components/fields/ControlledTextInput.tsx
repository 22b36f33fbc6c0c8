/*
 * Binds an InputField to one field of a react-hook-form form. The form's value goes down as text,
 * and a change goes first to the form and then to the caller's onChange, so the caller can already
 * read the new value from the form. The remaining props are spread last, so a caller's own onBlur
 * or testID replaces the one set here.
 */
import type {Ref} from 'react'
import type {FieldPath, FieldValues} from 'react-hook-form'
import {type FormFieldProps, useFormField} from './formField'
import {InputField, type InputFieldHandle, type InputFieldProps} from './InputField'

export type ControlledTextInputProps<
  Values extends FieldValues,
  Name extends FieldPath<Values>,
> = FormFieldProps<Values, Name> &
  Omit<InputFieldProps, keyof FormFieldProps<Values, Name> | 'onChange'> & {
    multiLine?: boolean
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
  const {field, fieldState} = useFormField({control, name, defaultValue, rules, isRequired})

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

const joinRefs =
  (...refs: (Ref<InputFieldHandle> | undefined)[]) =>
  (handle: InputFieldHandle | null) => {
    // The form and the caller both need the handle. A function ref is called, an object ref is
    // written, and a missing one is skipped.
    for (const ref of refs) {
      if (typeof ref === 'function') ref(handle)
      else if (ref) ref.current = handle
    }
  }

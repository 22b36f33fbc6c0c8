/*
 * Connects a checkbox to a form field: the form holds the value, and the box shows it and reports
 * changes back. The validation rule is built here from `isRequired`, which is why callers can't
 * pass `rules`. A failed check turns the text red, and the box too while it is unchecked.
 */
import type {ReactNode} from 'react'
import type {FieldPath, FieldValues} from 'react-hook-form'
import {toFocusTarget} from '@/primitives/focus'
import {useTheme} from '@/theme'
import {CheckBox} from './CheckBox'
import {type FormFieldProps, useFormField} from './formField'

export interface CheckboxInputWrapperProps<
  Values extends FieldValues,
  Name extends FieldPath<Values>,
> extends Omit<FormFieldProps<Values, Name>, 'rules'> {
  children?: ReactNode
  onChange?: (isChecked: boolean) => void
}

/** @spare A checkbox of a form. A required one must be checked. */
export function CheckboxInputWrapper<Values extends FieldValues, Name extends FieldPath<Values>>({
  control,
  name,
  defaultValue,
  isRequired = false,
  onChange,
  ...checkBoxProps
}: CheckboxInputWrapperProps<Values, Name>) {
  const {colors} = useTheme()
  const {field, fieldState} = useFormField({
    control,
    name,
    defaultValue,
    // The message is never shown: the red box says it.
    rules: {validate: value => !isRequired || value === true || 'required'},
  })
  // A field without a default is undefined at first and counts as unchecked.
  const isChecked = field.value === true

  return (
    <CheckBox
      {...checkBoxProps}
      ref={box => field.ref(toFocusTarget(box))}
      value={isChecked}
      onValueChange={value => {
        // The form gets the value first, so a caller's `onChange` that reads the form finds the
        // new one.
        field.onChange(value)
        onChange?.(value)
      }}
      color={fieldState.invalid && !isChecked ? colors.redBrick : undefined}
      textStyle={fieldState.invalid && {color: colors.redBrick}}
    />
  )
}

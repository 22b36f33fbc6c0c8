/*
 * Binds a PickerInput to one field of a form. An id chosen from the list goes to the form as it
 * is, and a choice taken back is stored as null. isRequired works in three places: in the field's
 * rules, in the label and in whether the reset button is offered.
 */
import type {FieldPath, FieldPathValue, FieldValues} from 'react-hook-form'
import {useTranslation} from '@/i18n'
import {toFocusTarget} from '@/primitives/focus'
import {type FormFieldProps, useFormField} from './formField'
import {PickerInput} from './PickerInput'
import type {PickerItem} from './PickerModal'

export interface PickerInputWrapperProps<Values extends FieldValues, Name extends FieldPath<Values>>
  extends FormFieldProps<Values, Name> {
  /**
   * The ids have the type of the form's value without null and undefined, since "no choice" is
   * expressed by the reset and not by an item.
   */
  items: PickerItem<NonNullable<FieldPathValue<Values, Name>>>[]
}

/** A choice of a form. Only an optional one can be taken back. */
export function PickerInputWrapper<Values extends FieldValues, Name extends FieldPath<Values>>({
  control,
  name,
  label = '',
  defaultValue,
  rules,
  isRequired = false,
  items,
  style,
}: PickerInputWrapperProps<Values, Name>) {
  const {t} = useTranslation()
  const {field, fieldState} = useFormField({control, name, defaultValue, rules, isRequired})

  return (
    <PickerInput
      ref={picker => field.ref(toFocusTarget(picker))}
      label={isRequired ? label : `${label} (${t('common.optional')})`}
      items={items}
      value={field.value}
      // Without any value the form would go back to its default one.
      onChange={id => field.onChange(id ?? null)}
      error={fieldState.error?.message}
      isWithResetButton={!isRequired}
      style={style}
    />
  )
}

export default PickerInputWrapper

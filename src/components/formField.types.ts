import type {
  Control,
  FieldPath,
  FieldPathValue,
  FieldValues,
  RegisterOptions,
} from 'react-hook-form'
import type {StyleProp, ViewStyle} from 'react-native'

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

/*
 * Renders a short form from a list of field descriptions, followed by the caller's extra content,
 * an error and the button. Each field reports its changes together with its name, so one handler
 * can serve them all. The values and the verdict on them belong to the owner.
 */
import type {ComponentType, ReactNode, Ref} from 'react'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {useTranslation} from '@/i18n'
import {AppText, rem} from '@/theme'
import {GradientButton} from '../buttons/GradientButton'
import {InputField, type InputFieldHandle, type InputFieldProps} from '../fields/InputField'
import {KeyboardAwareScroll} from '../pages/KeyboardAwareScroll'
import {FormError} from './FormError'
import {formStyles} from './formStyles'

/**
 * `name` isn't passed on to the input; it goes to `onChange` and serves as the React key unless
 * `key` is given. Two fields with the same name therefore need keys of their own. A `component`
 * takes the place of `InputField` and gets the same props.
 */
export interface SimpleFormField extends Omit<InputFieldProps, 'name' | 'onChange'> {
  name: string
  onChange: (name: string, text: string) => void
  key?: string
  component?: ComponentType<InputFieldProps>
  ref?: Ref<InputFieldHandle>
}

export interface SimpleFormProps {
  fields: SimpleFormField[]
  text?: string
  children?: ReactNode
  /**
   * Counts as false when left out, which keeps the button disabled.
   */
  isValid?: boolean
  isLoading?: boolean
  submitText?: string
  onSubmit?: () => void
  error?: string
  style?: StyleProp<ViewStyle>
}

/** A page with a few fields and one button. */
export function SimpleForm({
  fields,
  text,
  children,
  isValid = false,
  isLoading = false,
  submitText,
  onSubmit,
  error,
  style,
}: SimpleFormProps) {
  const {t} = useTranslation()

  // Used only when the form has a single field, since with several the key can't know whether the
  // patient is done. The field's own props are spread later and win, as those of a lone password
  // field do.
  const submitFromKeyboard: Partial<InputFieldProps> = {
    returnKeyType: 'next',
    submitBehavior: 'submit',
    onSubmitEditing: () => isValid && !isLoading && onSubmit?.(),
  }

  return (
    <KeyboardAwareScroll
      bottomOffset={80}
      keyboardShouldPersistTaps="always"
      keyboardDismissMode="on-drag"
      contentContainerStyle={[formStyles.container, styles.container, style]}
    >
      <View style={styles.fill}>
        {!!text && (
          <AppText type="h3" style={styles.text}>
            {text}
          </AppText>
        )}
        {fields.map(({key, name, onChange, component: Field = InputField, ...fieldProps}) => (
          <Field
            key={key ?? name}
            {...(fields.length === 1 && submitFromKeyboard)}
            {...fieldProps}
            style={[formStyles.input, fieldProps.style]}
            onChangeText={changed => onChange(name, changed)}
          />
        ))}
        {children}
      </View>
      <FormError error={error} />
      <GradientButton
        isLoading={isLoading}
        disabled={isLoading || !isValid}
        onPress={onSubmit}
        style={formStyles.button}
      >
        {submitText ?? t('common.proceed')}
      </GradientButton>
    </KeyboardAwareScroll>
  )
}

const styles = StyleSheet.create({
  container: {flexGrow: 1},
  fill: {flexGrow: 1},
  text: {marginBottom: rem(6)},
})

/*
 * Lays out a scrollable form page with a title, the caller's fields, an error and a submit button.
 * `onSubmit` reaches the button directly and the fields through a context, so that a field deep
 * inside can submit the form without being handed the callback.
 */
import {createContext, type ReactNode, useContext} from 'react'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {useTranslation} from '@/i18n'
import {isEnterSubmitting} from '@/primitives/enterKey'
import {AppText, rem} from '@/theme'
import {GradientButton} from '../buttons/GradientButton'
import {KeyboardAwareScroll} from '../pages/KeyboardAwareScroll'
import {FormError} from './FormError'

/**
 * Undefined means the same to a field whether it has no form around it or a form that can't be
 * submitted now, so callers need just one check.
 */
const SubmitContext = createContext<(() => void) | undefined>(undefined)

/** Sends the form around a field; absent when it can't be sent from there. */
export const useSubmitFromField = () => useContext(SubmitContext)

export interface FormWrapperProps {
  children: ReactNode
  title?: string
  onSubmit?: () => void
  /**
   * An empty string also gets the default text, because the fallback uses `||`.
   */
  buttonText?: string
  contentStyle?: StyleProp<ViewStyle>
  disabled?: boolean
  isLoading?: boolean
  error?: string
}

/** The page of a form: its fields, and the button at the foot. */
export function FormWrapper({
  children,
  title,
  onSubmit,
  buttonText,
  contentStyle,
  disabled = false,
  isLoading = false,
  error,
}: FormWrapperProps) {
  const {t} = useTranslation()
  // The button's own disabled state doesn't stop a field, so the same conditions are applied here.
  // While a submission is loading, fields get undefined and can't start a second one.
  const canSubmitFromField = isEnterSubmitting && !disabled && !isLoading

  return (
    <KeyboardAwareScroll
      bottomOffset={200}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      contentContainerStyle={styles.page}
    >
      <View style={[styles.content, contentStyle]}>
        {!!title && (
          <AppText type="h3" role="heading" style={styles.title}>
            {title}
          </AppText>
        )}
        <SubmitContext value={canSubmitFromField ? onSubmit : undefined}>{children}</SubmitContext>
      </View>
      <FormError error={error} />
      <GradientButton
        onPress={onSubmit}
        disabled={disabled}
        isLoading={isLoading}
        style={styles.button}
      >
        {buttonText || t('common.proceed')}
      </GradientButton>
    </KeyboardAwareScroll>
  )
}

/**
 * The growing content pushes the button to the foot of a short page; a long form simply scrolls.
 */
const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    justifyContent: 'space-between',
    paddingTop: rem(20),
    paddingHorizontal: rem(16),
  },
  content: {flexGrow: 1, gap: rem(10), marginBottom: rem(7)},
  title: {marginBottom: rem(6)},
  button: {marginTop: rem(32), marginBottom: rem(64)},
})

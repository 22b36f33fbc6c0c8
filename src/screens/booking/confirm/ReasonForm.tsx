import {useEffect, useRef} from 'react'
import type {Control, UseFormReturn} from 'react-hook-form'
import {StyleSheet, View} from 'react-native'
import {
  ControlledTextInput,
  GradientButton,
  type InputFieldHandle,
  InputWrapper,
  ModalSheet,
  useModal,
  useSheetSpace,
} from '@/components'
import {useFormField} from '@/components/fields/formField'
import {useTranslation} from '@/i18n'
import {AppText, rem} from '@/theme'
import type {VisitRemarksForm} from './visitComment'

const MAX_LENGTH = 600
/** A browser would scroll the whole page to a field whose sheet still slides up. */
const FOCUS_DELAY = 400

function useReasonField(control: Control<VisitRemarksForm>) {
  const {t} = useTranslation()
  const count = {count: MAX_LENGTH}
  const message = `${t('validations.errors.maxLength', count)} ${t('validations.letters', count)}`
  const rules = {maxLength: {value: MAX_LENGTH, message}}
  return {control, rules, label: t('ConfirmVisit.reason'), isRequired: true}
}

/** Why the patient comes. It is written in a sheet, where there is space for it. */
export function ReasonForm({form}: {form: UseFormReturn<VisitRemarksForm>}) {
  const field = useReasonField(form.control)
  const {modalId, showModal, closeModal} = useModal({
    onClose: () => {
      form.setValue('reason', form.getValues('_reason'))
      form.clearErrors('reason')
    },
  })

  return (
    <>
      <View style={styles.block}>
        <AppText type="h4" onPress={showModal}>
          {field.label}
        </AppText>
        <ReasonField {...field} onPress={showModal} />
      </View>
      <ModalSheet id={modalId}>
        <ReasonSheet control={form.control} onDone={closeModal} />
      </ModalSheet>
    </>
  )
}

interface ReasonFieldProps extends ReturnType<typeof useReasonField> {
  onPress: () => void
}

/** The beginning of what was written. A text field can't shorten it to whole lines. */
function ReasonField({onPress, ...props}: ReasonFieldProps) {
  const {field, fieldState} = useFormField({...props, name: 'reason'})
  return (
    <InputWrapper
      label={props.label}
      accessibilityLabel={[props.label, field.value].filter(Boolean).join(', ')}
      hasValue={!!field.value}
      error={fieldState.error?.message}
      onPress={onPress}
    >
      <AppText numberOfLines={2} style={styles.reason}>
        {field.value}
      </AppText>
    </InputWrapper>
  )
}

interface ReasonSheetProps {
  control: Control<VisitRemarksForm>
  onDone: () => void
}

function ReasonSheet({control, onDone}: ReasonSheetProps) {
  const {t} = useTranslation()
  const field = useReasonField(control)
  const {contentHeight} = useSheetSpace()
  const input = useRef<InputFieldHandle>(null)

  useEffect(() => {
    const timer = setTimeout(() => input.current?.focus(), FOCUS_DELAY)
    return () => clearTimeout(timer)
  }, [])

  return (
    <View style={[styles.sheet, {minHeight: contentHeight}]}>
      <ControlledTextInput
        {...field}
        ref={input}
        name="_reason"
        multiLine
        autoCapitalize="sentences"
        keyboardType="default"
        style={styles.text}
      />
      <GradientButton onPress={onDone}>{t('common.ok')}</GradientButton>
    </View>
  )
}

const styles = StyleSheet.create({
  block: {gap: rem(16), marginVertical: rem(16)},
  reason: {minHeight: rem(25), marginTop: rem(5), marginBottom: rem(15)},
  sheet: {gap: rem(16), paddingHorizontal: rem(16)},
  text: {flexGrow: 1},
})

/*
 * Asks about the visit itself: the age group, the reason, a free comment and the answer about a
 * covid test. The form begins with the matching part of `values` and passes these four answers to
 * `onConfirm`. What the other steps collected isn't part of what it hands back.
 */
import {useForm, useFormState} from 'react-hook-form'
import {ControlledTextInput, FormWrapper, PickerInputWrapper} from '@/components'
import brandConfig from '@/config/brandConfig'
import {useYesNoPickerItems} from '@/hooks'
import {useTranslation} from '@/i18n'
import type {DoctorCallValues} from './doctorCallValues'
import type {StepProps} from './step.types'

/** One clinic network doesn't insist on the answer about a test. */
const isCovidRequired = brandConfig.appIdentifier !== 'ru.dastrel.vistule'

/**
 * `isLoading` from the step's props isn't used here, so this step shows no progress of a request.
 */
export function FormStep({values, onConfirm}: StepProps) {
  const {t} = useTranslation()
  const yesNoItems = useYesNoPickerItems()
  const {ageGroup, reason, comment, covid} = values
  // Default values are read when the form is first set up. Later changes of `values` don't
  // overwrite what is being typed.
  const {control, handleSubmit} = useForm<
    Pick<DoctorCallValues, 'ageGroup' | 'reason' | 'comment' | 'covid'>
  >({mode: 'onChange', defaultValues: {ageGroup, reason, comment, covid}})
  const {isValid} = useFormState({control})

  return (
    <FormWrapper
      title={t('CallDoctorHome.stepTitle.form')}
      disabled={!isValid}
      onSubmit={handleSubmit(onConfirm)}
    >
      <PickerInputWrapper
        control={control}
        name="ageGroup"
        label={t('CallDoctorHome.ageGroup')}
        items={(['Adult', 'Child'] as const).map(id => ({id, name: t(`ageGroupEnum.${id}`)}))}
        isRequired
      />
      <ControlledTextInput
        control={control}
        name="reason"
        label={t('CallDoctorHome.reasons')}
        autoCapitalize="sentences"
        multiLine
        isRequired
      />
      <ControlledTextInput
        control={control}
        name="comment"
        label={t('CallDoctorHome.comment')}
        autoCapitalize="sentences"
        multiLine
      />
      <PickerInputWrapper
        control={control}
        name="covid"
        label={t('CallDoctorHome.field.covid')}
        items={yesNoItems}
        isRequired={isCovidRequired}
      />
    </FormWrapper>
  )
}

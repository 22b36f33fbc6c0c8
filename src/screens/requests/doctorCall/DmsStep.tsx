/*
 * Asks for the insurance policy: its name, number and end date. The form starts from `values` and
 * hands its three answers to `onConfirm` once they pass validation. None of the fields is marked
 * as required.
 */
import dayjs from 'dayjs'
import {useForm, useFormState} from 'react-hook-form'
import {ControlledTextInput, DateInputWrapper, FormWrapper} from '@/components'
import {useTranslation} from '@/i18n'
import type {DoctorCallValues} from './doctorCallValues'
import type {StepProps} from './step.types'

/**
 * Compares whole days, so a policy that ends today isn't expired yet. "31.12.2030" counts as
 * expired from 01.01.2031 on.
 */
const isExpired = (text: string) => dayjs(text, 'DD.MM.YYYY').isBefore(dayjs(), 'day')

export function DmsStep({values, isLoading, onConfirm}: StepProps) {
  const {t} = useTranslation()
  const {dmsName, dmsNumber, dmsEndDate} = values
  const {control, handleSubmit} = useForm<
    Pick<DoctorCallValues, 'dmsName' | 'dmsNumber' | 'dmsEndDate'>
  >({mode: 'onChange', defaultValues: {dmsName, dmsNumber, dmsEndDate}})
  // With the `onChange` mode above, validity follows the typing, and the submit button with it.
  const {isValid} = useFormState({control})

  return (
    <FormWrapper
      title={t('CallDoctorHome.stepTitle.dms')}
      disabled={!isValid}
      isLoading={isLoading}
      onSubmit={handleSubmit(onConfirm)}
    >
      <ControlledTextInput
        control={control}
        name="dmsName"
        label={t('CallDoctorHome.field.dmsName')}
      />
      <ControlledTextInput
        control={control}
        name="dmsNumber"
        label={t('CallDoctorHome.field.dmsNumber')}
      />
      <DateInputWrapper
        control={control}
        name="dmsEndDate"
        label={t('CallDoctorHome.field.dmsEndDate')}
        warningRule={text =>
          text && isExpired(text) ? t('CallDoctorHome.policyExpired') : undefined
        }
      />
    </FormWrapper>
  )
}

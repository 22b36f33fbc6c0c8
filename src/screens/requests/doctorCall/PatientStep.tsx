import dayjs from 'dayjs'
import {useState} from 'react'
import {useForm, useFormState} from 'react-hook-form'
import {
  ControlledTextInput,
  DateInputWrapper,
  FormWrapper,
  InputFieldTypes,
  PickerInputWrapper,
} from '@/components'
import {useFioValidator, useGenderPickerItems} from '@/hooks'
import {useTranslation} from '@/i18n'
import {isPhoneValid} from '@/utils/validators'
import type {DoctorCallValues} from './doctorCallValues'
import type {StepProps} from './step.types'

/**
 * Limits the form to this step's fields, so `onConfirm` gets a partial answer that leaves the rest
 * of the call's values out.
 */
type PatientValues = Pick<
  DoctorCallValues,
  'lastName' | 'firstName' | 'middleName' | 'birthDate' | 'phoneNumber' | 'gender'
>

/**
 * The earliest birth date that the date field is given as its limit.
 */
const OLDEST = dayjs('1903-01-01')

export function PatientStep({values, onConfirm}: StepProps) {
  const {t} = useTranslation()
  const genderItems = useGenderPickerItems()
  const {fioValidator} = useFioValidator()
  // Taken once, when the step appears, so the upper limit keeps the same object and the same
  // moment through later renders.
  const [today] = useState(() => dayjs())
  const {lastName, firstName, middleName, birthDate, phoneNumber, gender} = values
  const {control, handleSubmit} = useForm<PatientValues>({
    mode: 'onChange',
    defaultValues: {lastName, firstName, middleName, birthDate, phoneNumber, gender},
  })
  const {isValid} = useFormState({control})

  // The three name fields share one validator and differ in name, label and the middle name being
  // optional.
  return (
    <FormWrapper
      title={t('CallDoctorHome.stepTitle.patient')}
      disabled={!isValid}
      onSubmit={handleSubmit(onConfirm)}
    >
      {(['lastName', 'firstName', 'middleName'] as const).map(name => (
        <ControlledTextInput
          key={name}
          control={control}
          name={name}
          label={t(`form.${name}`)}
          rules={{validate: fioValidator}}
          isRequired={name !== 'middleName'}
        />
      ))}
      <DateInputWrapper
        control={control}
        name="birthDate"
        label={t('form.birthDate')}
        minimumDate={OLDEST}
        maximumDate={today}
        isRequired
      />
      <ControlledTextInput
        control={control}
        name="phoneNumber"
        label={t('form.phone')}
        inputKind={InputFieldTypes.phone}
        // The field itself says what is wrong with the number.
        rules={{validate: phone => isPhoneValid(phone)}}
        isRequired
      />
      <PickerInputWrapper
        control={control}
        name="gender"
        label={t('form.gender')}
        items={genderItems}
        isRequired
      />
    </FormWrapper>
  )
}

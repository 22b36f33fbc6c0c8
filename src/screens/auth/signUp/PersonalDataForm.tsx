import dayjs from 'dayjs'
import {useState} from 'react'
import {useForm} from 'react-hook-form'
import {getBirthDateLimits, useAppInfo} from '@/api'
import {ControlledTextInput, DateInputWrapper, FormWrapper, PickerInputWrapper} from '@/components'
import {useFioValidator, useGenderPickerItems} from '@/hooks'
import {useTranslation} from '@/i18n'

export interface PersonalData {
  lastName: string
  firstName: string
  middleName: string
  gender: 'M' | 'F' | ''
  /** "DD.MM.YYYY" */
  birthDate: string
}

interface PersonalDataFormProps {
  /** What the fields begin with. */
  values: PersonalData
  onSubmit: (personalData: PersonalData) => void
}

export function PersonalDataForm({values, onSubmit}: PersonalDataFormProps) {
  const {t} = useTranslation()
  const {appInfo, requiredRegistrationFields: required} = useAppInfo()
  const genderItems = useGenderPickerItems()
  const [birthDateLimits] = useState(() => getBirthDateLimits(appInfo))
  const {fioValidator} = useFioValidator()
  const {lastName, firstName, middleName, gender, birthDate} = values
  const {control, handleSubmit, trigger, getFieldState, formState} = useForm<PersonalData>({
    mode: 'onChange',
    defaultValues: {lastName, firstName, middleName, gender, birthDate},
  })

  const validateName = (name: string, data: PersonalData) =>
    fioValidator(name) ??
    (name && data.lastName === data.firstName
      ? t('SignUpWithEmailStep1Fio.lastEqualsFirstNameError')
      : undefined)

  /** The error about two equal names goes when either name changes. */
  const recheck = (otherName: 'lastName' | 'firstName') => {
    if (getFieldState(otherName, formState).error) trigger(otherName)
  }

  return (
    <FormWrapper
      title={t('SignUpWithEmail.fullNameText')}
      disabled={!formState.isValid}
      onSubmit={handleSubmit(onSubmit)}
    >
      <ControlledTextInput
        control={control}
        name="lastName"
        label={t('form.lastName')}
        isRequired={required.isLastNameRequired}
        rules={{validate: validateName}}
        onChange={() => recheck('firstName')}
        autoCapitalize="sentences"
        autoComplete="family-name"
      />
      <ControlledTextInput
        control={control}
        name="firstName"
        label={t('form.firstName')}
        isRequired={required.isFirstNameRequired}
        rules={{validate: validateName}}
        onChange={() => recheck('lastName')}
        autoCapitalize="sentences"
        autoComplete="given-name"
      />
      <ControlledTextInput
        control={control}
        name="middleName"
        label={t('form.middleName')}
        isRequired={required.isMiddleNameRequired}
        rules={{validate: fioValidator}}
        autoCapitalize="sentences"
        autoComplete="additional-name"
      />
      <PickerInputWrapper
        control={control}
        name="gender"
        label={t('form.gender')}
        items={genderItems}
        isRequired={required.isGenderRequired}
      />
      <DateInputWrapper
        control={control}
        name="birthDate"
        label={t('form.birthDate')}
        isRequired={required.isBirthDateRequired}
        initialCalendarDate={dayjs().subtract(18, 'year')}
        {...birthDateLimits}
      />
    </FormWrapper>
  )
}

import dayjs from 'dayjs'
import type {Ref} from 'react'
import {useForm, useFormState} from 'react-hook-form'
import {getBirthDateLimits, useAppInfo} from '@/api'
import {
  ControlledTextInput,
  DateInputWrapper,
  FormWrapper,
  type InputFieldHandle,
} from '@/components'
import {useTranslation} from '@/i18n'

export interface FullNameValues {
  lastName: string
  firstName: string
  middleName: string
  /** "DD.MM.YYYY" */
  birthDate: string
}

interface FullNameFormProps {
  /** False for a patient whose name the clinic knows. */
  isNameWanted: boolean
  onSubmit: (values: FullNameValues) => void
  /** The last name's field. */
  ref?: Ref<InputFieldHandle>
}

/** Asks who the patient is, as far as the clinic doesn't know. */
export function FullNameForm({isNameWanted, onSubmit, ref}: FullNameFormProps) {
  const {t} = useTranslation()
  const {appInfo} = useAppInfo()
  const {control, handleSubmit} = useForm<FullNameValues>({
    mode: 'onChange',
    defaultValues: {lastName: '', firstName: '', middleName: '', birthDate: ''},
  })
  const {isValid} = useFormState({control})

  return (
    <FormWrapper
      title={t('SignUpWithEmail.fullNameText')}
      disabled={!isValid}
      onSubmit={handleSubmit(onSubmit)}
    >
      {isNameWanted && (
        <>
          <ControlledTextInput
            ref={ref}
            control={control}
            name="lastName"
            label={t('form.lastName')}
            autoCapitalize="words"
            autoComplete="family-name"
            isRequired
          />
          <ControlledTextInput
            control={control}
            name="firstName"
            label={t('form.firstName')}
            autoCapitalize="words"
            autoComplete="given-name"
            isRequired
          />
          <ControlledTextInput
            control={control}
            name="middleName"
            label={t('form.middleName')}
            autoCapitalize="words"
            autoComplete="additional-name"
          />
        </>
      )}
      <DateInputWrapper
        control={control}
        name="birthDate"
        label={t('form.birthDate')}
        isRequired
        initialCalendarDate={dayjs().subtract(18, 'year')}
        {...getBirthDateLimits(appInfo)}
      />
    </FormWrapper>
  )
}

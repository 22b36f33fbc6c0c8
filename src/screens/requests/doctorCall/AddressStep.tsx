/*
 * Asks for the address, as one step of the call for a doctor. It keeps its own form, started from
 * the answers gathered so far, and hands its fields to onConfirm when the button is pressed. What
 * is typed but not confirmed stays in this step.
 */
import {useForm, useFormState} from 'react-hook-form'
import {ControlledTextInput, FormWrapper} from '@/components'
import {useTranslation} from '@/i18n'
import type {DoctorCallValues} from './doctorCallValues'
import type {StepProps} from './step.types'

/**
 * Just this step's part of the answers; the parent merges it with those of the other steps.
 */
type AddressValues = Pick<
  DoctorCallValues,
  'city' | 'street' | 'house' | 'apartment' | 'floor' | 'entrance' | 'intercom'
>

export function AddressStep({values, onConfirm}: StepProps) {
  const {t} = useTranslation()
  const {city, street, house, apartment, floor, entrance, intercom} = values
  // Default values are read once, on mount, so a later change of values doesn't overwrite what was
  // typed.
  const {control, handleSubmit} = useForm<AddressValues>({
    mode: 'onChange',
    defaultValues: {city, street, house, apartment, floor, entrance, intercom},
  })
  // City, street and house must be filled in to enable the button; the other four may stay empty.
  const {isValid} = useFormState({control})

  return (
    <FormWrapper
      title={t('CallDoctorHome.address')}
      disabled={!isValid}
      onSubmit={handleSubmit(onConfirm)}
    >
      {(['city', 'street', 'house'] as const).map(name => (
        <ControlledTextInput
          key={name}
          control={control}
          name={name}
          label={t(`CallDoctorHome.field.${name}`)}
          autoCapitalize="sentences"
          isRequired
        />
      ))}
      {(['apartment', 'floor', 'entrance', 'intercom'] as const).map(name => (
        <ControlledTextInput
          key={name}
          control={control}
          name={name}
          label={t(`CallDoctorHome.field.${name}`)}
        />
      ))}
    </FormWrapper>
  )
}

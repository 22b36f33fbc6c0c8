import type {Ref} from 'react'
import {type InputFieldHandle, SimpleForm} from '@/components'
import {useTranslation} from '@/i18n'
import {isPhoneNotFilled, isPhoneValid} from '@/utils/validators'

interface ContactPhoneFormProps {
  phone: string
  onChange: (phone: string) => void
  onSubmit: () => void
  isRequired?: boolean
  ref?: Ref<InputFieldHandle>
}

/** Asks where the clinic can call the patient. */
export function ContactPhoneForm({
  phone,
  onChange,
  onSubmit,
  isRequired = true,
  ref,
}: ContactPhoneFormProps) {
  const {t} = useTranslation()
  const isSkipped = !isRequired && isPhoneNotFilled(phone)

  const submit = () => {
    if (isSkipped) onChange('')
    onSubmit()
  }

  return (
    <SimpleForm
      text={t('SignUpWithEmail.phoneText')}
      fields={[
        {
          ref,
          name: 'phone',
          label: t('SignUpWithEmail.phoneLabel'),
          isRequired,
          value: phone,
          onChange: (_name, text) => onChange(text),
          inputKind: 'phone',
          returnKeyType: 'send',
        },
      ]}
      isValid={isSkipped || isPhoneValid(phone)}
      submitText={t(isSkipped ? 'common.skip' : 'common.proceed')}
      onSubmit={submit}
    />
  )
}

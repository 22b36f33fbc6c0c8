import {useForm, useWatch} from 'react-hook-form'
import {useAppInfo} from '@/api'
import {ControlledTextInput, FormWrapper, InputFieldTypes, ModalSheet, useModal} from '@/components'
import {useTranslation} from '@/i18n'
import {type ChangeEmailParams, useNavigation} from '@/scenes'
import {formatPhoneString} from '@/utils/phone'
import {isEmailValid, isPhoneValid} from '@/utils/validators'
import {ProfileFieldRow} from './ProfileFieldRow'

interface ChangePhoneEmailProps {
  phone?: string
  email?: string
  isPhoneChangeEnabled?: boolean
  isEmailChangeEnabled?: boolean
}

/** How the clinic reaches the account holder. A new contact counts once its code was typed. */
export function ChangePhoneEmail({
  phone = '',
  email = '',
  isPhoneChangeEnabled = true,
  isEmailChangeEnabled = true,
}: ChangePhoneEmailProps) {
  const {t} = useTranslation()
  const {appInfo} = useAppInfo()
  const navigation = useNavigation()
  const phoneSheet = useModal()
  const emailSheet = useModal()
  const shownPhone = formatPhoneString(phone).phone

  return (
    <>
      {appInfo?.authIdentifiers !== 'email' && (
        <ProfileFieldRow
          title={t('form.phone')}
          value={shownPhone}
          enabled={isPhoneChangeEnabled}
          onPress={phoneSheet.showModal}
        />
      )}
      <ProfileFieldRow
        title="Email"
        value={email}
        enabled={isEmailChangeEnabled}
        isWithBorderBottom={false}
        onPress={emailSheet.showModal}
      />
      <ModalSheet id={emailSheet.modalId}>
        <ChangePhoneEmailForm
          type="email"
          value={email}
          onSubmit={contact => {
            emailSheet.closeModal()
            navigation.replace('ChangeEmail', toChange('email', contact))
          }}
        />
      </ModalSheet>
      <ModalSheet id={phoneSheet.modalId}>
        <ChangePhoneEmailForm
          type="phone"
          value={shownPhone}
          onSubmit={contact => {
            phoneSheet.closeModal()
            navigation.replace('ChangeEmail', toChange('phone', contact))
          }}
        />
      </ModalSheet>
    </>
  )
}

export const toChange = (type: 'phone' | 'email', contact: string): ChangeEmailParams =>
  type === 'phone' ? {type, newPhone: contact} : {type, newEmail: contact}

interface ChangePhoneEmailFormProps {
  type: 'phone' | 'email'
  /** the contact to be replaced by another one */
  value: string
  error?: string
  onSubmit: (contact: string) => void
}

export function ChangePhoneEmailForm({type, value, error, onSubmit}: ChangePhoneEmailFormProps) {
  const {t} = useTranslation()
  const isPhone = type === 'phone'
  const {control, handleSubmit, setValue} = useForm({defaultValues: {contact: value}})
  const contact = useWatch({control, name: 'contact'})
  const isValid = (text: string) => (isPhone ? isPhoneValid(text) : isEmailValid(text))

  return (
    <FormWrapper
      disabled={contact === value && !error}
      error={error}
      onSubmit={handleSubmit(({contact}) => onSubmit(contact.trim()))}
    >
      <ControlledTextInput
        control={control}
        name="contact"
        label={t(isPhone ? 'SignUpWithEmail.phoneLabel' : 'SignUpWithEmailStep3Email.email')}
        inputKind={isPhone ? InputFieldTypes.phone : InputFieldTypes.email}
        isRequired
        rules={{
          validate: text => isValid(text.trim()) || t('validations.errors.incorrectFormat'),
        }}
        {...(contact && {
          iconName: 'close',
          iconLabel: t('accessibility.clear'),
          onIconPress: () => setValue('contact', ''),
        })}
      />
    </FormWrapper>
  )
}

import {useForm, useWatch} from 'react-hook-form'
import {useAppInfo} from '@/api'
import {ControlledTextInput, FormWrapper, InputFieldTypes, ModalSheet, useModal} from '@/components'
import {useTranslation} from '@/i18n'
import {useNavigation} from '@/scenes'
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
          onSubmit={newEmail => {
            emailSheet.closeModal()
            navigation.replace('ChangeEmail', {type: 'email', newEmail})
          }}
        />
      </ModalSheet>
      <ModalSheet id={phoneSheet.modalId}>
        <ChangePhoneEmailForm
          type="phone"
          value={shownPhone}
          onSubmit={newPhone => {
            phoneSheet.closeModal()
            navigation.replace('ChangeEmail', {type: 'phone', newPhone})
          }}
        />
      </ModalSheet>
    </>
  )
}

interface ChangePhoneEmailFormProps {
  type: 'phone' | 'email'
  value: string
  onSubmit: (contact: string) => void
}

function ChangePhoneEmailForm({type, value, onSubmit}: ChangePhoneEmailFormProps) {
  const {t} = useTranslation()
  const isPhone = type === 'phone'
  const {control, handleSubmit, setValue} = useForm({defaultValues: {contact: value}})
  const contact = useWatch({control, name: 'contact'})
  const isValid = (text: string) => (isPhone ? isPhoneValid(text) : isEmailValid(text))

  return (
    <FormWrapper
      disabled={contact === value}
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

import {useForm} from 'react-hook-form'
import {StyleSheet} from 'react-native'
import {useAgreementTypes, useAppInfo} from '@/api'
import type {AgreementType} from '@/api/schema'
import {
  ControlledTextInput,
  FormWrapper,
  type FormWrapperProps,
  InputFieldTypes,
  type InputKind,
} from '@/components'
import {useTranslation} from '@/i18n'
import {rem} from '@/theme'
import {isEmailValid, isPhoneValid} from '@/utils/validators'
import {getInputKind} from '../inputKind'
import {AgreementCheckbox} from './AgreementCheckbox'

export interface LoginFormValues {
  phoneOrEmail: string
  acceptedAgreements: AgreementType[]
  /** A box for each group of agreements, by the id of its first one. */
  [box: `agreement_${number}`]: boolean | undefined
}

interface PhoneOrEmailFormProps
  extends Pick<FormWrapperProps, 'isLoading' | 'error' | 'disabled' | 'contentStyle'> {
  phoneOrEmail: string
  onChange: (
    ...change:
      | [name: 'phoneOrEmail', login: string]
      | [name: 'acceptedAgreements', agreements: AgreementType[]]
  ) => void
  onSubmit: () => void
  /** What the clinic accepts, unless told otherwise. */
  signInType?: InputKind
  isAgreementVisible?: boolean
  text?: string
  submitText?: string
}

const TEXTS = {
  email: {label: 'form.email.label', title: 'form.email.placeholder'},
  emailOrPhone: {
    label: 'SignUpWithEmail.phoneOrEmailLabel',
    title: 'SignUpWithEmail.phoneOrEmailText',
  },
  phone: {label: 'form.phone', title: 'SignUpWithEmail.phoneText'},
} as const satisfies Record<InputKind, object>

/** Asks for a phone number or an e-mail address and, if wanted, for the consent to the clinic's terms. */
export function PhoneOrEmailForm({
  phoneOrEmail,
  onChange,
  onSubmit,
  signInType,
  isAgreementVisible = false,
  text,
  submitText,
  ...formProps
}: PhoneOrEmailFormProps) {
  const {t} = useTranslation()
  const {appInfo} = useAppInfo()
  const {required, optional, isLoading} = useAgreements()
  const {control, handleSubmit} = useForm<LoginFormValues>({
    defaultValues: {phoneOrEmail, acceptedAgreements: []},
  })
  const kind = signInType ?? getInputKind(appInfo?.authIdentifiers)

  const submit = handleSubmit(({acceptedAgreements}) => {
    onChange('acceptedAgreements', acceptedAgreements)
    onSubmit()
  })

  return (
    <FormWrapper
      title={text ?? t(TEXTS[kind].title)}
      buttonText={submitText}
      onSubmit={submit}
      isLoading={isLoading}
      {...formProps}
    >
      <ControlledTextInput
        control={control}
        name="phoneOrEmail"
        label={t(TEXTS[kind].label)}
        isRequired
        rules={{
          validate: login => isLoginValid(login, kind) || t('validations.errors.incorrectFormat'),
        }}
        // Both kinds of login can be typed. The rule above tells when it is the wrong one.
        inputKind={InputFieldTypes.emailOrPhone}
        autoComplete="username"
        onChange={login => onChange('phoneOrEmail', login)}
      />
      {isAgreementVisible && required.length > 0 && (
        <AgreementCheckbox
          control={control}
          agreements={required}
          isRequired
          style={styles.agreement}
        />
      )}
      {isAgreementVisible &&
        optional.map(agreement => (
          <AgreementCheckbox
            key={agreement.agreementId}
            control={control}
            agreements={[agreement]}
            style={styles.agreement}
          />
        ))}
    </FormWrapper>
  )
}

const isLoginValid = (login: string, kind: InputKind) =>
  (kind !== 'email' && isPhoneValid(login)) || (kind !== 'phone' && isEmailValid(login))

function useAgreements() {
  const {data = [], isLoading} = useAgreementTypes()
  const sorted = [...data].sort((one, other) => (one.sortOrder ?? 0) - (other.sortOrder ?? 0))
  return {
    required: sorted.filter(({isRequired}) => isRequired),
    optional: sorted.filter(({isRequired}) => !isRequired),
    isLoading,
  }
}

const styles = StyleSheet.create({
  agreement: {marginTop: rem(8)},
})

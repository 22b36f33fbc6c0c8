import {useRef} from 'react'
import type {TextInput} from 'react-native'
import {useAppInfo} from '@/api'
import {
  ConfirmationCodeForm,
  type InputFieldHandle,
  PasswordForm,
  StepByStepForm,
} from '@/components'
import {useForm} from '@/hooks'
import {useTranslation} from '@/i18n'
import {useRoute} from '@/scenes'
import {formatPhoneString} from '@/utils/phone'
import {getInputKind} from '../inputKind'
import {PhoneOrEmailForm} from '../signUp/PhoneOrEmailForm'
import {RESET_PASSWORD_STEPS, useResetPassword} from './useResetPassword'

/** For a forgotten password: a code proves the login, then a new password is set. */
export function ResetPasswordScreen() {
  const {t} = useTranslation()
  const {appInfo} = useAppInfo()
  const {phoneOrEmail: givenLogin = ''} = useRoute<'ResetPassword'>().params ?? {}
  const codeField = useRef<TextInput>(null)
  const passwordField = useRef<InputFieldHandle>(null)
  const {values, onChange} = useForm({
    phoneOrEmail: formatPhoneString(givenLogin).phone,
    code: '',
    password: '',
    passwordRepeat: '',
  })
  const {phoneOrEmail, code, password} = values

  const steps = [
    {name: RESET_PASSWORD_STEPS.EMAIL},
    {name: RESET_PASSWORD_STEPS.CODE, ref: codeField},
    {name: RESET_PASSWORD_STEPS.PASSWORD, ref: passwordField},
  ]
  const {
    step,
    isCodeStep,
    onChangeStep,
    onSubmit,
    onResendCode,
    isLoading,
    error,
    confirmationCodeInfo,
  } = useResetPassword({steps})

  /** The typed code goes: a new one will be sent. */
  const goBackTo = (index: number) => {
    onChange('code', '')
    onChangeStep(index)
  }

  const kind = getInputKind(appInfo?.authIdentifiers)

  return (
    <StepByStepForm step={step} steps={steps} onChangeStep={goBackTo}>
      <StepByStepForm.Step>
        <PhoneOrEmailForm
          phoneOrEmail={phoneOrEmail}
          onChange={(name, value) => name === 'phoneOrEmail' && onChange(name, value)}
          onSubmit={() => onSubmit({phoneOrEmail})}
          signInType={kind}
          text={t('ResetPassword.emailForm.text', {value: t(`ResetPassword.emailForm.${kind}`)})}
          isLoading={isLoading}
          error={error}
        />
      </StepByStepForm.Step>
      <StepByStepForm.Step>
        <ConfirmationCodeForm
          ref={codeField}
          code={code}
          onChangeCode={text => onChange('code', text)}
          onSubmit={() => onSubmit({phoneOrEmail, code})}
          onResendCode={() => onResendCode({phoneOrEmail})}
          confirmationCodeInfo={confirmationCodeInfo}
          email={phoneOrEmail}
          onChangeEmail={() => goBackTo(step - 1)}
          isLoading={isLoading}
          error={error}
          shouldRestartTimer={isCodeStep}
          textPhoneTranslationKey="ResetPassword.confirmationCodeForm.text.phone"
          textEmailTranslationKey="ResetPassword.confirmationCodeForm.text.email"
        />
      </StepByStepForm.Step>
      <StepByStepForm.Step>
        <PasswordForm
          ref={passwordField}
          text={t('ResetPassword.newPasswordForm.text')}
          password={password}
          passwordRepeat={values.passwordRepeat}
          onChange={onChange}
          onSubmit={() => onSubmit({phoneOrEmail, code, password})}
          isLoading={isLoading}
          error={error}
        />
      </StepByStepForm.Step>
    </StepByStepForm>
  )
}

import {useEffect, useEffectEvent, useRef} from 'react'
import type {TextInput} from 'react-native'
import {type AgreementType, formatInputDateToApiFormat, useAppInfo} from '@/api'
import {
  ConfirmationCodeForm,
  type InputFieldHandle,
  PasswordForm,
  StepByStepForm,
} from '@/components'
import {useForm} from '@/hooks'
import {useTranslation} from '@/i18n'
import {useRoute} from '@/scenes'
import {showAlert} from '@/utils/showAlert'
import {useSignInUpConfirmationCode} from '../signIn/useSignInUpConfirmationCode'
import {type PersonalData, PersonalDataForm} from './PersonalDataForm'
import {PhoneOrEmailForm} from './PhoneOrEmailForm'
import {useSignUpSteps} from './useSignUpSteps'

type StepName = 'NAME' | 'PHONE_OR_EMAIL' | 'PASSWORD' | 'CODE'

interface SignUpFormValues extends PersonalData {
  phoneOrEmail: string
  password: string
  passwordRepeat: string
  code: string
  acceptedAgreements: AgreementType[]
}

const NOTHING_TYPED: SignUpFormValues = {
  lastName: '',
  firstName: '',
  middleName: '',
  gender: '',
  birthDate: '',
  phoneOrEmail: '',
  password: '',
  passwordRepeat: '',
  code: '',
  acceptedAgreements: [],
}

/** Registers a new account, confirms it with a code and signs in. */
export function SignUpWithEmailScreen() {
  const {t} = useTranslation()
  const {isPetClinic} = useAppInfo()
  const {params} = useRoute<'SignUpWithEmail'>()
  const passwordField = useRef<InputFieldHandle>(null)
  const codeField = useRef<TextInput>(null)
  const {values, onChange, onMerge} = useForm(NOTHING_TYPED)
  const fields = {NAME: null, PHONE_OR_EMAIL: null, PASSWORD: passwordField, CODE: codeField}
  const steps: StepName[] = ['PHONE_OR_EMAIL', 'PASSWORD', 'CODE']
  if (!isPetClinic) steps.unshift('NAME')
  const signUp = useSignUpSteps({consentStep: steps.indexOf('PHONE_OR_EMAIL')})
  const {step, onChangeStep} = signUp
  const {phoneOrEmail, password, code} = values
  const confirmation = useSignInUpConfirmationCode({
    login: phoneOrEmail,
    password,
    isSignIn: false,
    confirmVisitProps: params?.confirmVisitProps,
  })
  useErrorAlert(signUp.error)
  useErrorAlert(confirmation.error)

  const goToNextStep = () => onChangeStep(step + 1)

  const register = () =>
    signUp.onSubmit({
      ...values,
      gender: values.gender || undefined,
      birthDate: values.birthDate && formatInputDateToApiFormat(values.birthDate),
    })

  return (
    <StepByStepForm
      step={step}
      steps={steps.map(name => ({name, ref: fields[name]}))}
      onChangeStep={onChangeStep}
    >
      {!isPetClinic && (
        <StepByStepForm.Step>
          <PersonalDataForm
            values={values}
            onSubmit={personalData => {
              onMerge(personalData)
              goToNextStep()
            }}
          />
        </StepByStepForm.Step>
      )}
      <StepByStepForm.Step>
        <PhoneOrEmailForm
          phoneOrEmail={phoneOrEmail}
          onChange={onChange}
          onSubmit={goToNextStep}
          isAgreementVisible
        />
      </StepByStepForm.Step>
      <StepByStepForm.Step>
        <PasswordForm
          ref={passwordField}
          text={t('SignUpWithEmail.passwordText')}
          password={password}
          passwordRepeat={values.passwordRepeat}
          onChange={onChange}
          onSubmit={register}
          isLoading={signUp.isLoading}
        />
      </StepByStepForm.Step>
      <StepByStepForm.Step>
        <ConfirmationCodeForm
          ref={codeField}
          code={code}
          onChangeCode={text => onChange('code', text)}
          onSubmit={() => confirmation.onSubmit(code)}
          onResendCode={confirmation.resendCode}
          confirmationCodeInfo={confirmation.confirmationCodeInfo ?? signUp.confirmationCodeInfo}
          email={phoneOrEmail}
          isLoading={confirmation.isLoading}
          error={confirmation.error}
          shouldRestartTimer={steps[step] === 'CODE'}
        />
      </StepByStepForm.Step>
    </StepByStepForm>
  )
}

function useErrorAlert(error?: string) {
  const {t} = useTranslation()
  const tell = useEffectEvent(() => error && showAlert(t('errors.error'), error))
  useEffect(() => {
    tell()
  }, [error])
}

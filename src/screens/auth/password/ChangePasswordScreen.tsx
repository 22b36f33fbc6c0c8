import {useRef, useState} from 'react'
import type {TextInput} from 'react-native'
import {$api, STALE_TIME, type UserInfo, useGetErrorMessage} from '@/api'
import {
  ConfirmationCodeForm,
  type InputFieldHandle,
  Loader,
  PasswordForm,
  StepByStepForm,
} from '@/components'
import {useForm} from '@/hooks'
import {useTranslation} from '@/i18n'
import {useRoute} from '@/scenes'
import {NetworkRequestError} from '@/screens/common'
import {DEFAULT_CHOSEN_OWNER_MMK_ID, useIsAuthorized} from '@/store'
import {formatPhoneString} from '@/utils/phone'
import {useRequestSteps} from '../useRequestSteps'
import {ChooseEmailOrPhone} from './ChooseEmailOrPhone'
import {useChangePasswordMutations} from './useChangePasswordMutations'

type StepName = 'LOGIN' | 'PASSWORD' | 'CODE'

/** Changes the password of an account, proved by a code that goes to one of its contacts. */
export function ChangePasswordScreen() {
  const {t} = useTranslation()
  const {getErrorMessage} = useGetErrorMessage()
  const isAuthorized = useIsAuthorized()
  const {login} = useRoute<'ChangePassword'>().params ?? {}
  const accountHolder = $api.useQuery(
    'get',
    '/user/info',
    {params: {query: {mmkId: DEFAULT_CHOSEN_OWNER_MMK_ID}}},
    {staleTime: STALE_TIME.USER_PROFILE, enabled: !!isAuthorized},
  )
  const contacts = accountHolder.data

  // The contacts decide which steps there are, and these must not change under the patient's hands. With a
  // login none are needed, and reading them must not close the form, or what was typed would be lost.
  if (!login && !contacts) {
    if (accountHolder.isLoading) return <Loader fill />
    return (
      <NetworkRequestError
        error={getErrorMessage(accountHolder.error) ?? t('errors.networkError')}
        customBtnText={t('errors.retry')}
        customBtnAction={accountHolder.refetch}
      />
    )
  }
  return <ChangePassword login={login} contacts={contacts} />
}

type ChangePasswordProps = {login?: string; contacts?: Pick<UserInfo, 'email' | 'phone'>}

function ChangePassword({login, contacts = {}}: ChangePasswordProps) {
  const {t} = useTranslation()
  const [{email, phone}] = useState(contacts)
  const passwordField = useRef<InputFieldHandle>(null)
  const codeField = useRef<TextInput>(null)
  const {values, onChange} = useForm({
    phoneOrEmail: login || email || phone,
    password: '',
    passwordRepeat: '',
    code: '',
  })
  const {phoneOrEmail, password, code} = values
  const {step, onChangeStep, error, submit} = useRequestSteps()
  const {initPassword, changePassword, isLoading, confirmationCodeInfo} =
    useChangePasswordMutations()

  const variants = email && phone ? [email, formatPhoneString(phone).phone] : []
  const fields = {LOGIN: null, PASSWORD: passwordField, CODE: codeField}
  const steps: StepName[] =
    variants.length > 0 ? ['LOGIN', 'PASSWORD', 'CODE'] : ['PASSWORD', 'CODE']
  const requestCode = () => submit(() => initPassword(phoneOrEmail), steps.indexOf('CODE'))

  return (
    <StepByStepForm
      step={step}
      steps={steps.map(name => ({name, ref: fields[name]}))}
      onChangeStep={onChangeStep}
    >
      {variants.length > 0 && (
        <StepByStepForm.Step>
          <ChooseEmailOrPhone
            variants={variants}
            value={phoneOrEmail}
            onSubmit={chosenLogin => {
              onChange('phoneOrEmail', chosenLogin)
              onChangeStep(steps.indexOf('PASSWORD'))
            }}
          />
        </StepByStepForm.Step>
      )}
      <StepByStepForm.Step>
        <PasswordForm
          ref={passwordField}
          text={t('ChangePassword.newPasswordForm.text')}
          password={password}
          passwordRepeat={values.passwordRepeat}
          onChange={onChange}
          onSubmit={requestCode}
          isLoading={isLoading}
          error={error}
        />
      </StepByStepForm.Step>
      <StepByStepForm.Step>
        <ConfirmationCodeForm
          ref={codeField}
          code={code}
          onChangeCode={text => onChange('code', text)}
          onSubmit={() => submit(() => changePassword({login: phoneOrEmail, code, password}))}
          onResendCode={requestCode}
          confirmationCodeInfo={confirmationCodeInfo}
          email={phoneOrEmail}
          isLoading={isLoading}
          error={error}
          shouldRestartTimer={steps[step] === 'CODE'}
        />
      </StepByStepForm.Step>
    </StepByStepForm>
  )
}

import {useEffect, useEffectEvent, useRef, useState} from 'react'
import type {TextInput} from 'react-native'
import {$api, isRetryableError, useChangeEmailMutation, useGetErrorMessage} from '@/api'
import type {UserInfoPatchResult} from '@/api/schema'
import {ConfirmationCodeForm, ContentState, StepByStepForm} from '@/components'
import {useNavigation, useRoute} from '@/scenes'
import {ChangePhoneEmailForm, toChange} from './ChangePhoneEmail'

/** A contact is changed in two steps. The first one was in the profile editor. */
const STEPS = [{name: 'PASSWORD'}, {name: 'CODE'}]
const CODE_STEP = 1
/** The keyboard would disturb a scene that still slides in. */
const SLIDE_TIME = 400

/** Asks for the code that went to the new number or address. */
export function ChangeEmailScreen() {
  const {type, newEmail, newPhone} = useRoute<'ChangeEmail'>().params
  const contact = (type === 'phone' ? newPhone : newEmail) ?? ''
  const navigation = useNavigation()
  const {getErrorMessage} = useGetErrorMessage()
  const [code, setCode] = useState('')
  const [error, setError] = useState<string>()
  const [sent, setSent] = useState<UserInfoPatchResult>()
  const codeField = useRef<TextInput>(null)
  const sending = $api.useMutation('patch', '/user/info')
  const {confirmChange, isLoading} = useChangeEmailMutation()

  const requestCode = async () => {
    setError(undefined)
    try {
      const answer = await sending.mutateAsync({body: {mmkId: undefined, [type]: contact}})
      setSent({...answer})
    } catch (failure) {
      setError(getErrorMessage(failure))
    }
  }

  // React opens a screen twice while the app is developed, and the clinic would send two codes.
  const isRequested = useRef(false)
  const requestFirstCode = useEffectEvent(requestCode)
  useEffect(() => {
    if (isRequested.current) return
    isRequested.current = true
    requestFirstCode()
  }, [])

  useEffect(() => {
    if (!sent) return
    const timer = setTimeout(() => codeField.current?.focus(), SLIDE_TIME)
    return () => clearTimeout(timer)
  }, [sent])

  const submit = () => {
    setError(undefined)
    confirmChange({type, contact, code, onError: setError})
  }

  // Another account has the contact, or a code was sent just now: the patient changes it, or tries again.
  const isRefused = sending.isError && !isRetryableError(sending.error)

  return (
    <StepByStepForm steps={STEPS} step={CODE_STEP} minStep={CODE_STEP} onChangeStep={() => {}}>
      <StepByStepForm.Step />
      <StepByStepForm.Step>
        {sent ? (
          <ConfirmationCodeForm
            ref={codeField}
            code={code}
            onChangeCode={setCode}
            onSubmit={submit}
            onResendCode={requestCode}
            confirmationCodeInfo={sent.phoneConfirmationCodeInfo ?? sent.emailConfirmationCodeInfo}
            email={contact}
            isLoading={sending.isPending || isLoading}
            error={error}
            shouldRestartTimer
          />
        ) : isRefused && error ? (
          <ChangePhoneEmailForm
            type={type}
            value={contact}
            error={error}
            onSubmit={other => navigation.replace('ChangeEmail', toChange(type, other))}
          />
        ) : (
          <ContentState
            isLoading={!sending.isError}
            hasError
            errorText={error}
            onRetry={requestCode}
          />
        )}
      </StepByStepForm.Step>
    </StepByStepForm>
  )
}

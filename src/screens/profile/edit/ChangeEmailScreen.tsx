import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {$api, useChangeEmailMutation, useGetErrorMessage} from '@/api'
import type {InputFieldHandle} from '@/components'
import {ConfirmationCodeForm, StepByStepForm} from '@/components'
import {useRoute} from '@/scenes'

/** The way of a new contact has two parts; the first was typed in the editor. */
const STEPS = [{name: 'PASSWORD'}, {name: 'CODE'}]
const CODE_STEP = 1

/** Asks for the code that went to the new number or address. */
export function ChangeEmailScreen() {
  const {type, newEmail, newPhone} = useRoute<'ChangeEmail'>().params
  const {getErrorMessage} = useGetErrorMessage()
  const [code, setCode] = useState('')
  const [error, setError] = useState<string>()
  const codeField = useRef<InputFieldHandle>(null)
  const contact = $api.useMutation('patch', '/user/info')
  const {confirmChange, isLoading} = useChangeEmailMutation()

  const requestCode = async () => {
    setError(undefined)
    try {
      await contact.mutateAsync({body: type === 'phone' ? {phone: newPhone} : {email: newEmail}})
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

  const submit = () => {
    setError(undefined)
    confirmChange({
      type,
      code,
      onError: message => {
        setError(message)
        setCode('')
      },
    })
  }

  const {phoneConfirmationCodeInfo, emailConfirmationCodeInfo} = contact.data ?? {}
  return (
    <StepByStepForm steps={STEPS} step={CODE_STEP} minStep={CODE_STEP} onChangeStep={() => {}}>
      <StepByStepForm.Step />
      <StepByStepForm.Step>
        <ConfirmationCodeForm
          ref={codeField}
          code={code}
          onChangeCode={setCode}
          onSubmit={submit}
          onResendCode={requestCode}
          confirmationCodeInfo={phoneConfirmationCodeInfo ?? emailConfirmationCodeInfo}
          email={newPhone ?? newEmail}
          isLoading={contact.isPending || isLoading}
          error={error}
          shouldRestartTimer={contact.isSuccess}
        />
      </StepByStepForm.Step>
    </StepByStepForm>
  )
}

import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {useGetErrorMessage} from '@/api'
import type {ConfirmVisitProps} from '@/scenes'
import {useAuthMutations} from '@/session'

interface ConfirmationCodeRequest {
  login: string
  password: string
  /** the second factor of a sign-in; otherwise a new account is being confirmed */
  isSignIn: boolean
  /** asks for a new code at once */
  shouldResendCode?: boolean
  /** the booking to go on with */
  confirmVisitProps?: ConfirmVisitProps
}

/** Sends the code that the patient got, and asks for another one. */
export function useSignInUpConfirmationCode({
  login,
  password,
  isSignIn,
  shouldResendCode = false,
  confirmVisitProps,
}: ConfirmationCodeRequest) {
  const {sendConfirmationCode, verifyConfirmationCode, ...authMutations} = useAuthMutations()
  const {getErrorMessage} = useGetErrorMessage()
  const [error, setError] = useState<string>()
  /** A code that is being checked, or was right, isn't sent again. */
  const lastCode = useRef('')

  const run = async (request: Promise<void>) => {
    setError(undefined)
    try {
      await request
    } catch (failure) {
      lastCode.current = ''
      setError(getErrorMessage(failure))
    }
  }

  const resendCode = () => {
    lastCode.current = ''
    return run(sendConfirmationCode({login, password, isSignIn}))
  }

  const onSubmit = async (code: string) => {
    if (code === lastCode.current) return
    lastCode.current = code
    await run(verifyConfirmationCode({login, password, isSignIn, code, confirmVisitProps}))
  }

  const requestCode = useEffectEvent(resendCode)
  useEffect(() => {
    if (shouldResendCode) requestCode()
  }, [login, password, isSignIn, shouldResendCode])

  return {...authMutations, error, onSubmit, resendCode}
}

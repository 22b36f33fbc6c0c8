/*
 * Joins the form for a confirmation code to the hook that submits or resends it. The typed code
 * lives here and is given to the hook on submitting.
 */
import {useEffect, useRef, useState} from 'react'
import type {TextInput} from 'react-native'
import {ConfirmationCodeForm} from '@/components'
import {useNavigation, useRoute} from '@/scenes'
import {useSignInUpConfirmationCode} from './useSignInUpConfirmationCode'

/** The second factor of a sign-in. */
export function ConfirmLoginScreen() {
  const navigation = useNavigation()
  // `confirmationCodeInfo` is for the form alone; the remaining params go to the hook, and their
  // `login` is also shown as the email.
  const {confirmationCodeInfo, ...signIn} = useRoute<'ConfirmLogin'>().params
  const {error, isLoading, onSubmit, resendCode} = useSignInUpConfirmationCode({
    ...signIn,
    isSignIn: true,
  })
  const [code, setCode] = useState('')
  const codeField = useRef<TextInput>(null)

  // The keyboard would disturb a scene that still slides in.
  useEffect(
    () =>
      navigation.addListener('transitionEnd', ({data}) => {
        // The event also comes when the scene has slid out, and the keyboard shouldn't open then.
        if (!data.closing) codeField.current?.focus()
      }),
    [navigation],
  )

  return (
    <ConfirmationCodeForm
      ref={codeField}
      code={code}
      onChangeCode={setCode}
      onSubmit={() => onSubmit(code)}
      onResendCode={resendCode}
      confirmationCodeInfo={confirmationCodeInfo}
      email={signIn.login}
      isLoading={isLoading}
      error={error}
      shouldRestartTimer
    />
  )
}

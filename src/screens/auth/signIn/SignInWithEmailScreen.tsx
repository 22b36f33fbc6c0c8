import {showApiError} from '@/api'
import {useRoute} from '@/scenes'
import {SignInWithEmail} from './SignInWithEmail'
import {useSignInWithEmail} from './useSignInWithEmail'

/** Signs in with a password. A booking that was begun as a guest goes on afterwards. */
export function SignInWithEmailScreen() {
  const {login, confirmVisitProps} = useRoute<'SignInWithEmail'>().params ?? {}
  const {isProcessing, signIn} = useSignInWithEmail()

  return (
    <SignInWithEmail
      login={login}
      confirmVisitProps={confirmVisitProps}
      isProcessing={isProcessing}
      onSubmit={(typedLogin, password) =>
        signIn({login: typedLogin, password, confirmVisitProps}).catch(showApiError)
      }
    />
  )
}

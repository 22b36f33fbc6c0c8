import {type SignUpValues, useAuthMutations} from '@/session'
import {useRequestSteps} from '../useRequestSteps'

/** The pages of the sign-up. Sending the registration leads on to the next one. */
export function useSignUpSteps() {
  const {signUp, ...authMutations} = useAuthMutations()
  const {submit, ...steps} = useRequestSteps()
  const onSubmit = (values: SignUpValues) => submit(() => signUp(values), steps.step + 1)

  return {...authMutations, ...steps, onSubmit}
}

import {readAgreementTypes} from '@/api'
import {useTranslation} from '@/i18n'
import {type SignUpValues, useAuthMutations} from '@/session'
import {useRequestSteps} from '../useRequestSteps'

/** Whether everything is accepted that the clinic wants. Fails when the clinic can't be asked. */
async function isConsentComplete({acceptedAgreements}: SignUpValues) {
  const acceptedIds = new Set(acceptedAgreements.map(({agreementId}) => agreementId))
  const agreements = await readAgreementTypes()
  return agreements.every(
    ({isRequired, agreementId}) => !isRequired || acceptedIds.has(agreementId),
  )
}

/** The pages of the sign-up. Sending the registration leads on to the next one. */
export function useSignUpSteps({consentStep}: {consentStep: number}) {
  const {t} = useTranslation()
  const {signUp, ...authMutations} = useAuthMutations()
  const {submit, ...steps} = useRequestSteps()

  const register = async (values: SignUpValues) => {
    // The consent page lets patients pass when the agreements couldn't be read.
    if (!(await isConsentComplete(values))) {
      steps.onChangeStep(consentStep)
      throw new Error(t('SignUpWithEmail.errors.consentMissing'))
    }
    await signUp(values)
  }

  return {
    ...authMutations,
    ...steps,
    onSubmit: (values: SignUpValues) => submit(() => register(values), steps.step + 1),
  }
}

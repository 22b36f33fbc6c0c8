import type {StepDescriptor} from '@/components'
import {useTranslation} from '@/i18n'
import {useRequestSteps} from '../useRequestSteps'
import {type ResetPasswordValues, useResetPasswordMutations} from './useResetPasswordMutations'

export const RESET_PASSWORD_STEPS = {EMAIL: 'EMAIL', CODE: 'CODE', PASSWORD: 'PASSWORD'} as const

/** Leads from the login to the code, and on to the new password. */
export function useResetPassword({steps}: {steps: StepDescriptor[]}) {
  const {t} = useTranslation()
  const {submit, ...stepState} = useRequestSteps()
  const {initReset, checkConfirmationCode, resetPassword, isLoading, confirmationCodeInfo} =
    useResetPasswordMutations()

  const find = (name: string) => steps.findIndex(step => step.name === name)

  const requestCode = async (values: ResetPasswordValues) => {
    if (!values.phoneOrEmail) throw new Error(t('ResetPassword.errors.EMPTY_EMAIL'))
    await initReset(values)
  }

  const onSubmit = (values: ResetPasswordValues) => {
    if (stepState.step === find(RESET_PASSWORD_STEPS.EMAIL)) {
      return submit(() => requestCode(values), find(RESET_PASSWORD_STEPS.CODE))
    }
    return values.password
      ? submit(() => resetPassword(values))
      : submit(() => checkConfirmationCode(values), find(RESET_PASSWORD_STEPS.PASSWORD))
  }

  return {
    ...stepState,
    isCodeStep: stepState.step === find(RESET_PASSWORD_STEPS.CODE),
    onSubmit,
    onResendCode: (values: ResetPasswordValues) => submit(() => requestCode(values)),
    isLoading,
    confirmationCodeInfo,
  }
}

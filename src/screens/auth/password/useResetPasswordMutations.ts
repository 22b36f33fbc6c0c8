import {$api} from '@/api'
import {useTranslation} from '@/i18n'
import {useNavigation, useRoute} from '@/scenes'
import {useCodeRequest} from './useCodeRequest'

export interface ResetPasswordValues {
  phoneOrEmail: string
  code?: string
  password?: string
}

const toLogin = (phoneOrEmail: string) => phoneOrEmail.trim().toLowerCase()

/** The requests of a password reset. Every failure reaches the caller. */
export function useResetPasswordMutations() {
  const {t} = useTranslation()
  const navigation = useNavigation()
  const {params} = useRoute<'ResetPassword'>()
  const {requestCode, confirmationCodeInfo, isPending: isRequestingCode} = useCodeRequest()
  const check = $api.useMutation('post', '/auth/checkPasswordChangingConfirmationCode')
  const change = $api.useMutation('post', '/auth/changePassword')

  const initReset = ({phoneOrEmail}: ResetPasswordValues) => requestCode(toLogin(phoneOrEmail))

  const checkConfirmationCode = ({phoneOrEmail, code = ''}: ResetPasswordValues) =>
    check.mutateAsync({body: {login: toLogin(phoneOrEmail), confirmationCode: code}})

  const openSignIn = (login: string) => {
    navigation.popToTop()
    navigation.push('SignInWithEmail', {login, confirmVisitProps: params?.confirmVisitProps})
  }

  const resetPassword = async ({phoneOrEmail, code = '', password = ''}: ResetPasswordValues) => {
    const login = toLogin(phoneOrEmail)
    await change.mutateAsync({body: {login, confirmationCode: code, newPassword: password}})
    navigation.leaveFlow()
    navigation.push('SuccessScreen', {
      headerShown: false,
      text: t('ResetPassword.success'),
      onClose: () => openSignIn(login),
    })
  }

  return {
    initReset,
    checkConfirmationCode,
    resetPassword,
    isLoading: isRequestingCode || check.isPending || change.isPending,
    confirmationCodeInfo,
  }
}

import {$api, showApiError} from '@/api'
import {useTranslation} from '@/i18n'
import {useNavigation} from '@/scenes'
import {useAuthMutations} from '@/session'
import {applicationStore, logOut, selectIsAuthorized} from '@/store'
import {useCodeRequest} from './useCodeRequest'

interface NewPassword {
  login: string
  code: string
  password: string
}

const {dispatch, getState} = applicationStore

/** The requests of a password change. Their failures reach the caller. */
export function useChangePasswordMutations() {
  const {t} = useTranslation()
  const navigation = useNavigation()
  const {signIn} = useAuthMutations()
  const {requestCode, confirmationCodeInfo, isPending: isRequestingCode} = useCodeRequest()
  const change = $api.useMutation('post', '/auth/changePassword')

  const changePassword = async ({login, code, password}: NewPassword) => {
    await change.mutateAsync({body: {login, confirmationCode: code, newPassword: password}})
    if (selectIsAuthorized(getState())) {
      navigation.replace('SuccessScreen', {
        headerShown: false,
        text: t('ChangePassword.success'),
        secondaryText: t('ChangePassword.successSecondary'),
        onClose: () => dispatch(logOut({login})),
      })
    } else {
      // What the sign-in may open must not lie over this scene, which has nothing left to do.
      navigation.goBack()
      signIn({login, password}).catch(showApiError)
    }
  }

  return {
    initPassword: requestCode,
    changePassword,
    isLoading: isRequestingCode || change.isPending,
    confirmationCodeInfo,
  }
}

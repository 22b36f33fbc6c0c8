import {$api, isCancelled, showApiError} from '@/api'
import {useTranslation} from '@/i18n'
import {useNavigation, useRoute} from '@/scenes'
import {useAuthMutations} from '@/session'
import {applicationStore, logOut, selectIsAuthorized, selectPendingSignInToken} from '@/store'
import {showAlert} from '@/utils/showAlert'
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
  const confirmVisitProps = useRoute<'ChangePassword'>().params?.confirmVisitProps
  const {signIn, isLoading: isSigningIn} = useAuthMutations()
  const {requestCode, confirmationCodeInfo, isPending: isRequestingCode} = useCodeRequest()
  const change = $api.useMutation('post', '/auth/changePassword')

  /** Whoever doesn't look at the page any more must know, too, that the old password doesn't count. */
  const tellElsewhere = () => {
    if (navigation.isFocused()) return
    showAlert(t('ChangePassword.routeName'), t('ChangePassword.success'))
  }

  const signInAgain = async (credentials: {login: string; password: string}) => {
    try {
      const {requiresAction} = await signIn({...credentials, confirmVisitProps})
      // The patient mustn't come back to this screen, not even from the one that the sign-in has opened.
      if (requiresAction) navigation.leave()
    } catch (failure) {
      if (isCancelled(failure)) tellElsewhere()
      navigation.leave()
      showApiError(failure)
    }
  }

  const changePassword = async ({login, code, password}: NewPassword) => {
    const wasAuthorized = selectIsAuthorized(getState())
    await change.mutateAsync({body: {login, confirmationCode: code, newPassword: password}})
    const isAuthorized = selectIsAuthorized(getState())
    // Somebody else has signed in meanwhile.
    if (isAuthorized !== wasAuthorized) return
    if (isAuthorized || selectPendingSignInToken(getState())) {
      tellElsewhere()
      navigation.replace('SuccessScreen', {
        headerShown: false,
        text: t('ChangePassword.success'),
        secondaryText: t('ChangePassword.successSecondary'),
        onClose: () => dispatch(logOut({login, confirmVisitProps})),
      })
    } else {
      await signInAgain({login, password})
    }
  }

  return {
    initPassword: requestCode,
    changePassword,
    isLoading: isRequestingCode || change.isPending || isSigningIn,
    confirmationCodeInfo,
  }
}

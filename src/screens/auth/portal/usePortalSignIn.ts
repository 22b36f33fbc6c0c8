import {useRef} from 'react'
import {$api, showApiError} from '@/api'
import {useTranslation} from '@/i18n'
import {useRoute} from '@/scenes'
import {beginSession, handleAfterSignIn, useUnlessLeft} from '@/session'
import {showFlashMessage} from '@/utils/flashMessage'
import {extractCodeFromUrl} from './extractCodeFromUrl'

/** Signs in as soon as the portal's pages lead to the clinic with a code. */
export function usePortalSignIn() {
  const {t} = useTranslation()
  const {params} = useRoute<'SignInEsia'>()
  const {mutateAsync, isPending} = $api.useMutation('post', '/auth/esiaAuthCode')
  const unlessLeft = useUnlessLeft()
  /** The web view tells an address when it begins to load and again when it has loaded. */
  const lastCode = useRef<string>(null)

  const signIn = async (code: string) => {
    const tokens = await unlessLeft(mutateAsync({body: {code}}))
    if (!tokens.authToken) throw new Error(t('errors.somethingWentWrong'))
    await beginSession(tokens)
    showFlashMessage({kind: 'success', text: t('SignInEsia.success')})
    await handleAfterSignIn(params?.confirmVisitProps)
  }

  const followPortal = (address: string) => {
    const code = extractCodeFromUrl(address)
    if (!code || isPending || code === lastCode.current) return
    lastCode.current = code
    signIn(code).catch(showApiError)
  }

  return {followPortal, isSigningIn: isPending}
}

import {useTranslation} from '@/i18n'
import {useNavigation} from '@/scenes'
import {getCredentialsLogin, setCredentialsLogin} from '@/storage/session'
import {$api} from './client'
import {getErrorMessage} from './errors'
import {invalidate} from './queryClient'
import {QueryKeys} from './queryKeys'

interface ContactChange {
  type: 'phone' | 'email'
  contact: string
  /** As the patient has received it at the new address or number. */
  code: string
  onError?: (message: string) => void
}

/** What the patient signed in with is kept for the brand's other clinics; the old one no longer opens them. */
async function renewKeptLogin({type, contact}: ContactChange) {
  const kept = await getCredentialsLogin()
  const isEmail = !!kept?.login.includes('@')
  if (kept && isEmail === (type === 'email')) await setCredentialsLogin(contact, kept.password)
}

/** Confirms a new e-mail address or phone number and leads back to the profile. */
export function useChangeEmailMutation() {
  const {t} = useTranslation()
  const navigation = useNavigation()
  const phone = $api.useMutation('post', '/user/confirmNewPhone')
  const email = $api.useMutation('post', '/user/confirmNewEmail')

  const confirmChange = async (change: ContactChange) => {
    const {type, code, onError} = change
    try {
      await (type === 'phone' ? phone : email).mutateAsync({body: {code}})
      await renewKeptLogin(change).catch(() => {})
      const text = t(type === 'phone' ? 'ChangeEmail.successPhone' : 'ChangeEmail.successEmail')
      // In one step: the form's own stack goes, and what is pushed onto it would go too.
      navigation.navigate('MainTabs', {
        screen: 'ProfileStack',
        params: {screen: 'SuccessScreen', params: {headerShown: false, text}},
      })
      invalidate(QueryKeys.userProfile)
    } catch (failure) {
      onError?.(getErrorMessage(failure) ?? '')
    }
  }
  return {confirmChange, isLoading: phone.isPending || email.isPending}
}

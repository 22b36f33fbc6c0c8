import {useMutation} from '@tanstack/react-query'
import {useTranslation} from '@/i18n'
import {useNavigation} from '@/scenes'
import {getCredentialsLogin, setCredentialsLogin} from '@/storage/session'
import {DEFAULT_CHOSEN_OWNER_MMK_ID} from '@/store'
import {formatPhoneString} from '@/utils/phone'
import {readAnswer} from './answer'
import {fetchClient} from './client'
import {getErrorMessage} from './errors'
import {invalidate} from './queryClient'
import {QueryKeys} from './queryKeys'
import {sendForGood} from './sendForGood'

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

const toComparable = (contact = '') => formatPhoneString(contact).phone.toLowerCase()

async function isOnFile({type, contact}: ContactChange) {
  const query = {mmkId: DEFAULT_CHOSEN_OWNER_MMK_ID}
  const holder = await readAnswer(fetchClient.GET('/user/info', {params: {query}}))
  return toComparable(holder?.[type]) === toComparable(contact)
}

async function confirmContact(change: ContactChange) {
  const {type, code} = change
  const request = {body: {code}}
  const send = () =>
    readAnswer(
      type === 'phone'
        ? fetchClient.POST('/user/confirmNewPhone', request)
        : fetchClient.POST('/user/confirmNewEmail', request),
    )
  // A code can be used once. When the answer got lost, the clinic's having the new contact shows that the
  // code was right, unless it had this contact before.
  const wasOnFile = await isOnFile(change).catch(() => true)
  await sendForGood<unknown>(send, async () => !wasOnFile && isOnFile(change))
  await renewKeptLogin(change).catch(() => {})
}

/** Confirms a new e-mail address or phone number and leads back to the profile. */
export function useChangeEmailMutation() {
  const {t} = useTranslation()
  const navigation = useNavigation()
  const {mutateAsync, isPending} = useMutation({
    mutationKey: ['post', '/user/confirmNewContact'],
    mutationFn: confirmContact,
  })

  const confirmChange = async (change: ContactChange) => {
    const text = t(
      change.type === 'phone' ? 'ChangeEmail.successPhone' : 'ChangeEmail.successEmail',
    )
    try {
      await mutateAsync(change)
      // In one step: the form's own stack closes, and a scene pushed onto it would close, too.
      navigation.navigate('MainTabs', {
        screen: 'ProfileStack',
        params: {screen: 'SuccessScreen', params: {headerShown: false, text}},
      })
      invalidate(QueryKeys.userProfile)
    } catch (failure) {
      change.onError?.(getErrorMessage(failure) ?? '')
    }
  }
  return {confirmChange, isLoading: isPending}
}

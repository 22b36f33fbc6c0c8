/*
 * Shows the address, system and browser behind a sign-in request and sends the patient's consent
 * for its key. Success leaves the scene; a refusal replaces the details with a message whose
 * button calls back to the parent.
 */
import {$api, type TemporaryKeyInfo} from '@/api'
import {GradientButton} from '@/components'
import {useTranslation} from '@/i18n'
import {useNavigation} from '@/scenes'
import {AppText} from '@/theme'
import {QrMessage} from './QrMessage'

interface ConfirmAuthProps {
  data: NonNullable<TemporaryKeyInfo['data']>
  temporaryKey: string
  onTryAgain: () => void
}

/** Shows who wants to sign in, and lets them in when the patient says so. */
export function ConfirmAuth({data, temporaryKey, onTryAgain}: ConfirmAuthProps) {
  const {t} = useTranslation()
  const navigation = useNavigation()
  const {mutate, data: answer, isPending} = $api.useMutation('put', '/auth/temporaryKey')

  const confirm = () =>
    mutate(
      {body: {key: temporaryKey, confirm: true}},
      {onSuccess: ({status}) => status === 'success' && navigation.leave()},
    )

  // This status comes inside an answer that arrived. If the request itself fails, `answer` stays
  // undefined, and the details and the button remain for another press.
  if (answer?.status === 'error') {
    return (
      <QrMessage text={t('AuthWithQrCode.confirmError')}>
        <GradientButton onPress={onTryAgain}>{t('AuthWithQrCode.tryAgain')}</GradientButton>
      </QrMessage>
    )
  }

  const {ip, userAgent} = data
  // Unknown parts become empty and are filtered out: an address and a system named Windows, with
  // no browser, give two lines.
  const details = [ip && `ip: ${ip}`, describe(userAgent?.os), describe(userAgent?.browser)]
  return (
    <QrMessage text={t('AuthWithQrCode.confirmText')}>
      <AppText align="center">{details.filter(Boolean).join('\n')}</AppText>
      <GradientButton onPress={confirm} isLoading={isPending}>
        {t('AuthWithQrCode.confirmButton')}
      </GradientButton>
    </QrMessage>
  )
}

const describe = ({name, version}: {name?: string; version?: string} = {}) =>
  [name, version].filter(Boolean).join(' ')

/*
 * Picks one of four views from two pieces of state: a loader during the lookup, the scanner while
 * there is no answer, the confirmation for a key that still waits, and otherwise a message that
 * the code is invalid. A scanned key goes to the lookup, whose answer replaces the scanner until
 * the patient tries again.
 */
import {useState} from 'react'
import {$api, queryClient, STALE_TIME, type TemporaryKeyInfo} from '@/api'
import {GradientButton, Loader} from '@/components'
import {useTranslation} from '@/i18n'
import {ConfirmAuth} from './ConfirmAuth'
import {QrMessage} from './QrMessage'
import {ScanQrCode} from './ScanQrCode'

/** Lets a browser sign in to the clinic's website whose QR code the patient scans. */
export function AuthWithQrCodeScreen() {
  const {t} = useTranslation()
  const [answer, setAnswer] = useState<TemporaryKeyInfo>()
  const [isLookingUp, setIsLookingUp] = useState(false)

  const lookUp = async (key: string) => {
    setIsLookingUp(true)
    // A failed request gives undefined instead of throwing, so the next line still runs and the
    // loader goes.
    setAnswer(await readKey(key))
    setIsLookingUp(false)
  }
  const scanAgain = () => setAnswer(undefined)

  if (isLookingUp) {
    return (
      <QrMessage text={t('AuthWithQrCode.fetchingAuthInfo')}>
        <Loader isWithMargin={false} />
      </QrMessage>
    )
  }
  if (!answer) return <ScanQrCode onQrCodeScanned={lookUp} />
  // A key with another status, such as `success`, or without data ends in the message below.
  if (answer.status === 'waiting' && answer.data && answer.key) {
    return <ConfirmAuth data={answer.data} temporaryKey={answer.key} onTryAgain={scanAgain} />
  }
  return (
    <QrMessage text={t('AuthWithQrCode.invalidQrCode')}>
      <GradientButton onPress={scanAgain}>{t('AuthWithQrCode.tryAgain')}</GradientButton>
    </QrMessage>
  )
}

/** Without an answer the scanner goes on, and the same code is tried again. */
const readKey = (key: string) =>
  queryClient
    .fetchQuery({
      ...$api.queryOptions('get', '/auth/temporaryKey', {params: {query: {key, isIssuer: true}}}),
      staleTime: STALE_TIME.SCHEDULE,
    })
    .catch(() => undefined)

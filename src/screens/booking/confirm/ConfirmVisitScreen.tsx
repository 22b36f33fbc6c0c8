import {useGetErrorMessage} from '@/api'
import {Loader} from '@/components'
import {useTranslation} from '@/i18n'
import {useRoute} from '@/scenes'
import {NetworkRequestError} from '@/screens/common'
import {ConfirmVisitSteps} from './ConfirmVisitSteps'
import {useVisitPatient} from './useVisitPatient'
import {useVisitSubmission} from './useVisitSubmission'

/** The last screen of a booking: asks for what the clinic doesn't know yet, and books. */
export function ConfirmVisitScreen() {
  const {t} = useTranslation()
  const {getErrorMessage} = useGetErrorMessage()
  const {params} = useRoute<'ConfirmVisit'>()
  const {patient, ownerId, isGuest, isLoading, error, reload} = useVisitPatient()
  // Not in the form below, which begins anew when the owner changes: a visit is booked to the end.
  const submission = useVisitSubmission(params, ownerId)

  if (isLoading) return <Loader fill />
  if (!isGuest && !ownerId) {
    return (
      <NetworkRequestError
        error={getErrorMessage(error) ?? t('errors.networkError')}
        customBtnText={t('common.refresh')}
        customBtnAction={reload}
      />
    )
  }
  return (
    <ConfirmVisitSteps
      // What was typed for one owner must not be sent for another.
      key={ownerId}
      choice={params}
      knownPatient={patient}
      ownerId={ownerId}
      {...submission}
    />
  )
}

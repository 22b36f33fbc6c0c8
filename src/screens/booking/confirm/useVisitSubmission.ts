import {useEffect, useRef, useState} from 'react'
import {$api, getErrorMessage, isCancelled, sendLetter, showApiError, useBookVisit} from '@/api'
import {useOneAtATime} from '@/hooks/useOneAtATime'
import {useTranslation} from '@/i18n'
import {type ConfirmVisitProps, useNavigation} from '@/scenes'
import {storeReviewService} from '@/screens/storeReview'
import {forgetRemarks, useAppDispatch} from '@/store'
import {formatPhone} from '@/utils/text'
import type {VisitPatient} from './useVisitPatient'

const REVIEW_WEIGHT = 2.5
/** The patient sees the success first, and then the question how they like the app. */
const REVIEW_DELAY = 1000

export type VisitSubmission = ReturnType<typeof useVisitSubmission>

/** Books the visit, or asks the clinic for one, and shows how it went. A guest has no `mmkId`. */
export function useVisitSubmission(choice: ConfirmVisitProps, mmkId?: string) {
  const {doctor, date, timeSlot, visitKind, directionId} = choice
  const {t} = useTranslation()
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const addVisit = useBookVisit({mmkId, plSubjId: doctor.plSubjId, visitDate: timeSlot})
  const request = $api.useMutation('post', '/visit/sendRequestEmailToClinic')
  const {isSending, send} = useSending()

  const bookVisit = (patient: VisitPatient, comment: string) => {
    if (!timeSlot) return
    const visit = {
      plSubjId: doctor.plSubjId,
      clinicId: doctor.clinicId,
      visitDate: timeSlot,
      visitKindId: visitKind?.id,
      comment,
      contactPhone: formatPhone(patient.phone) || undefined,
      mmkId: mmkId || undefined,
      patientDirectionId: directionId,
    }
    const book = async () => {
      const visitId = await addVisit(visit)
      // Also when the PIN lock has closed the form, and nothing below shows how it went.
      dispatch(forgetRemarks())
      return visitId
    }
    return send(book, {
      onSuccess: visitId => {
        const {id: doctorId, clinicId} = doctor
        const visitInfo = {visitId, doctorId, clinicId, doctor, visitKind, timeSlot}
        // Shown also when the patient is in another scene or tab by now.
        navigation.navigate('VisitSuccess', {isGuestRequest: false, visitInfo})
        // The form is removed, so that it can't be sent a second time.
        navigation.leave()
        setTimeout(() => storeReviewService.trackEvent({weight: REVIEW_WEIGHT}), REVIEW_DELAY)
      },
      onFailure: failure => {
        navigation.navigate('NetworkRequestErrorScreen', {
          error: getErrorMessage(failure),
          customBtnText: t('ConfirmVisit.backFromError'),
          // This form goes too, with whatever was opened over it meanwhile.
          customBtnAction: () => {
            navigation.navigate('ConfirmVisit', choice)
            navigation.goBack()
          },
        })
        storeReviewService.trackEvent({weight: -REVIEW_WEIGHT})
      },
    })
  }

  const requestVisit = ({lastName, firstName, middleName, phone}: VisitPatient) => {
    const body = {
      plSubjId: doctor.plSubjId,
      clinicId: doctor.clinicId,
      visitDate: `${date.replaceAll('-', '')}000000`,
      lastName,
      firstName,
      middleName,
      phone: formatPhone(phone),
    }
    return send(() => sendLetter(() => request.mutateAsync({body})), {
      onSuccess: () => {
        dispatch(forgetRemarks())
        navigation.leaveFlow()
        navigation.navigate('VisitSuccess', {isGuestRequest: true})
      },
      onFailure: showApiError,
    })
  }

  return {isSending, bookVisit, requestVisit}
}

interface Outcomes<Answer> {
  onSuccess: (answer: Answer) => void
  onFailure: (failure: unknown) => void
}

/**
 * Patients who left before the clinic has answered wouldn't know whether to book again, so the screen
 * can't be left until then. Each request ends, at the latest by its time limit.
 */
function useSending() {
  const navigation = useNavigation()
  const {run, isStillHere} = useOneAtATime()
  const [isSending, setIsSending] = useState(false)
  const isWaiting = useRef(false)

  useEffect(
    () =>
      navigation.addListener('beforeRemove', event => {
        // With another clinic all scenes begin anew.
        const isReset = event.data.action.type === 'RESET'
        if (isWaiting.current && !isReset) event.preventDefault()
      }),
    [navigation],
  )

  const send = <Answer>(request: () => Promise<Answer>, {onSuccess, onFailure}: Outcomes<Answer>) =>
    run(async () => {
      isWaiting.current = true
      setIsSending(true)
      const tell = await request().then(
        answer => () => onSuccess(answer),
        // After closing the captcha the patient knows that nothing was sent.
        failure => () => isCancelled(failure) || onFailure(failure),
      )
      isWaiting.current = false
      setIsSending(false)
      if (isStillHere()) tell()
    })

  return {isSending, send}
}

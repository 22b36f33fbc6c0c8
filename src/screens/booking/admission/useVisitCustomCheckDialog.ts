import {useRef, useState} from 'react'
import {$api, isCancelled, useAppInfo, useUserInfo} from '@/api'
import type {
  DoctorInfo,
  UserInfo,
  VisitCustomCheckRequest,
  VisitCustomCheckResult,
  VisitKind,
} from '@/api/schema'
import {useTranslation} from '@/i18n'
import {toFullName} from '@/utils/text'
import {createAgeCustomCheck, validateBirthdayAgainstAgeGroup} from './ageGroups'
import {CheckTypeEnum, type CustomCheckDialogProps} from './CustomCheckDialog'

/** What the patient is about to book. */
export interface WantedVisit {
  doctor: DoctorInfo
  visitKind?: VisitKind
  /** "YYYYMMDDHHmmss"; without it the clinic is only asked for a time */
  timeSlot?: string
}

/** Whether the clinic wants to be asked before a visit; `policy` is the configuration's word for it. */
export function getIsCustomCheckRequired(policy: string | undefined, hasMedCard: boolean) {
  if (policy === 'withMmk') return hasMedCard
  if (policy === 'withoutMmk') return !hasMedCard
  return policy === 'all'
}

const toRequest = (
  {doctor, visitKind, timeSlot}: WantedVisit,
  mmkId: string | undefined,
  patient?: UserInfo,
): VisitCustomCheckRequest => ({
  clinicId: doctor.clinicId,
  plSubjId: doctor.plSubjId,
  plExamId: visitKind?.id,
  param4: timeSlot,
  mmkId,
  param1: patient?.dmsNumber,
  param2: patient?.dmsEndDate,
  param3: toFullName(patient),
  param5: patient?.birthDate,
  param6: patient?.gender,
})

/**
 * A failed check lets the visit pass, since the clinic still decides when the visit is sent. When the
 * patient has gone back or closed the captcha, the booking doesn't go on.
 */
const toAdmission = (failure: unknown): VisitCustomCheckResult | undefined =>
  isCancelled(failure) ? undefined : {}

let lastDialogId = 0

/**
 * Asks whether the patient may have a visit, and holds what the screen's `CustomCheckDialog` shows.
 * Outcomes of the types in `passThrough` let the booking go on without a dialog.
 */
export function useVisitCustomCheckDialog(passThrough: CheckTypeEnum[] = []) {
  const {t} = useTranslation()
  const {appInfo, isPetClinic} = useAppInfo()
  const {userInfo, mmkId, isMedCardCreated} = useUserInfo()
  const {mutateAsync, isPending} = $api.useMutation('post', '/visit/customCheck')
  const [dialogProps, setDialogProps] = useState<CustomCheckDialogProps>({})
  const isUnderWay = useRef(false)

  const isRequired = getIsCustomCheckRequired(appInfo?.visitCustomCheck, isMedCardCreated)
  const isAgeChecked =
    !isPetClinic &&
    (!!appInfo?.isSettingChildRepresentativeEnabled ||
      validateBirthdayAgainstAgeGroup('Child', userInfo?.birthDate))

  // The text stays while the dialog fades.
  const close = () => setDialogProps(dialog => ({...dialog, isLoading: false, isVisible: false}))

  const showOutcome = (outcome: CustomCheckDialogProps) => {
    lastDialogId += 1
    setDialogProps({id: lastDialogId, isLoading: false, isVisible: true, close, ...outcome})
  }

  /** Calls `goOn` at most once, with the dialog in which the patient agreed to go on, if there was one. */
  const visitCustomCheck = async (
    visit: WantedVisit,
    goOn: (dialog?: CustomCheckDialogProps) => void,
  ) => {
    const refusal = isAgeChecked && createAgeCustomCheck(t)(userInfo, visit)
    if (refusal) return showOutcome({type: CheckTypeEnum.FORBIDDEN, message: refusal})
    if (!isRequired) return goOn()

    // A second tap may come before the veil covers the screen.
    if (isUnderWay.current) return
    isUnderWay.current = true
    const question = new AbortController()
    const {signal} = question
    setDialogProps({isLoading: true, isVisible: true, close: () => question.abort()})
    const body = toRequest(visit, mmkId, userInfo)
    const answer = await mutateAsync({body, signal}).then(said => said ?? {}, toAdmission)
    isUnderWay.current = false
    if (!answer || signal.aborted) return close()

    const {status: type, msgText: message = ''} = answer
    const isAdmitted = type !== undefined && [CheckTypeEnum.NOTHING, ...passThrough].includes(type)
    const isUnknownAndSilent = !message && !((type ?? '') in CheckTypeEnum)
    if (isAdmitted || isUnknownAndSilent) {
      close()
      return goOn()
    }
    showOutcome({type, message, onSuccess: goOn})
  }

  return {dialogProps, visitCustomCheck, isLoading: isPending}
}

import {useState} from 'react'
import {useAppInfo, useChosenOwner, useUserInfo} from '@/api'
import type {UserInfo} from '@/api/schema'
import {useIsAuthorized} from '@/hooks'
import {useTranslation} from '@/i18n'
import {DEFAULT_CHOSEN_OWNER_MMK_ID} from '@/store'

/** Whom the visit is for. */
export interface VisitPatient {
  lastName: string
  firstName: string
  middleName: string
  phone: string
  /** what the clinic has on file; nothing for a guest */
  record?: UserInfo
}

/** The patient as far as the clinic knows them: the chosen owner, or a guest. */
export function useVisitPatient() {
  const {t} = useTranslation()
  const {isPetClinic} = useAppInfo()
  const isGuest = !useIsAuthorized()
  const owner = useChosenOwner()
  const own = useUserInfo()
  const holder = useUserInfo(DEFAULT_CHOSEN_OWNER_MMK_ID)

  const ownerId = isGuest ? undefined : owner.data?.number
  const whose = isGuest ? 'guest' : ownerId
  const isReading = !isGuest && [owner, own, holder].some(({isLoading}) => isLoading)
  // A read that is repeated later must not take the form away with what was typed into it.
  const [readFor, setReadFor] = useState<string>()
  if (!isReading && whose && readFor !== whose) setReadFor(whose)

  const record = isGuest ? undefined : own.userInfo
  const namelessOwner = isPetClinic && own.isParent ? t('anonymously.pet') : ''
  const patient: VisitPatient = {
    lastName: record?.lastName || namelessOwner,
    firstName: record?.firstName || '',
    middleName: record?.middleName || '',
    phone: record?.phone || (!isGuest && holder.userInfo?.phone) || '',
    record,
  }

  return {
    patient,
    isGuest,
    /** The card that is booked for: "parent" for the account holder. */
    ownerId,
    isLoading: isReading && (!whose || readFor !== whose),
    error: owner.error,
    reload: owner.refetch,
  }
}

import dayjs, {type ConfigType} from 'dayjs'
import type {Visit, VisitKind} from '@/api/schema'
import {CONSULTATION_TYPES, type ConsultationType} from '@/config/constants'
import {getVisitTime} from '@/utils/visitTime'

export const isVisitKindOnline = ({isOnline}: VisitKind) => isOnline === true

export const isVisitKindOffline = (kind: VisitKind) => !isVisitKindOnline(kind)

export const isVisitKindHasConsultationType = (kind: VisitKind, type: ConsultationType) =>
  type === CONSULTATION_TYPES.ALL ||
  isVisitKindOnline(kind) === (type === CONSULTATION_TYPES.ONLINE)

/** The kind that a patient who has chosen none is offered: rather one of another type than none. */
export function getDefaultVisitKind(
  kinds: VisitKind[] = [],
  type: ConsultationType = CONSULTATION_TYPES.ALL,
): VisitKind | undefined {
  const suitable = kinds.filter(kind => isVisitKindHasConsultationType(kind, type))
  return (
    suitable.find(({isDefaultWeb}) => isDefaultWeb) ??
    suitable.find(({isDefault}) => isDefault) ??
    suitable[0] ??
    kinds[0]
  )
}

/** Whether the visit runs. A screen passes its clock, or it would go on showing the first answer. */
export function isVisitContinues(visit: Visit, now: ConfigType = dayjs()) {
  const {start, end} = getVisitTime(visit)
  return !visit.isCancelled && !!start?.isBefore(now) && !!end?.isAfter(now)
}

/** Whether the visit is over or won't take place. */
export const isVisitFinished = (visit?: Visit, now: ConfigType = dayjs()) =>
  !!visit && (!!visit.isCancelled || !!getVisitTime(visit).end?.isBefore(now))

/** An online visit is one whose doctor can be talked to in the chat. */
export const isVisitOnline = (visit?: Visit) => !!visit?.chatInfo?.doctorUserId

import dayjs, {type ConfigType} from 'dayjs'
import {DTO_DATE_TIME_FORMAT} from '@/api'
import type {Visit, VisitKind} from '@/api/schema'
import {CONSULTATION_TYPES, type ConsultationType} from '@/config/constants'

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

// The clinic tells its own wall-clock time, and the phone is taken to show the same.
const toMoment = (time?: string) => dayjs(time ?? '', DTO_DATE_TIME_FORMAT)

/** Whether the visit runs. A screen passes its clock, or it would go on showing the first answer. */
export function isVisitContinues(visit: Visit, now: ConfigType = dayjs()) {
  const isBegun = toMoment(visit.startDateTime).isBefore(now)
  return !visit.isCancelled && isBegun && toMoment(visit.endDateTime).isAfter(now)
}

/** Whether the visit is over or won't take place. */
export const isVisitFinished = (visit?: Visit, now: ConfigType = dayjs()) =>
  !!visit && (!!visit.isCancelled || toMoment(visit.endDateTime).isBefore(now))

/** An online visit is one whose doctor can be talked to in the chat. */
export const isVisitOnline = (visit?: Visit) => !!visit?.chatInfo?.doctorUserId

import type {VisitKind} from '@/api/schema'
import {CONSULTATION_TYPES, type ConsultationType} from '@/config/constants'

export const isVisitKindOnline = ({isOnline}: VisitKind) => isOnline === true

/** @spare */
export const isVisitKindOffline = (kind: VisitKind) => !isVisitKindOnline(kind)

export const isVisitKindHasConsultationType = (kind: VisitKind, type: ConsultationType) =>
  type === CONSULTATION_TYPES.ALL ||
  isVisitKindOnline(kind) === (type === CONSULTATION_TYPES.ONLINE)

/** The kind of visit for a patient who has chosen none. If none is of the given type, another is offered. */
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

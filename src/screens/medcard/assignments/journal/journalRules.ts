import type {Dayjs} from 'dayjs'
import type {IntakeSlot} from '@/api/schema'
import {
  ASSIGNMENTS_CREATION_TYPES,
  ASSIGNMENTS_DATE_TIME_STATES as STATES,
} from '@/config/constants'
import {groupBy} from '@/utils/groupBy'

export type CreationType =
  (typeof ASSIGNMENTS_CREATION_TYPES)[keyof typeof ASSIGNMENTS_CREATION_TYPES]

/** Patients' own entries have no doctor. */
export function filterPrescriptionsByCreationType(
  slots: IntakeSlot[] = [],
  creationType: CreationType,
): IntakeSlot[] {
  if (creationType === ASSIGNMENTS_CREATION_TYPES.ALL) return slots
  const isMy = creationType === ASSIGNMENTS_CREATION_TYPES.MY
  return slots.map(slot => ({
    ...slot,
    intakes: slot.intakes?.filter(intake => intake && !intake.doctor === isMy) ?? [],
  }))
}

const NOW_MINUTES = 10

/** Up to ten minutes before and after its time an intake is due now. */
export function selectAssignmentsJournalDateTimeState(dateTime: Dayjs, now: Dayjs) {
  const minutes = dateTime.diff(now, 'minute')
  if (Math.abs(minutes) <= NOW_MINUTES) return STATES.CURRENT
  return minutes < 0 ? STATES.PAST : STATES.FUTURE
}

/** What is taken before, during and after a meal, in the clinic's order. */
export const groupByFoodLink = (slots: IntakeSlot[]) =>
  groupBy(
    slots.flatMap(({intakes = []}) => intakes),
    intake => intake?.foodLink || undefined,
  )

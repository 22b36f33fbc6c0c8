import dayjs from 'dayjs'
import type {Direction, DirectionPlSubj, DirectionPlSubjClinic} from '@/api/schema'
import {getBookedVisitId, hasOpenAnswer} from '@/utils/directions'
import {parseDate} from '@/utils/parseDate'

/** Stands for "any branch". */
export const ANY_CLINIC = 0

export const getClinicId = ({clinicId}: DirectionPlSubjClinic) => clinicId ?? ANY_CLINIC
export const getOptionId = ({plSubjId}: DirectionPlSubj) => plSubjId ?? 0

/** With whom the visit can be booked. */
export const getOptions = (direction?: Direction): DirectionPlSubj[] =>
  direction?.plSubjClinic?.flatMap(({plSubj}) => plSubj ?? []) ?? []

/** The branch and the schedule entry that the patient has picked. */
export interface OptionChoice {
  clinicId: number
  plSubjId: number
}

/** The doctors at one branch. If the direction lists a branch twice, its first group counts. */
export const getOptionsAt = (direction: Direction | undefined, clinicId?: number) =>
  direction?.plSubjClinic?.find(group => getClinicId(group) === clinicId)?.plSubj ?? []

export const findOption = (direction: Direction | undefined, choice: OptionChoice) =>
  getOptionsAt(direction, choice.clinicId).find(option => getOptionId(option) === choice.plSubjId)

/** How far the patient has come with a direction. */
export function getDirectionState(direction: Direction | undefined, today: string) {
  const optionsCount = getOptions(direction).length
  const lastDay = parseDate(direction?.endDate)
  const isOverdue = !!lastDay && lastDay.isBefore(dayjs(today), 'day')

  return {
    optionsCount,
    visitId: direction && getBookedVisitId(direction),
    isAvailableForNewVisit:
      !!direction && hasOpenAnswer(direction) && optionsCount > 0 && !isOverdue,
    isOverdue,
  }
}

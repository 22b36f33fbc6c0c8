import type {Direction} from '@/api/schema'

/** A direction may want several visits, each with an answer of its own; without a visit it is open. */
const getVisitIds = ({dirAnswList = []}: Direction) =>
  dirAnswList.map(({planningId}) => planningId || 0)

export const hasOpenAnswer = (direction: Direction) => getVisitIds(direction).includes(0)

/** The latest visit, once all that the direction wants are booked. */
export function getBookedVisitId(direction: Direction) {
  const visitIds = getVisitIds(direction)
  return visitIds.length === 0 || visitIds.includes(0) ? undefined : Math.max(...visitIds)
}

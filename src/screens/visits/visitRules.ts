import dayjs, {type ConfigType} from 'dayjs'
import type {Visit} from '@/api/schema'
import {getVisitTime} from '@/utils/visitTime'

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

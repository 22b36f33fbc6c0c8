import type {DrugIntake, MmkPrescribedDrug} from '@/api/schema'
import {ASSIGNMENTS_LIST_GROUPS as GROUPS} from '@/config/constants'
import {groupBy} from '@/utils/groupBy'
import {parseDate} from '@/utils/parseDate'

const getTime = ({dateTime}: DrugIntake) => parseDate(dateTime)?.valueOf() ?? 0

/** The first and the last time at which a medicine is taken. */
export function getCourse({drugIntakes = []}: MmkPrescribedDrug) {
  const times = drugIntakes.map(getTime).filter(Boolean)
  return times.length ? {start: Math.min(...times), end: Math.max(...times)} : undefined
}

export function getGroup(prescription: MmkPrescribedDrug, now = Date.now()) {
  const course = getCourse(prescription)
  if (!course) return undefined
  if (course.start > now) return GROUPS.FUTURE
  return course.end < now ? GROUPS.PAST : GROUPS.CURRENT
}

/** By the state of each course, in the order in which the clinic lists them. */
export const groupAssignments = (prescriptions: MmkPrescribedDrug[], now = Date.now()) =>
  groupBy(prescriptions, prescription => getGroup(prescription, now))

/** The clinic may count more days as left than there are. */
export const getDoneDaysCount = ({allDaysCount = 0, leftDaysCount = 0}: MmkPrescribedDrug) =>
  Math.min(Math.max(allDaysCount - leftDaysCount, 0), allDaysCount)

/** 0 to 1. */
export const getProgress = (prescription: MmkPrescribedDrug) =>
  prescription.allDaysCount ? getDoneDaysCount(prescription) / prescription.allDaysCount : 0

/*
 * Works out when doctors can be booked. `freeTimes` lays start times over the working hours, drops
 * those that are past or taken by others, and then those that overlap visits booked in the app.
 * `hasFreeTime` asks it for each wanted kind of visit, and the route for free dates asks that for
 * each day. No slots are stored: they are computed on each request from the schedules and all
 * accounts' visits.
 */
import type {VisitKind} from '@/api/schema'
import type {ConsultationType} from '@/config/constants'
import type {Clinic} from './clinic'
import {chance} from './data/chance'
import {filials, filialsOf} from './data/clinics'
import {ownersOf} from './owners'
import type {BookedVisit, Schedule} from './records'
import {Refusal, type Routes} from './routes'
import {addMinutes, dayFromNow, fromWire, MINUTE, toDay, toMoment} from './time'

/** How far ahead the clinic has planned its doctors' hours. */
const PLANNED_DAYS = 90
/**
 * In minutes: the length of a visit whose kind gives none, and the unit in which other patients
 * take up time.
 */
const STEP = 30

export function addPlanningRoutes(clinic: Clinic, routes: Routes) {
  routes.open('get', '/planning/doctorsTimeSlots', ({query}) => {
    // With `plSubjId` in the query, `doctorId` is ignored.
    const schedule = clinic.schedules.find(
      ({doctor}) =>
        doctor.clinicId === query.clinicId &&
        (query.plSubjId ? doctor.plSubjId === query.plSubjId : doctor.id === query.doctorId),
    )
    const kind = schedule?.visitKinds.find(({id}) => id === query.visitKindId)
    const day = fromWire(query.date)
    // An unknown doctor or kind of visit gives an empty list, not an error.
    return schedule && kind && day ? freeTimes(clinic, schedule, day, kind).map(toMoment) : []
  })

  routes.open('get', '/planning/doctorFreeDates', ({query, caller}) => {
    const from = fromWire(query.dateFrom)
    const to = fromWire(query.dateTo)
    if (!from || !to) throw new Refusal(400, 'incomplete')
    const rows = schedulesOf(clinic, caller.appCode).filter(
      schedule =>
        (!query.clinicId || schedule.doctor.clinicId === query.clinicId) &&
        (!query.doctorId || schedule.doctor.id === query.doctorId) &&
        (!query.specializationId || hasSpeciality(schedule, query.specializationId)),
    )
    const isWanted = (kind: VisitKind) =>
      (!query.visitKindId || kind.id === query.visitKindId) &&
      isOfType(kind, query.consultationType)
    // Both ends of the range are included, but days beyond the planned ones never appear. `some`
    // stops at the first doctor with a free time, which spares needless passes over all visits.
    return plannedDays()
      .filter(day => day >= from && day <= to)
      .filter(day => rows.some(row => hasFreeTime(clinic, row, day, isWanted)))
      .map(toDay)
  })

  routes.open('get', '/planning/visitKinds', ({query, caller}) => {
    const kinds = schedulesOf(clinic, caller.appCode)
      .filter(({doctor}) => !query.clinicId || doctor.clinicId === query.clinicId)
      .flatMap(({visitKinds, doctor}) =>
        visitKinds.map(kind => ({...kind, filialInfo: filialInfo(doctor.clinicId)})),
      )
      .filter(
        kind => !query.specializationName || kind.specializationName === query.specializationName,
      )
    // Several doctors of a branch can offer the same kind, so it is listed once for each branch:
    // kind 12 at branch 3 has the key '12-3'. Of equal keys the last kind stays.
    const key = (kind: VisitKind) => `${kind.id}-${kind.filialInfo?.id}`
    return [...new Map(kinds.map(kind => [key(kind), kind])).values()]
  })

  routes.open('get', '/planning/plExam', ({query}) => {
    const kind = clinic.schedules
      .flatMap(({visitKinds}) => visitKinds)
      .find(({id}) => id === query.plExamId)
    return {count: kind ? 1 : 0, plExamInfo: kind ? [kind] : []}
  })
}

/** Times that can still be booked on a day, each as long as the kind of visit needs. */
export function freeTimes(
  clinic: Clinic,
  schedule: Schedule,
  day: Date,
  {duration = STEP}: VisitKind,
): Date[] {
  const {hours} = schedule
  if (!hours || !worksOn(schedule, day)) return []
  const midnight = fromWire(toDay(day)) as Date
  const starts = []
  // A visit must end within the hours. From 9 to 12 with 40 minutes, the starts are 9:00, 9:40,
  // 10:20 and 11:00; 11:40 would end at 12:20. `duration` must be above zero, or the loop wouldn't
  // end.
  for (let minutes = hours.from * 60; minutes + duration <= hours.to * 60; minutes += duration) {
    starts.push(addMinutes(midnight, minutes))
  }
  const open = starts.filter(
    start => start.getTime() > Date.now() && !isTakenByOthers(schedule, start, duration),
  )
  if (!open.length) return open

  // Relatives' visits take up time too, and a cancelled visit gives its time back. Schedules are
  // compared by identity, so a visit must hold the very object from `clinic.schedules`.
  const booked = clinic.accounts
    .flatMap(ownersOf)
    .flatMap(({visits}) => visits)
    .filter(visit => visit.schedule === schedule && !visit.isCancelled)
  // Two visits overlap when each starts before the other ends. One booked from 10:00 to 10:30
  // rules out 40 minutes from 9:40, but not 30 minutes from 9:30, which only touch it.
  return open.filter(
    start =>
      !booked.some(visit => start < endOf(visit) && visit.start < addMinutes(start, duration)),
  )
}

export const hasFreeTime = (
  clinic: Clinic,
  schedule: Schedule,
  day: Date,
  isWanted: (kind: VisitKind) => boolean,
) =>
  schedule.visitKinds.some(
    kind => isWanted(kind) && freeTimes(clinic, schedule, day, kind).length > 0,
  )

export const endOf = ({start, kind}: BookedVisit) => addMinutes(start, kind.duration ?? STEP)

function worksOn({doctor, worksDaily}: Schedule, day: Date) {
  // Planned days are numbered from 0 to 89, so day 90 is already closed, even for those who work
  // daily.
  if (day >= dayFromNow(PLANNED_DAYS)) return false
  // Day 0 is Sunday, when only those with `worksDaily` work.
  const weekday = day.getDay()
  return worksDaily || (weekday !== 0 && chance(doctor.plSubjId ?? 0, weekday) < 0.6)
}

/** The clinic has more patients than those with the app. */
function isTakenByOthers({doctor, load}: Schedule, start: Date, duration: number) {
  // Half hours are numbered from the epoch, so visits of different lengths ask about the same
  // ones: an hour that starts at number 100 needs both 100 and 101 to be free.
  const halfHour = Math.floor(start.getTime() / (STEP * MINUTE))
  return Array.from({length: duration / STEP}, (_, index) => halfHour + index).some(
    moment => chance(doctor.plSubjId ?? 0, moment) * 100 < load,
  )
}

export const schedulesOf = ({schedules}: Clinic, appCode: string) => {
  const branches = new Set(filialsOf(appCode).map(({id}) => id))
  return schedules.filter(({doctor}) => branches.has(doctor.clinicId ?? 0))
}

export const hasSpeciality = ({specialities}: Schedule, id: number) =>
  specialities.some(speciality => speciality.id === id)

/**
 * A kind without `isOnline` counts as not online, and a request without a type accepts both.
 */
export const isOfType = ({isOnline}: VisitKind, type: ConsultationType = 'All') =>
  type === 'All' || (type === 'Online') === !!isOnline

const filialInfo = (clinicId?: number) => {
  const filial = filials.find(({id}) => id === clinicId)
  return {id: filial?.id, name: filial?.title}
}

const plannedDays = () => Array.from({length: PLANNED_DAYS}, (_, days) => dayFromNow(days))

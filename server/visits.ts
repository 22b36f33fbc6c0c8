import type {Visit, VisitChatInfo, VisitListQuery} from '@/api/schema'
import type {Clinic} from './clinic'
import {filials} from './data/clinics'
import {nextId} from './ids'
import {notify} from './notifications'
import {ownerOf, ownersOf} from './owners'
import {endOf, freeTimes} from './planning'
import type {BookedVisit, Patient, Schedule} from './records'
import {page, Refusal, type Routes} from './routes'
import {addMinutes, fromWire, inWords, toMoment} from './time'

export function addVisitRoutes(clinic: Clinic, routes: Routes) {
  routes.patient('get', '/visit/list', ({account, query}) => {
    // The screen after a booking asks for a visit without saying whose it is.
    const owners =
      query.specificRecordId && !query.mmkId ? ownersOf(account) : [ownerOf(account, query.mmkId)]
    const visits = owners.flatMap(({visits}) => visits).filter(visit => isListed(visit, query))
    const direction = query.futureVisits === false ? -1 : 1
    visits.sort((a, b) => (a.start.getTime() - b.start.getTime()) * direction)
    return page(visits, query).map(toVisit)
  })

  routes.open('post', '/visit/customCheck', ({body}) => {
    const {admission} = findSchedule(clinic, body.plSubjId)
    return admission ?? {status: 0}
  })

  routes.patient('post', '/visit/add', ({account, body}) => {
    const patient = ownerOf(account, body.mmkId)
    const schedule = findSchedule(clinic, body.plSubjId)
    const start = fromWire(body.visitDate)
    const kind =
      schedule.visitKinds.find(({id}) => id === body.visitKindId) ?? schedule.visitKinds[0]
    if (!start || !kind) throw new Refusal(400, 'incomplete')
    if (schedule.admission?.status === 3) throw new Refusal(403, 'notAdmitted')
    const times = freeTimes(clinic, schedule, start, kind)
    if (!times.some(time => time.getTime() === start.getTime())) throw new Refusal(409, 'slotTaken')

    const {comment, contactPhone, patientDirectionId: directionId} = body
    const visit = {id: nextId(), schedule, kind, start, comment, contactPhone, directionId}
    patient.visits.push(visit)
    keepCardAt(patient, schedule.doctor.clinicId)
    notify(patient, visitNotice('NewVisit', 'Вы записаны на приём', visit))
    return visit.id
  })

  routes.open('post', '/visit/sendRequestEmailToClinic', ({body}) => {
    const {doctor} = findSchedule(clinic, body.plSubjId)
    if (!body.phone || !fromWire(body.visitDate)) throw new Refusal(400, 'incomplete')
    clinic.letters.push({subject: `Заявка на приём: ${doctor.plSubjName}`, ...body})
  })

  routes.patient('post', '/visit/cancel', ({account, body}) => {
    const visit = findVisit([ownerOf(account, body.mmkId)], body.planningId)
    if (visit.isCancelled) throw new Refusal(409, 'alreadyCancelled')
    if (visit.start.getTime() < Date.now()) throw new Refusal(409, 'tooLateToCancel')
    visit.isCancelled = true
    notify(ownerOf(account, body.mmkId), visitNotice('VisitCancelled', 'Приём отменён', visit))
  })

  routes.patient('post', '/visit/sendICameNotification', ({account, body}) => {
    findVisit(ownersOf(account), body.visitId).hasCome = true
  })

  routes.patient(
    'get',
    '/visit/chatInfo',
    ({account, query}) => toChatInfo(findVisit(ownersOf(account), query.visitId)) ?? {},
  )
}

function findSchedule({schedules}: Clinic, plSubjId?: number): Schedule {
  const schedule = schedules.find(({doctor}) => doctor.plSubjId === plSubjId)
  if (!schedule) throw new Refusal(404, 'notFound')
  return schedule
}

export function findVisit(owners: Patient[], visitId: number): BookedVisit {
  const visit = owners.flatMap(({visits}) => visits).find(({id}) => id === visitId)
  if (!visit) throw new Refusal(404, 'notFound')
  return visit
}

function isListed(visit: BookedVisit, query: VisitListQuery) {
  if (query.specificRecordId) return visit.id === query.specificRecordId
  const {doctor, specialities} = visit.schedule
  const isToCome = endOf(visit).getTime() > Date.now()
  // A cancelled visit is history, even when its day is still to come.
  const isOver = !isToCome || !!visit.isCancelled
  const names = [doctor.plSubjName, ...specialities.map(({name}) => name)].join(' ').toLowerCase()
  return (
    (!visit.isCancelled || !!query.includeCancelled) &&
    (query.futureVisits === undefined || (query.futureVisits ? isToCome : isOver)) &&
    (query.type !== 'Doctor' || doctor.id !== 0) &&
    names.includes((query.filterString ?? '').trim().toLowerCase())
  )
}

function toVisit(visit: BookedVisit): Visit {
  const {id, schedule, kind, start, isCancelled = false, isPaid = false, hasCome} = visit
  const {doctor} = schedule
  const end = endOf(visit)
  const isSoon = addMinutes(new Date(), 120) > start && end.getTime() > Date.now()
  return {
    id,
    clinicId: doctor.clinicId,
    doctor,
    doctorSpecialization: kind.specializationName,
    specialization: {specializationName: kind.specializationName},
    description: kind.webName,
    startDateTime: toMoment(start),
    endDateTime: toMoment(end),
    startDateTimeUTCZ: start.toISOString(),
    endDateTimeUTCZ: end.toISOString(),
    isCancelled,
    isPaid,
    price: kind.price,
    canAcceptICameMessage: !kind.isOnline && !isCancelled && !hasCome && isSoon,
    chatInfo: toChatInfo(visit),
    isOnlineConsultation: !!kind.isOnline,
    plExamId: kind.id,
    cabinet: kind.isOnline ? '' : String(101 + ((doctor.plSubjId ?? 0) % 38)),
    exam: {beforeExamDescription: kind.beforeExamDescription},
  }
}

/** The doctor's chat; the consultation in it exists from the moment the visit begins. */
function toChatInfo(visit: BookedVisit): VisitChatInfo | undefined {
  if (!visit.kind.isOnline) return undefined
  const doctorUserId = 5000 + visit.schedule.doctor.id
  if (visit.isCancelled || visit.start.getTime() > Date.now()) return {doctorUserId}
  const isOver = visit.hasTalked || endOf(visit).getTime() < Date.now()
  return {doctorUserId, conferenceId: visit.id, conferenceStatus: isOver ? 1 : 0}
}

/** A patient's card is also kept where they have been booked. */
function keepCardAt({cards}: Patient, clinicId = 0) {
  const filial = filials.find(({id}) => id === clinicId)
  const card = cards.find(({brandId}) => brandId === filial?.brandId)
  if (card?.clinicIds && !card.clinicIds.includes(clinicId)) card.clinicIds.push(clinicId)
}

const visitNotice = (type: string, subject: string, {id, schedule, kind, start}: BookedVisit) => ({
  type,
  subject,
  body: `${kind.webName}: ${schedule.doctor.plSubjName}, ${inWords(start)}`,
  recordId: id,
  clinicId: schedule.doctor.clinicId,
})

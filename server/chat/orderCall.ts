import {randomUUID} from 'node:crypto'
import type {Clinic} from '../clinic'
import {notify} from '../notifications'
import {endOf} from '../planning'
import {MINUTE} from '../time'
import {type Call, timeLeft, toConference} from './calls'
import {doctorUserId, toUser, userIdOf} from './rooms'
import {tell} from './sockets'

export interface CallOrder {
  event:
    | 'startConference'
    | 'setConference'
    | 'pauseConference'
    | 'resumeConference'
    | 'stopConference'
  /** how long it still lasts */
  minutes?: number
  /** What goes wrong at the video service; the names are those of the app's simulated service. */
  trouble?: string
}

const USUAL_MINUTES = 30

/** The doctor calls the patient, pauses the call, goes on, changes its time or ends it. */
export function orderCall(clinic: Clinic, patient: number, doctor: number, order: CallOrder) {
  const {event, minutes, trouble} = order
  const {calls} = clinic.chat
  const devices = clinic.chatServer.to(toUser(patient))
  const held = event === 'startConference' ? undefined : calls.get(patient)
  if (!held && event !== 'startConference') return

  const call: Call = held ?? {
    id: Date.now(),
    doctor,
    patient,
    password: randomUUID(),
    endsAt: Date.now() + USUAL_MINUTES * MINUTE,
    trouble: '',
  }
  if (event === 'pauseConference') call.pausedAt ??= Date.now()
  if (event === 'resumeConference') {
    call.endsAt = Date.now() + timeLeft(call)
    call.pausedAt = undefined
  }
  if (minutes !== undefined) call.endsAt = (call.pausedAt ?? Date.now()) + minutes * MINUTE
  if (trouble !== undefined) call.trouble = trouble

  calls.set(patient, call)
  if (event === 'startConference') announce(clinic, call)
  tell(devices, event, toConference(call))

  if (event === 'stopConference') {
    calls.delete(patient)
    const visit = findVisitOf(clinic, call)?.visit
    if (visit) visit.hasTalked = true
    return tell(devices, 'conferenceDeleteTimer', null)
  }
  const seconds = Math.floor(timeLeft(call) / 1000)
  tell(devices, call.pausedAt ? 'conferencePauseTimer' : 'conferenceTimer', {
    timeToEnd: timeLeft(call),
    minutes: Math.floor(seconds / 60),
    seconds: seconds % 60,
  })
}

/** The visit that the doctor calls for: the first that isn't over, else any of theirs. */
function findVisitOf(clinic: Clinic, {patient, doctor}: Call) {
  const holder = clinic.accounts.find(account => userIdOf(account) === patient)?.holder
  const visits = (holder?.visits ?? [])
    .filter(
      ({kind, schedule, isCancelled}) =>
        kind.isOnline && !isCancelled && doctorUserId(schedule.doctor.id) === doctor,
    )
    .sort((a, b) => a.start.getTime() - b.start.getTime())
  const visit = visits.find(visit => endOf(visit).getTime() > Date.now()) ?? visits.at(-1)
  return holder && visit && {holder, visit}
}

/** Tells the patient, who may have the app closed, that the doctor waits. */
function announce(clinic: Clinic, call: Call) {
  const found = findVisitOf(clinic, call)
  if (!found) return
  const {holder, visit} = found
  visit.hasTalked = false
  notify(holder, {
    type: 'OnlineConsultation',
    subject: 'Врач ждёт вас на связи',
    body: `${visit.schedule.doctor.plSubjName} начал онлайн-консультацию.`,
    recordId: visit.id,
    clinicId: visit.schedule.doctor.clinicId,
    params: {doctorUserId: call.doctor},
  })
}

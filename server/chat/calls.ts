/*
 * Describes a video call between a doctor and a patient, and works out its remaining time whenever
 * it is sent to the app.
 */
import type {ConferenceData} from '@/chat/wire'

export type Call = {
  id: number
  doctor: number
  patient: number
  password: string
  endsAt: number
  /** While it is paused its time stands still. */
  pausedAt?: number
  trouble: string
}

/**
 * In milliseconds and never below 0. With endsAt 600000 and pausedAt 400000 it stays 200000
 * however long the pause lasts.
 */
export const timeLeft = ({endsAt, pausedAt = Date.now()}: Call) => Math.max(0, endsAt - pausedAt)

/**
 * The finish date is counted from now, so it moves along while the call is paused.
 */
export const toConference = (call: Call): ConferenceData => ({
  id: call.id,
  userId: call.doctor,
  contactId: call.patient,
  serverAddress: `https://${call.trouble && `${call.trouble}.`}video.example/`,
  user: `patient-${call.patient}`,
  password: call.password,
  finishDate: new Date(Date.now() + timeLeft(call)).toISOString(),
  remainingDuration: timeLeft(call),
})

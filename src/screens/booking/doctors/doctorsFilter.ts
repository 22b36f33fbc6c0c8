import type {DoctorSpecialization} from '@/api/schema'
import {CONSULTATION_TYPES, type ConsultationType} from '@/config/constants'
import type {DoctorSpeciality} from '@/utils/doctorSpecialities'

/** Which doctors are offered. */
export interface DoctorsFilterState {
  specializationId?: number
  /** Only those who have free time on the day. */
  withTimeSlotsOnly: boolean
  consultationType: ConsultationType
  clinicId?: number
  doctorId?: number
  visitKindId?: number
}

export const initialDoctorsFilterState: DoctorsFilterState = {
  withTimeSlotsOnly: false,
  consultationType: CONSULTATION_TYPES.OFFLINE,
}

/** A speciality comes from the clinic's list, or was put together from a doctor's records. */
export const getSpecializationId = (speciality?: DoctorSpecialization | DoctorSpeciality) =>
  speciality && 'specialityId' in speciality
    ? (speciality.specialityId ?? undefined)
    : (speciality as DoctorSpecialization | undefined)?.id

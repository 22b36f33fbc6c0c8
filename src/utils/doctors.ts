/*
 * Turns doctor records into the text shown for them. The name functions first ask `isCabinet`,
 * since a record without an id has just `plSubjName` to show, and give an empty string when there
 * is nothing to name. Parts that are missing are left out together with their commas.
 */
import type {DoctorInfo} from '@/api/schema'
import {toFullName, toShortName} from './text'

/** A schedule may also belong to a cabinet or a service. It has no person's name, only its own. */
export const isCabinet = (doctor: DoctorInfo): boolean => !doctor.id

export function formatDoctorName(doctor?: DoctorInfo | null): string {
  if (!doctor) return ''
  if (isCabinet(doctor)) return doctor.plSubjName ?? ''
  return toShortName(doctor.firstName, doctor.lastName, doctor.middleName)
}

export function formatDoctorFullName(item?: {doctor: DoctorInfo} | null): string {
  if (!item) return ''
  return isCabinet(item.doctor) ? (item.doctor.plSubjName ?? '') : toFullName(item.doctor)
}

/**
 * A given `speciality` replaces the doctor's own, even when it is an empty string; then that part
 * is left out.
 */
export function formatDoctorWithSpecialization(doctor: DoctorInfo, speciality?: string): string {
  if (isCabinet(doctor)) return doctor.plSubjName ?? ''
  return [formatDoctorName(doctor), doctor.degree, speciality ?? doctor.specializationInfo]
    .filter(Boolean)
    .join(', ')
}

type Translate = (key: string, options?: Record<string, unknown>) => string

interface DoctorItem {
  doctor: DoctorInfo
}

/** @spare "Therapist, PhD, experience 12 years" */
export const createFormatDoctorSpecialization =
  (t: Translate) =>
  (
    {doctor}: DoctorItem,
    visitKind?: {specializationName?: string | null},
    specialities?: {name?: string | null}[],
  ): string => {
    // A given list wins even when it is empty: it joins to an empty string, and the visit kind
    // isn't asked.
    const speciality = specialities
      ? specialities.map(({name}) => name).join(', ')
      : (visitKind?.specializationName ?? doctor.specializationInfo)
    // Without a speciality, degree and experience aren't shown either.
    if (!speciality) return ''

    const {degree, workExperience} = doctor
    // With 0 years this is 0, which the filter below removes.
    const experience = workExperience && `${t('experience')} ${t('year', {count: workExperience})}`
    return [speciality, degree, experience].filter(Boolean).join(', ')
  }

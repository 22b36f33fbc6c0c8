import {useFavoriteDoctors, usePastVisits} from '@/api'
import type {DoctorInfo} from '@/api/schema'

/** Each doctor once: at the place of their first record, with the data of the last. */
export function removeDuplicates(doctors: DoctorInfo[]) {
  const known = new Map<number, DoctorInfo>()
  for (const doctor of doctors) known.set(doctor.id, doctor)
  return [...known.values()]
}

/** The doctors of the latest visits, then the favourite ones. */
export function useTopDoctors({count}: {count: number}) {
  const visits = usePastVisits(count)
  const favorites = useFavoriteDoctors(count)
  const doctors = [
    ...(visits.data ?? []).map(({doctor}) => doctor),
    ...(favorites.data ?? []).map(({doctor}) => doctor),
  ].filter(doctor => doctor !== undefined)

  return {
    topDoctors: removeDuplicates(doctors)
      .filter(({specializationInfo}) => !!specializationInfo)
      .slice(0, count),
    isLoading: visits.isLoading || favorites.isLoading,
  }
}

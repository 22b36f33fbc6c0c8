import {useAppInfo} from '@/api'
import type {ClinicDoctor, DoctorSpecialization} from '@/api/schema'
import {extractDoctorSpecialities} from '@/utils/doctorSpecialities'
import {groupBy} from '@/utils/groupBy'

/** Each doctor once, whatever the clinic, with the specialities of all the doctor's items. */
export function useUniqDoctors(items: ClinicDoctor[]) {
  const {appInfo} = useAppInfo()

  // All cabinets have the id 0, so none may be left out.
  const groups = groupBy(items, item => item.doctor.id || item)
  const doctors = groups.flatMap(([, [first]]) => first ?? [])

  const doctorsSpecialities: Record<number, DoctorSpecialization[]> = {}
  for (const [id, sameDoctor] of groups) {
    if (typeof id === 'number') {
      doctorsSpecialities[id] = extractDoctorSpecialities.asSpecializationInfo(sameDoctor, appInfo)
    }
  }

  return {doctors, doctorsSpecialities}
}

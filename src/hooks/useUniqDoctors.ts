import {useAppInfo} from '@/api'
import type {ClinicDoctor, DoctorSpecialization} from '@/api/schema'
import {extractDoctorSpecialities} from '@/utils/doctorSpecialities'

/** Each doctor once, whatever the clinic, with the specialities of all the doctor's items. */
export function useUniqDoctors(items: ClinicDoctor[]) {
  const {appInfo} = useAppInfo()

  const itemsByDoctor = new Map<number, ClinicDoctor[]>()
  const doctors: ClinicDoctor[] = []
  for (const item of items) {
    const id = item.doctor.id
    // Rooms have no id of their own, and each is another one.
    if (!id) {
      doctors.push(item)
      continue
    }
    const sameDoctor = itemsByDoctor.get(id)
    if (sameDoctor) {
      sameDoctor.push(item)
    } else {
      itemsByDoctor.set(id, [item])
      doctors.push(item)
    }
  }

  const doctorsSpecialities: Record<number, DoctorSpecialization[]> = {}
  for (const [id, sameDoctor] of itemsByDoctor) {
    doctorsSpecialities[id] = extractDoctorSpecialities.asSpecializationInfo(sameDoctor, appInfo)
  }

  return {doctors, doctorsSpecialities}
}

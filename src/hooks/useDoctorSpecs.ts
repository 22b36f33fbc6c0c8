import {useQuery} from '@tanstack/react-query'
import {fetchClient, qk, STALE_TIME, useAppInfo, useClinicFilials} from '@/api'
import {readAnswer} from '@/api/answer'
import {type DoctorSpeciality, extractDoctorSpecialities} from '@/utils/doctorSpecialities'

/** The list of doctors holds a doctor once for each clinic and speciality. */
const readDoctorItems = (doctorId: number) =>
  readAnswer(
    fetchClient.GET('/clinic/doctors', {
      params: {query: {doctorId, withVisitKinds: true, startIndex: 0, count: 100}},
    }),
  )

/** A doctor's specialities, and the clinics where the doctor works. */
export function useDoctorSpecs({doctorId}: {doctorId: number}) {
  const {appInfo} = useAppInfo()
  const {data: allClinics} = useClinicFilials()
  const {
    data: items,
    status,
    error,
    refetch,
  } = useQuery({
    queryKey: [...qk.clinicDoctorSpecs, doctorId],
    queryFn: () => readDoctorItems(doctorId),
    staleTime: STALE_TIME.REFERENCE_DATA,
    // A cabinet has no specialities.
    enabled: doctorId !== 0,
  })

  const specs = extractDoctorSpecialities.asDoctorSpeciality(items ?? [], appInfo)
  const clinicIds = new Set(items?.map(({doctor}) => doctor.clinicId))

  const hasVisitKinds = ({specialityId}: DoctorSpeciality): boolean => {
    if (!items) return false
    if (appInfo?.usePlExGrWebSpecializations) return true
    const item = items.find(({doctor}) => doctor.specializationId === specialityId)
    return !!item?.visitKinds?.length
  }

  return {
    specs,
    specialitiesString: specs.map(({specialityName}) => specialityName).join(', '),
    clinics: allClinics?.filter(({id}) => clinicIds.has(id)) ?? [],
    status,
    error,
    refetch,
    hasVisitKinds,
  }
}

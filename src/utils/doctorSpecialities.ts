/*
 * Gathers specialities from schedule items, whose data hold them in three places: the doctor, the
 * visit kinds and `plExGrWebSpecializations`. Each source is first brought to the shape
 * `DoctorSpeciality`. The list functions then drop empty and repeated ids and sort by name, with
 * the server configuration choosing the source; without a configuration the doctors' own
 * specialities count. The functions for a single item and for merged entries follow a different
 * preference and don't sort.
 */
import type {AppInfo, ClinicDoctor} from '@/api/schema'

export interface DoctorSpeciality {
  /** 0 or absent: none. */
  specialityId?: number | null
  specialityName?: string | null
}

/** Each speciality once, by the character codes of its name. */
function removeDuplicatesDoctorSpecialities(specialities: DoctorSpeciality[]): DoctorSpeciality[] {
  const byId = new Map<number, DoctorSpeciality>()
  for (const speciality of specialities) {
    const id = speciality.specialityId
    // The first speciality with an id wins, so a later one with another name is ignored. Ids that
    // are 0, null or absent are left out.
    if (id && !byId.has(id)) byId.set(id, speciality)
  }
  return [...byId.values()].sort((one, other) => {
    // A missing name sorts as an empty one, before the others.
    const [name, otherName] = [one.specialityName ?? '', other.specialityName ?? '']
    return name < otherName ? -1 : Number(name > otherName)
  })
}

const getOwnSpeciality = ({doctor}: ClinicDoctor): DoctorSpeciality => ({
  specialityId: doctor.specializationId,
  specialityName: doctor.specializationInfo,
})

const toSpeciality = (source: {
  specializationId?: number | null
  specializationName?: string | null
}): DoctorSpeciality => ({
  specialityId: source.specializationId,
  specialityName: source.specializationName,
})

export const extractSpecialitiesFromDoctors = (items: ClinicDoctor[]): DoctorSpeciality[] =>
  removeDuplicatesDoctorSpecialities(items.map(getOwnSpeciality))

/**
 * An item with visit kinds contributes those and not the doctor's own speciality. The fallback
 * works on the whole list: if one item yields a 9 and another has only kinds without an id, the
 * result is just 9, and the second doctor's own speciality doesn't come back.
 */
export function extractSpecialitiesFromDoctorsVisitKind(items: ClinicDoctor[]): DoctorSpeciality[] {
  const specialities = items
    .flatMap(item =>
      item.visitKinds?.length ? item.visitKinds.map(toSpeciality) : [getOwnSpeciality(item)],
    )
    .filter(({specialityId}) => specialityId)
  return specialities.length > 0
    ? removeDuplicatesDoctorSpecialities(specialities)
    : extractSpecialitiesFromDoctors(items)
}

/** The server configuration says whether a doctor's own specialities count or those of the visit kinds. */
const asDoctorSpeciality = (items: ClinicDoctor[], appInfo?: AppInfo): DoctorSpeciality[] =>
  appInfo?.usePlExGrWebSpecializations
    ? extractSpecialitiesFromDoctorsVisitKind(items)
    : extractSpecialitiesFromDoctors(items)

const asSpecializationInfo = (items: ClinicDoctor[], appInfo?: AppInfo) =>
  asDoctorSpeciality(items, appInfo).map(({specialityId, specialityName}) => ({
    id: specialityId ?? 0,
    name: specialityName ?? '',
  }))

export const extractDoctorSpecialities = {asDoctorSpeciality, asSpecializationInfo}

/**
 * Here visit kinds are not read as specialities: their presence makes the doctor's own one count.
 * The list has at least one element, whose id may be empty.
 */
export const getDoctorSpecialities = (item: ClinicDoctor): DoctorSpeciality[] =>
  !item.visitKinds?.length && item.plExGrWebSpecializations?.length
    ? item.plExGrWebSpecializations.map(toSpeciality)
    : [getOwnSpeciality(item)]

/** @spare One entry for each doctor and clinic, with the specialities of all its items. */
export function combineDoctorSpecialities(items: ClinicDoctor[]) {
  const entries = new Map<string, ClinicDoctor & {specialities: DoctorSpeciality[]}>()
  for (const item of items) {
    // The space keeps pairs apart: doctor 1 in clinic 23 and doctor 12 in clinic 3 would otherwise
    // share a key.
    const key = `${item.doctor.id} ${item.doctor.clinicId}`
    // The other fields come from the first item of the pair. The copy keeps `specialities` from
    // being written onto the caller's item.
    const entry = entries.get(key) ?? {...item, specialities: []}
    entries.set(key, entry)
    for (const speciality of getDoctorSpecialities(item)) {
      const isKnown = entry.specialities.some(
        ({specialityId}) => specialityId === speciality.specialityId,
      )
      if (!isKnown) entry.specialities.push(speciality)
    }
  }
  return [...entries.values()]
}

/*
 * Pins how specialities are gathered from the items of a schedule: from the doctors themselves,
 * from their visit kinds, and merged by doctor and clinic.
 */
import type {ClinicDoctor} from '@/api/schema'
import {
  combineDoctorSpecialities,
  extractSpecialitiesFromDoctors,
  extractSpecialitiesFromDoctorsVisitKind,
} from './doctorSpecialities'

/**
 * The clinic is 1 throughout, so in these tests the doctor's id alone separates entries.
 */
const item = (id: number, specialityId: number, rest: object = {}) =>
  ({
    doctor: {
      id,
      clinicId: 1,
      specializationId: specialityId,
      specializationInfo: `S${specialityId}`,
    },
    ...rest,
  }) as ClinicDoctor

const idsOf = (specialities: {specialityId?: number | null}[]) =>
  specialities.map(({specialityId}) => specialityId)

test('specialities are listed once, by name, without the empty ones', () => {
  const items = [item(1, 7), item(1, 0), item(1, 5), item(1, 7)]
  expect(idsOf(extractSpecialitiesFromDoctors(items))).toEqual([5, 7])
})

test('visit kinds count before the own speciality, unless none of them has one', () => {
  const kinds = (specializationId?: number) => ({
    visitKinds: [{specializationId, specializationName: `S${specializationId}`}],
  })
  // The first doctor's own 5 gives way to the 9 of the visit kind. The second has no visit kinds
  // and keeps 6.
  expect(
    idsOf(extractSpecialitiesFromDoctorsVisitKind([item(1, 5, kinds(9)), item(1, 6)])),
  ).toEqual([6, 9])
  expect(idsOf(extractSpecialitiesFromDoctorsVisitKind([item(1, 5, kinds())]))).toEqual([5])
})

test('items of one doctor and clinic become one entry', () => {
  // The third item joins the entry of the first, and the repeated 5 adds nothing. Specialities
  // stay in the order they came, unsorted.
  const entries = combineDoctorSpecialities([item(1, 5), item(2, 6), item(1, 7), item(1, 5)])
  expect(entries.map(({specialities}) => idsOf(specialities))).toEqual([[5, 7], [6]])
})

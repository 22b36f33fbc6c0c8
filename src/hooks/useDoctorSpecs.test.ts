import {waitFor} from '@testing-library/react'
import {renderInApp, signIn} from '../../tests/unit/renderInApp'
import {scriptPaths} from '../../tests/unit/scriptedServer'
import {useDoctorSpecs} from './useDoctorSpecs'
import {useUniqDoctors} from './useUniqDoctors'

beforeEach(signIn)

const item = (
  id: number,
  clinicId: number,
  specializationId: number,
  visitKinds: object[] = [],
) => ({
  doctor: {id, clinicId, specializationId, specializationInfo: `S${specializationId}`},
  visitKinds,
})

test('a doctor has the specialities and clinics of all items', async () => {
  scriptPaths({
    '/clinic/filials': () => [{id: 1}, {id: 2}, {id: 3}],
    '/clinic/doctors': () => [item(5, 3, 20, [{}]), item(5, 1, 10), item(5, 1, 20)],
  })
  const {result} = renderInApp(() => useDoctorSpecs({doctorId: 5}))
  await waitFor(() => expect(result.current.specialitiesString).toBe('S10, S20'))
  expect(result.current.clinics).toEqual([{id: 1}, {id: 3}])
  expect(result.current.specs.map(result.current.hasVisitKinds)).toEqual([false, true])
})

test('a list shows each doctor once and every cabinet', () => {
  const items = [item(5, 1, 20), item(0, 1, 0), item(5, 2, 10), item(0, 1, 0)]
  const {doctors, doctorsSpecialities} = renderInApp(() => useUniqDoctors(items as never)).result
    .current
  expect(doctors).toEqual([items[0], items[1], items[3]])
  expect(doctorsSpecialities).toEqual({
    5: [
      {id: 10, name: 'S10'},
      {id: 20, name: 'S20'},
    ],
  })
})

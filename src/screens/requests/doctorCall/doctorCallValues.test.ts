/*
 * Follows one call from the user's record through typed answers to the request body, with real
 * English texts. The record's date arrives as "19900305000000", is shown as "05.03.1990" and
 * leaves as "19900305".
 */
import {translate} from '@/i18n'
import {storage} from '@/storage/storage'
import {getInitialValues, toDoctorCallRequest} from './doctorCallValues'

test('the request holds what was typed, in the server’s forms', () => {
  storage.set('app_language_code', 'en')
  const values = {
    ...getInitialValues({lastName: 'Orlova', firstName: 'Anna', birthDate: '19900305000000'}),
    phoneNumber: '+7 900 000-00-01',
    reason: 'Fever',
    covid: 'no' as const,
    city: 'Moscow',
    street: 'Lesnaya',
    house: '18',
    floor: '',
    dmsEndDate: '31.12.2030',
  }
  expect(values.birthDate).toBe('05.03.1990')
  // `toEqual` ignores keys whose value is undefined, so the empty middle name and comment needn't
  // be listed here.
  expect(toDoctorCallRequest(values, translate)).toEqual({
    ageGroup: 'Adult',
    lastName: 'Orlova',
    firstName: 'Anna',
    phoneNumber: '+7 900 000-00-01',
    gender: 'M',
    birthDate: '19900305',
    insurance: {dmsEndDate: '20301231'},
    address:
      'City: Moscow, Street: Lesnaya, House: 18, Apartment: -, Floor: , Entrance: -, Intercom: -',
    reason: 'Fever',
    specialMarks: ['Negative test for COVID-19'],
  })
})

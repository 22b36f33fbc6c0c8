/*
 * Checks how a form is compared with its original to build the patch, and when it may be saved.
 */
import {getProfileChanges, isProfileFormValid, toProfileForm} from './profileForm'

/**
 * The time 23:30 on the birth date must not move the day: the second check below expects 19900305
 * to count as unchanged.
 */
const original = toProfileForm({
  lastName: 'Orlova',
  firstName: 'Anna',
  middleName: 'Petrovna',
  birthDate: '19900305233000',
  phone: '+79000000001',
})

test('only what was changed is sent: a cleared text as "", a cleared day as null', () => {
  expect(getProfileChanges(original, original)).toEqual({})
  expect(getProfileChanges({...original, birthDate: '19900305'}, original)).toEqual({})
  // A blank at the end is trimmed on both sides before comparing, so it is no change.
  expect(getProfileChanges(original, {...original, firstName: 'Anna '})).toEqual({})
  const changed = {...original, middleName: '', birthDate: '', dmsEndDate: '20301231'}
  expect(getProfileChanges(changed, original)).toEqual({
    middleName: '',
    birthDate: null,
    dmsEndDate: '20301231',
  })
})

test.each([
  {name: 'nothing changed, no e-mail on file', form: {}, isValid: true},
  {name: 'a required name cleared', form: {lastName: ''}, isValid: false},
  {name: 'a name with digits', form: {firstName: 'Anna2'}, isValid: false},
  {name: 'an optional name cleared', form: {middleName: ''}, isValid: true},
])('$name: can be saved $isValid', ({form, isValid}) => {
  expect(isProfileFormValid({...original, ...form}, original)).toBe(isValid)
})

import {formatPhoneString, isPhoneValid} from './phone'

test.each([
  ['89161234567', '+7 (916) 123-45-67'],
  ['9161234567', '+7 (916) 123-45-67'],
  ['+7 916 123 45 67', '+7 (916) 123-45-67'],
  ['+77012345678', '+7 (701) 234 5678'],
  ['+375291234567', '+375 29 123 45 67'],
  ['+4915123456789', '+49 1512 3456789'],
  ['+33612345670', '+33 6 12 34 56 70'],
])('%s is shown as %s', (typed, phone) => {
  expect(formatPhoneString(typed)).toEqual({phone, isValid: true})
  expect(isPhoneValid(phone)).toBe(true)
})

test('an unfinished number is left as it was typed', () => {
  expect(formatPhoneString('+7 (916) 123-45-')).toEqual({phone: '+7 (916) 123-45-', isValid: false})
  expect(isPhoneValid('+7 (916) 123-45-6')).toBe(false)
})

test('another country has no Russian form', () => {
  expect(formatPhoneString('0612345670', 'FR').phone).toBe('+33 6 12 34 56 70')
})

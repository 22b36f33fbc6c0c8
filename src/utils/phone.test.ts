import {formatPhoneString, isPhoneValid, splitByPhones} from './phone'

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

test.each([
  ['Звоните: +7 (916) 123-45-67, с 8 до 20', ['Звоните: ', '+79161234567', ', с 8 до 20']],
  ['8 916 123-45-67', ['+79161234567']],
  ['Приём 12.05.2030 в 10:30, кабинет 1204', ['Приём 12.05.2030 в 10:30, кабинет 1204']],
  ['', []],
])('the phone numbers of "%s" stand apart', (text, parts) => {
  expect(splitByPhones(text).map(part => part.phone ?? part.text)).toEqual(parts)
})

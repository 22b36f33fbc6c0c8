import {
  convertFullNameToShort,
  findLongestWord,
  formatPhone,
  getDurationString,
  getIsPhoneEntered,
  toFullName,
  toShortName,
} from './text'

test('names are shortened to initials', () => {
  expect(toShortName('Anna', 'Petrova', 'Sergeevna')).toBe('Petrova A. S.')
  expect(toShortName('', null, undefined)).toBe('')
  expect(convertFullNameToShort('Petrova Anna Sergeevna')).toBe('Petrova A. S.')
  expect(convertFullNameToShort('')).toBe('')
})

test('a full name has no gaps for missing parts', () => {
  expect(toFullName({lastName: 'Petrova', middleName: 'Sergeevna'})).toBe('Petrova Sergeevna')
  expect(toFullName(null)).toBe('')
})

test.each([
  ['+7 (916) 123-45-67', '+79161234567'],
  ['+7 (', ''],
  ['8', ''],
  ['+', '+'],
])('the phone %s is sent as "%s"', (typed, phone) => {
  expect(formatPhone(typed)).toBe(phone)
})

test.each([
  ['+7 (9', true],
  ['8', false],
  ['8 anna', false],
])('%s looks like a phone: %s', (text, isPhone) => {
  expect(getIsPhoneEntered(text)).toBe(isPhone)
})

test.each([
  [0, '0:00'],
  [65, '1:05'],
  [3725, '1:02:05'],
])('%s seconds last %s', (seconds, duration) => {
  expect(getDurationString(seconds)).toBe(duration)
})

test('the first of equally long words is the longest', () => {
  expect(findLongestWord('one\nthree  seven')).toBe('three')
})

import brandConfig from '@/config/brandConfig'
import {
  isEmailValid,
  isPhoneNotFilled,
  isUnencrypted,
  isWebAddress,
  PASSWORD_SPECIAL_CHARS_REGEX,
} from './validators'

test.each([
  ['anna.petrova@clinic.example', true],
  ['ANNA@CLINIC.RU', true],
  ['anna@[192.168.0.1]', true],
  ['anna..petrova@clinic.ru', false],
  ['anna@clinic.r', false],
  ['an na@clinic.ru', false],
  ['anna.clinic.ru', false],
  [undefined, false],
])('%s is a valid address: %s', (address, isValid) => {
  expect(isEmailValid(address)).toBe(isValid)
})

test('an untouched phone field counts as not filled', () => {
  expect(['', '+7 (', '+7 (9'].map(isPhoneNotFilled)).toEqual([true, true, false])
})

test.each([...'-^]‘`/'])('%s is a special character', character => {
  expect(`abc1${character}`).toMatch(PASSWORD_SPECIAL_CHARS_REGEX)
})

test.each([...'"\\ aZ5'])('"%s" is none', character => {
  expect(character).not.toMatch(PASSWORD_SPECIAL_CHARS_REGEX)
})

test.each([
  ['https://клиника.рф:8080/terms?type=1', true],
  ['HTTP://clinic.example', true],
  ['javascript:alert("https://clinic.example")', false],
  ['file:///data/session', false],
  ['https://clinic.example@other.example/', false],
  ['https://', false],
])('%s is a page of the web: %s', (address, isPage) => {
  expect(isWebAddress(address)).toBe(isPage)
})

test.each([
  ['https', true],
  ['http', false],
])('of a clinic that speaks %s, an http page is out of reach: %s', (protocol, isOut) => {
  jest.replaceProperty(brandConfig.api, 'protocol', protocol)
  expect(isUnencrypted(`http://${brandConfig.api.domain}/terms`)).toBe(isOut)
})

/*
 * Checks which addresses yield a code: the host must be the clinic's, port included, in whatever
 * case.
 */
import {extractCodeFromUrl} from './extractCodeFromUrl'

const CLINIC = 'localhost:4080'

// In the first row `%2B`, `%2F` and `%3D` are decoded while a bare `+` stays; in the second the
// closing slash is cut off.
test.each([
  [`http://${CLINIC}/back?code=a%2Bb%2F%3D+c&state=1`, 'a+b/=+c'],
  [`https://${CLINIC.toUpperCase()}/back?state=1&code=abc/`, 'abc'],
  [`http://${CLINIC}/back?state=1`, null],
  [`http://${CLINIC}/back?code=%E0%A4%A`, null],
  [`http://${CLINIC}/back#?code=abc`, null],
  [`https://portal.example/enter?next=http://${CLINIC}/back?code=abc`, null],
  [`https://${CLINIC}.portal.example/back?code=abc`, null],
  [`https://${CLINIC}@portal.example/back?code=abc`, null],
  ['https://localhost/back?code=abc', null],
])('the code in %s is %s', (address, code) => {
  expect(extractCodeFromUrl(address)).toBe(code)
})

/*
 * Checks how typed text is written into a mask and where the caret goes afterwards.
 */
import {findCaret, fitToMask, toMask} from './inputMask'

const DATE = '[00]{.}[00]{.}[9900]'
const PHONE = toMask('+7 (916) 123-45-67')

// A phone mask has no curly braces, so a trailing "-" is dropped; in a date, "1/" is completed to
// "01.".
test.each([
  [DATE, '0', '0'],
  [DATE, '010', '01.0'],
  [DATE, '01.', '01.'],
  [DATE, '1/', '01.'],
  [DATE, '01.2.', '01.02.'],
  [DATE, '01.02.20201', '01.02.2020'],
  [DATE, '.', ''],
  [PHONE, '+7 (916) 123-45-', '+7 (916) 123-45'],
  [PHONE, '+7 (916) 13-45-67', '+7 (916) 134-56-7'],
  [PHONE, '+7 (916) 123-45-678', '+7 (916) 123-45-67'],
])('in %s the text %s is written %s', (mask, typed, written) => {
  expect(fitToMask(typed, mask)).toBe(written)
})

// In the last row the caret stands behind two typed digits, "91". The added country code makes it
// three, which ends at "+7 (91".
test.each([
  ['+7 (916) 123-45-67', '+7 (96) 123-45-67', '+7 (961) 234-56-7', '+7 (9'],
  ['+7 (961) 234-56-7', '+7 (9161) 234-56-7', '+7 (916) 123-45-67', '+7 (91'],
  ['916123456', '9161234567', '+7 (916) 123-45-67', '+7 (916) 123-45-67'],
  ['01.02', '01.022', '01.02.2', '01.02.2'],
  ['96123456', '916123456', '+7 (916) 123-45-6', '+7 (91'],
])('after %s became %s and was written %s the caret follows %s', (before, typed, written, left) => {
  expect(written.slice(0, findCaret(before, typed, written))).toBe(left)
})
